namespace Q9Game;

/// <summary>Opens windows on the home screen that couldn't open before because a battle was starting, such as the rewards of a draw.</summary>
public sealed class DelayedWindowsProgress : UnlockProgress
{
    private static Queue<Action> Due => UISys.Mgr.DueAtHome;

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
