/*
 * Gives each kind of target gift its own home screen button. The base class takes visibility, time
 * left and the window to open from the kind alone, and the sealed classes only supply it. A kind
 * must have an entry in TargetGiftKind, or the constructor fails on the missing settings.
 */
using net;
using static net.TargetGiftType;

namespace Q9Game;

/// <summary>Home screen button that opens the target gift of a kind, with the time left to buy it.</summary>
public abstract class TargetGiftBtn(TargetGiftType kind) : MainLevelPageBtnBase(TargetGiftKind.Of(kind)!.Func)
{
    protected override bool IsShown => WelfareDataMgr.Instance.CheckTargetGiftOpen(kind);

    /// <summary>
    /// Visibility depends on the clock too: when the time runs out no data event is raised, so
    /// events alone would not hide the button.
    /// </summary>
    protected override bool RefreshesEverySecond => true;

    protected override int SecondsLeft => WelfareDataMgr.Instance.TargetGiftSecondsLeft(kind);

    protected override bool SoundsLikeReward => kind is TARGET_GIFT_TYPE_ROLE_LEVEL or TARGET_GIFT_TYPE_RANK;

    protected override int[] Events => [IWelfareUI_Event.TargetGiftDataChange];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowTargetGiftUI(kind);
}

public sealed class MainLvPageLevelTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_ROLE_LEVEL);

public sealed class MainLvPageChapterTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_CHAPTER);

public sealed class MainLvPageLoseChapterTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_LOSE_CHAPTER);

public sealed class MainLvPageNewbieFashionTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_NEWBIE_FASHION);

public sealed class MainLvPageGrowthTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_GROWTH);

public sealed class MainLvPageRankTargetGiftBtn() : TargetGiftBtn(TARGET_GIFT_TYPE_RANK);
