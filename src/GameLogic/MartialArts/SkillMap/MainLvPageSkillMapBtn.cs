/*
 * Puts the skill map on the home screen; the two listed events are those after which its red dot
 * may change.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the skill map.</summary>
public sealed class MainLvPageSkillMapBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_PET_SKILLMAP)
{
    protected override bool IsRed => SkillMapDataMgr.Instance.HasRedPoint();

    protected override int[] Events => [IActorLogicEvent_Event.OnMainPlayerEquipChange, ISkillMapUI_Event.RefreshCutomShow];

    protected override void Open() => GameEvent.Get<ISkillMapUI>().ShowSkillMapUI();
}
