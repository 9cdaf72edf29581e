/*
 * Ties a home screen button to the adventure: the base class gets its function type and activity,
 * and the overrides supply the red dot, the events and the tap.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the dice board.</summary>
public sealed class MainLvPageGreatAdventureBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_JIANG_HU_ADVENTURE, GreatAdventureDataMgr.Activity)
{
    /// <summary>
    /// One tab for which CountRed holds is enough.
    /// </summary>
    protected override bool IsRed => Enum.GetValues<GreatAdventurePageEnum>().Any(GreatAdventureDataMgr.Instance.CountRed);

    protected override int[] Events => [IGreatAdventureUI_Event.GreatAdventureRefreshRed, IActorLogicEvent_Event.OnMainPlayerEquipChange];

    protected override void Open() => GameEvent.Get<IGreatAdventureUI>().ShowGreatAdventureUI();
}
