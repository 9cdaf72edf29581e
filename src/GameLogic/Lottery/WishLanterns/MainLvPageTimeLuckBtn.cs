/*
 * Ties a home screen button to the lantern activity; a press only raises the show event, and
 * DiyTreasuryUIController opens the window in response.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the wish lanterns.</summary>
public sealed class MainLvPageTimeLuckBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_TIME_LUCK_ACT, ActivityType.ACTIVITY_TYPE_TIME_LUCK_ACT)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => TimeLuckDataMgr.Instance.CheckHaveAwardCanGet();

    protected override int[] Events => [IDiyTreasuryUI_Event.RefreshTimeLuckDataInfo];

    protected override void Open() => GameEvent.Get<IDiyTreasuryUI>().ShowDiyTreasuryUI();
}
