using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the New Year's festival. It stays until the week card has ended.</summary>
public sealed class MainLvPageSpringActivityBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SPRINGFESTIVAL)
{
    protected override bool IsShown => Schedule.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XINCHUN_JIZI)
        || Schedule.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT)
        || Schedule.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_XINCHUN_WISH)
        || TimeUtil.GetServerSeconds() < Data.WeekCard.EndTime;

    protected override bool IsRed => Data.CheckNeedReceive() || Data.IsNeedFestivalSignRed() || Data.CheckCanGetFestivalExchange();

    protected override int[] Events =>
    [
        ISpringActivityUI_Event.SpringActivityDataChange,
        IActorLogicEvent_Event.OnMainPlayerEquipChange, // raised for the bag, too
    ];

    private static ActivityDataMgr Schedule => ActivityDataMgr.Instance;

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    protected override void Open() => GameEvent.Get<ISpringActivityUI>().ShowSpringActivityUI();
}
