namespace Q9Game;

/// <summary>Shows the offer once after each login, unless the player has silenced it for the day.</summary>
public sealed class TimeLimitBootyProgress : UnlockProgress
{
    /// <summary>Whether a full-screen or modal window, such as the loading screen, is open.</summary>
    private static bool IsHomeCovered => Array.Exists(UISys.Mgr.GetAllWindowList(), static window => window.IsFullScreen || window.Darkens);

    public override void Init() => GameEvent.AddListener(ITimeLimitBootyUI_Event.OnTimeLimitBootyUIClose, EndProgress);

    public override void StartProgress()
    {
        var data = TimeLimitBootyDataMgr.Instance;
        if (!data.IsOn || data.HasPoppedUp || TimeLimitBootyDataMgr.IsHiddenToday || IsHomeCovered)
            return;

        data.HasPoppedUp = true;
        UISys.Mgr.ShowWindowAsync<TimeLimitBootyUI>(static window =>
        {
            if (UISys.Mgr.GetWindow<BattleMainUI>() is null)
                return;

            // A battle has begun while the window was loading. The offer belongs to the home screen.
            DCrashReport.ReportException("TimeLimitBootyProgress error ", "the offer popped up during a battle", Environment.StackTrace);
            window.Close();
        });
    }
}
