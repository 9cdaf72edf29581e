using ResDef;

namespace Q9Game;

/// <summary>Button of the world map that opens the fireworks.</summary>
public sealed class JiangHuPageFireworksBtn() : JiangHuPageBtnBase(FuncType.FUNC_TYPE_FIREWORKS_BUTTON)
{
    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowFireworksUI();
}

/// <summary>The building on the world map that opens the treasury of fireworks.</summary>
public sealed class JiangHuFireworksItem : JiangHuSpecialItemBase
{
    protected override bool IsRed => JiangHuFireworkDataMgr.Instance.CheckIsCanUp();

    /// <summary>An upgrade that waits is no reason to visit the map.</summary>
    protected override bool IsTabRed => false;

    protected override int[] Events =>
        [IJiangHuFireworksUI_Event.UpdateFireworksBox, IActorLogicEvent_Event.OnMainPlayerEquipChange, IActorLogicEvent_Event.OnMainPlayerLevelChange];

    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowJiangHuFireworksBoxUI();
}
