/*
 * Puts a button on the home screen while one or more of the holiday's activities are open. The
 * overridden properties answer whether it shows, whether it has a red dot, and which icon and
 * caption it has, all from the current state of the data managers. A click raises an event and
 * doesn't open the window itself.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the holiday (Moon Feast).</summary>
public sealed class MainLvPageHolidayActBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_HOLIDAY_ACT)
{
    /// <summary>
    /// One open activity is enough to show the button. An activity left out of this list can't
    /// bring the button up by itself.
    /// </summary>
    private static readonly ActivityType[] s_parts =
    [
        ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE, ActivityType.ACTIVITY_TYPE_FEST_CUMU_CONSUME, ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT,
        ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI, ActivityType.ACTIVITY_TYPE_REDBAG_ACT, ActivityType.ACTIVITY_TYPE_FESTIVAL_ZHANLING,
        ActivityType.ACTIVITY_TYPE_FEST_LIANXU_CHARGE,
    ];

    protected override bool IsShown => s_parts.Any(IsOn);

    protected override bool IsRed => (IsOn(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CONSUME) && Data.Spending.IsHavaDoneActive())
        || (IsOn(ActivityType.ACTIVITY_TYPE_FEST_LIANXU_CHARGE) && Data.CheckLianXuRedNode())
        || Data.CheckCanGetFestivalExchange() || Data.CheckIsCanGetChargeEntry() || Data.IsNeedLevelLimitGiftRed()
        || Data.IsShowFestivalZlRed() || RedBagDataMgr.Instance.IsShowSendBtnRed();

    protected override int[] Events => [.. HolidayActUI.DataEvents, IActorLogicEvent_Event.OnMainPlayerEquipChange]; // raised for the bag, too

    /// <summary>
    /// The base icon stands in until the holiday's configuration is there, and when that has no
    /// icon. Only null falls back; an empty name would be used as it is.
    /// </summary>
    protected override string? Icon => Data.FestActCfg?.EntranceIcon ?? base.Icon;

    protected override string? Caption => Data.FestActCfg?.EntranceName ?? base.Caption;

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    /// <summary>
    /// Sent when the button is created, so it doesn't wait for the player to open the holiday.
    /// </summary>
    protected override void OnCreate() => HolidayActNetMgr.Instance.RequestChargeTiers();

    protected override void Open() => GameEvent.Get<IHolidayActUI>().ShowHolidayActUI(HolidayActType.HolidayAct_FESTIVAL_EXCHANGE);

    private static bool IsOn(ActivityType part) => ActivityDataMgr.Instance.IsActivtyOpen(part);
}
