/*
 * Describes the Peach Feast window to its base class: four tabs, the events that concern them and
 * the rules text. Each tab pairs a page with the data manager's red dot check for it, so the
 * window holds no state of its own. The archery page can mark the window as busy while an arrow
 * flies.
 */
namespace Q9Game;

/// <summary>The tabs of <see cref="ImmortalCelebrationMainUI"/>.</summary>
public enum ImmortalCelebrationTab
{
    Sign,
    Task,
    ShotArrow,
    Gift,
}

/// <summary>The Peach Feast.</summary>
public sealed class ImmortalCelebrationMainUI : FestivalWindow
{
    /// <summary>
    /// Public because the home screen button listens to the same events; an event added here
    /// reaches both.
    /// </summary>
    public static int[] DataEvents =>
    [
        IImmortalCelebrationUI_Event.OnImmortalCelebrationSignDataChanged, IImmortalCelebrationUI_Event.OnImmortalCelebrationTaskDataChanged,
        IImmortalCelebrationUI_Event.OnImmortalCelebrationArcheryDataChanged, IImmortalCelebrationUI_Event.OnImmortalCelebrationGiftDataChanged,
    ];

    protected override int[] Events => DataEvents;

    protected override IEnumerable<WindowTab> Tabs =>
    [
        TabOf<SevenSignPage>(ImmortalCelebrationTab.Sign, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_LOGIN, "icon_calendar", Data.CheckSevenSignRedPoint),
        TabOf<TaskLiftPage>(ImmortalCelebrationTab.Task, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_IMPROVE_POWER, "icon_deeds", Data.CheckTaskRedPoint),
        TabOf<ShotArrowPage>(ImmortalCelebrationTab.ShotArrow, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SHOT_ARROW, "fest_arrow", Data.CheckShotArrowRedPoint),
        TabOf<WelfareGiftPage>(ImmortalCelebrationTab.Gift, TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_WELFARE_GIFT, "icon_gift", Data.CheckGiftRedPoint),
    ];

    /// <summary>
    /// Before the pages or the archery page exist, the chain gives null, which counts as not busy.
    /// </summary>
    protected override bool IsBusy => Pages?.GetChildPage<ShotArrowPage>()?.IsPlay == true;

    protected override TextDefine Rules => TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SHOT_ARROW_RULE;

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    /// <summary>
    /// The tabs are available without a condition. The end time is passed as a function, so a later
    /// push that moves it is picked up when it is next read.
    /// </summary>
    private static WindowTab TabOf<T>(ImmortalCelebrationTab id, TextDefine name, string icon, Func<bool> isRed) where T : ChildPageBase, new() =>
        WindowTab.Of<T>(id, name, icon, static () => true, isRed) with { End = static () => Data.ActEndTime };
}
