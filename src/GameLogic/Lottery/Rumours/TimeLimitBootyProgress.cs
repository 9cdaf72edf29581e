namespace Q9Game;

/// <summary>Shows the offer once after each login, unless the player has silenced it for the day.</summary>
public sealed class TimeLimitBootyProgress : UnlockProgress
{
    /// <summary>Whether another window lies over the home screen. The loading screen doesn't count, nor what else lies over all windows.</summary>
    private static bool IsHomeCovered => Array.Exists(UISys.Mgr.GetAllWindowList(),
        static window => window is not GameMainUI && window.GetWindowType() == UIWindowType.WindowNormal);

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
