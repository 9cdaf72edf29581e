/*
 * Shows the feast's button on the home screen while the feast is open, with a red dot if any of
 * its four parts has something to collect or use. It keeps no state and asks the data manager each
 * time.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the Peach Feast.</summary>
public sealed class MainLvImmortalCelebrationBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_IMMORTAL_CELEBRATION, ActivityType.ACTIVITY_TYPE_XIANJIE_ACT)
{
    protected override bool IsShown => base.IsShown && Data.IsImmortalCelebrationOpen();

    protected override bool IsRed => Data.CheckSevenSignRedPoint() || Data.CheckShotArrowRedPoint() || Data.CheckTaskRedPoint() || Data.CheckGiftRedPoint();

    protected override bool StaysAfterEnd => true;

    /// <summary>
    /// This is the second at which IsImmortalCelebrationOpen turns false.
    /// </summary>
    protected override long RefreshTime => Data.ActEndTime;

    /// <summary>
    /// The arrow count comes from what the player owns, so the dot can change without a push from
    /// the feast.
    /// </summary>
    protected override int[] Events => [.. ImmortalCelebrationMainUI.DataEvents, IActorLogicEvent_Event.OnMainPlayerEquipChange]; // raised for the bag, too

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    protected override void Open() => GameEvent.Get<IImmortalCelebrationUI>().ShowImmortalCelebrationMainUI();
}
