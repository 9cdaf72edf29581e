/*
 * Keeps the button hidden until ZhaoCaiActDataMgr has the player's state, and takes its red dot
 * from there.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the money tree.</summary>
public sealed class MainLvPageZhaoCaiBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_ZHAOCAIMAO, ActivityType.ACTIVITY_TYPE_ZHAOCAI)
{
    protected override bool IsShown => base.IsShown && ZhaoCaiActDataMgr.Instance.CurActData is not null;

    protected override bool IsRed => ZhaoCaiActDataMgr.Instance.IsNeedRedPoint();

    /// <summary>
    /// Diamonds are watched too, as the red dot depends on whether the player can pay the stake.
    /// </summary>
    protected override int[] Events => [IWelfareUI_Event.RefreshZhaoCaiMaoData, IActorLogicEvent_Event.OnMainPlayerDiamondChange];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowZhaoCaiUI(isShow: true);
}
