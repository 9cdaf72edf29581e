/*
 * Builds the window of the immortals' feast with its four tabs. Unlike the holiday window, it adds
 * them all without asking whether an activity is open, and they share one end time. Any of the
 * four data events refreshes the window, and one rules text serves every tab.
 */
namespace Q9Game;

/// <summary>
/// The numbers follow from the order of the members and are used as page numbers, so inserting a
/// member shifts those after it.
/// </summary>
public enum ImmortalCelebrationTab
{
    Sign,
    Task,
    ShotArrow,
    Gift,
}

/// <summary>The feast of the immortals.</summary>
public sealed class ImmortalCelebrationMainUI : FestivalWindow
{
    public static int[] DataEvents =>
    [
        IImmortalCelebrationUI_Event.OnImmortalCelebrationSignDataChanged, IImmortalCelebrationUI_Event.OnImmortalCelebrationTaskDataChanged,
        IImmortalCelebrationUI_Event.OnImmortalCelebrationArcheryDataChanged, IImmortalCelebrationUI_Event.OnImmortalCelebrationGiftDataChanged,
    ];

    protected override int[] Changes => DataEvents;

    protected override TextDefine Rules => TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SHOT_ARROW_RULE;

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    protected override void AddPages()
    {
        Add<SevenSignPage>(ImmortalCelebrationTab.Sign, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_LOGIN, "icon_calendar", Data.CheckSevenSignRedPoint);
        Add<TaskLiftPage>(ImmortalCelebrationTab.Task, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_IMPROVE_POWER, "icon_task", Data.CheckTaskRedPoint);
        Add<ShotArrowPage>(ImmortalCelebrationTab.ShotArrow, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SHOT_ARROW, "fest_arrow", Data.CheckShotArrowRedPoint);
        Add<WelfareGiftPage>(ImmortalCelebrationTab.Gift, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_WELFARE_GIFT, "icon_gift", Data.CheckGiftRedPoint);
    }

    /// <summary>
    /// The end time is read through a lambda, so a value that arrives after the tabs were built is
    /// still used.
    /// </summary>
    private void Add<T>(ImmortalCelebrationTab tab, TextDefine title, string icon, Func<bool> hasNews) where T : ChildPageBase, new() =>
        AddPage<T>((int)tab, G.R(title), icon, hasNews, static () => Data.ActEndTime);
}
