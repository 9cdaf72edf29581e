using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the special sale, until it is bought.</summary>
public sealed class MainLvSpecialSaleBuyBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_RES_SPECIAL_SALE)
{
    protected override bool IsShown => WelfareDataMgr.Instance.CheckSpecialSaleGiftOpen();

    protected override int[] Events => [IWelfareUI_Event.SpecialSaleDataChange];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowSpecialSaleUI();
}
