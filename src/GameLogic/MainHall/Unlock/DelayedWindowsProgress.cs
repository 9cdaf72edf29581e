namespace Q9Game;

/// <summary>Opens windows on the home screen that couldn't open before because a battle was starting, such as the rewards of a draw.</summary>
public sealed class DelayedWindowsProgress : UnlockProgress
{
    private static Queue<Action> Due => UISys.Mgr.DueAtHome;

    /// <summary>Opens a window at once if the home screen is shown, or else when it is.</summary>
    public static void ShowAtHome(Action open)
    {
        if (UnlockUIController.IsAtHome)
            open();
        else
            Due.Enqueue(open);
    }

    public override void OnRoleLogout() => Due.Clear();

    public override void StartProgress()
    {
        if (!Due.TryDequeue(out var open))
            return;

        open();
        if (Due.Count > 0)
            RequestReCheck();
    }
}
