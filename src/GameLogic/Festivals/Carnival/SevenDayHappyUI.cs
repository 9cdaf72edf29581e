/*
 * Builds one tab per day, all with the same page type, and uses the day's number as the tab's id,
 * which the page receives as its show type. Days after the current one wear a lock and refuse to
 * open. The window closes itself when the time runs out, or at once if the carnival is already
 * over when it first appears.
 */
namespace Q9Game;

/// <summary>The carnival, with a tab for each of its days.</summary>
public sealed class SevenDayHappyUI : FestivalWindow
{
    private const int c_days = 7;

    /// <summary>
    /// Shared with the page and the home button, so that all three refresh on the same pushes.
    /// </summary>
    public static int[] DataEvents =>
    [
        IWelfareUI_Event.OnSevenDayDataChange, IWelfareUI_Event.OnSevenDayTaskCfgChange, IWelfareUI_Event.OnSevenDaySubTaskCfgChange,
        IWelfareUI_Event.OnSevenDayTaskCntAwardCfgChange,
    ];

    protected override int[] Events => DataEvents;

    protected override IEnumerable<WindowTab> Tabs => Enumerable.Range(1, c_days).Select(TabOf);

    protected override TextDefine Rules => TextDefine.ID_LABEL_SEVEN_DAY_HELP_CONTENT;

    private static SevenDayHappyDataMgr Data => SevenDayHappyDataMgr.Instance;

    public override bool IsSpecialAlphaUI() => true;

    protected override void Refresh()
    {
        base.Refresh();
        // The current day can advance while the window is open, so the icons are set again at each
        // refresh to turn locks into lanterns.
        for (var day = 1; day <= c_days; day++)
            Pages?.GetSwitchTabItem(day)?.SetTabImage(IconOf(day), IconOf(day));
    }

    /// <summary>
    /// On day 3, tabs 1 to 3 open, while tab 4 shows the tip and the turn is refused.
    /// </summary>
    protected override bool CanTurnTo(int id)
    {
        if (id > Data.CurDay)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SEVEN_DAY_NOT_REACH);

        return id <= Data.CurDay;
    }

    protected override void OnFirstVisible()
    {
        // Without a server, as in the gallery, the end is unknown.
        if (Data.EndTime <= TimeUtil.GetServerSeconds() && GameClient.Instance.IsEntered)
            Close();
    }

    protected override void OnDestroy() => GameEvent.Get<IWelfareUI>().OnSevenDayClose();

    protected override void OnTimeOver() => Close();

    private static WindowTab TabOf(int day) =>
        WindowTab.Of<SevenDayHappyPage>(day, () => G.R(TextDefine.ID_LABEL_COMM_DAY_NO, day), IconOf(day), static () => true, () => Data.CheckDayTaskRed(day))
            with { End = static () => Data.EndTime };

    private static string IconOf(int day) => day > Data.CurDay ? "icon_lock" : "icon_lantern";
}
