namespace Q9Game;

/// <summary>Opens windows on the home screen that couldn't open before because a battle was starting, such as the rewards of a draw.</summary>
public sealed class DelayedWindowsProgress : UnlockProgress
{
    private readonly Queue<Action> m_delayed = new();

    /// <summary>Opens a window at once, or on the home screen if all windows are just being closed. A logout cancels it.</summary>
    public static void ShowOrDelay(Action open)
    {
        if (UISys.Mgr.IsClosingAll) OpenLater(open);
        else open();
    }

    /// <summary>Opens a window at once if the home screen is shown, or else when it is.</summary>
    public static void ShowAtHome(Action open)
    {
        if (UnlockUIController.IsAtHome) open();
        else OpenLater(open);
    }

    public override void OnRoleLogout() => m_delayed.Clear();

    public override void StartProgress()
    {
        if (!m_delayed.TryDequeue(out var open)) return;
        open();
        if (m_delayed.Count > 0) RequestReCheck();
    }

    private static void OpenLater(Action open) => UnlockUIController.Instance.Steps.OfType<DelayedWindowsProgress>().First().m_delayed.Enqueue(open);
}
