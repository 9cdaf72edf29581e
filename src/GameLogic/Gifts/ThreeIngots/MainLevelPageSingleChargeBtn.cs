using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens "Three ingots", the rewards for buying certain goods. It needs no level, only the event.</summary>
public sealed class MainLevelPageSingleChargeBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SINGLE_CHARGE, ActivityType.ACTIVITY_TYPE_SINGLE_CHARGE)
{
    protected override bool IsShown => IsActivityOpen;

    protected override bool IsRed => WelfareDataMgr.Instance.SingleChargeActData.CheckHasRedNode();

    protected override int[] Events => [IWelfareUI_Event.OnSingleChargeDataChange];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowSingleChargeUI();
}
