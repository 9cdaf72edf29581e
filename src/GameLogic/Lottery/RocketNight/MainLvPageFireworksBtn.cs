using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the rocket night.</summary>
public sealed class MainLvPageFireworksBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_FIREWORKS_CELEBRATION, ActivityType.ACTIVITY_TYPE_YANHUA)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => FireworksDataMgr.Instance.CheckCanOperate();

    protected override int[] Events => [IActorLogicEvent_Event.OnMainPlayerEquipChange, IFireworksUI_Event.FireworksDataChange]; // raised for the bag, too

    protected override void Open() => GameEvent.Get<IFireworksUI>().ShowFireworksUI();
}
