/*
 * Ties the button to the second gift's state in WelfareDataMgr: that decides whether it shows and
 * has a red dot, and a click raises the event that opens the window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the second gift, once the first is claimed.</summary>
public sealed class MainLvPageSecondChargeBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SECOND_CHARGE)
{
    protected override bool IsShown => WelfareDataMgr.Instance.IsSecondChargeOnOffer;

    protected override bool IsRed => WelfareDataMgr.Instance.CheckSecondChargeCanTake();

    protected override bool HasGlow => true;

    protected override bool HasRays => true;

    protected override bool HasGoldenName => true;

    protected override bool SoundsLikeReward => true;

    /// <summary>
    /// The first gift's event matters too, because claiming that gift puts this one on offer.
    /// </summary>
    protected override int[] Events => [IWelfareUI_Event.RefreshFirstCharge, IWelfareUI_Event.RefreshSecondCharge];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowSecondChargeUI();
}
