using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the gift for the first top-up, until it is claimed.</summary>
public sealed class MainLvPageFirstChargeBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_FIRST_CHARGE)
{
    protected override bool IsShown => WelfareDataMgr.Instance.IsFirstChargeOnOffer;

    protected override bool IsRed => WelfareDataMgr.Instance.CheckIsHaveCharge();

    protected override bool HasGlow => true;

    protected override bool HasRays => true;

    protected override bool HasGoldenName => true;

    protected override bool SoundsLikeReward => true;

    protected override int[] Events => [IWelfareUI_Event.RefreshFirstCharge];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowFirstChargeUI();
}
