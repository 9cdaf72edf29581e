/*
 * Opens the feats and shows a red dot while a reward can be claimed. Story feats unlock by
 * chapter, so changed level data matters as well.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the feats.</summary>
public sealed class MainLvPageAchieveBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_ACHIEVE)
{
    protected override bool IsRed => AchieveInfoMgr.Instance.IsQuickGetAward();

    protected override int[] Events => [IAchieveUI_Event.OnAchieveChanged, IActorLogicEvent_Event.OnMainPlayerLevelDataChange];

    protected override void Open() => GameEvent.Get<IAchieveUI>().ShowAchieveUI();
}
