/*
 * Leads a new target gift from the data push to its window and back. A data change asks for a new
 * check if the gift is due, StartProgress opens the window, and the window's closing raises
 * closeEvent, which removes the mark and ends the progress.
 */
using net;
using static net.TargetGiftType;

namespace Q9Game;

/// <summary>Pops up a new target gift of a kind, once.</summary>
/// <param name="closeEvent">Raised when its window has closed.</param>
public abstract class TargetGiftProgress(TargetGiftType kind, int closeEvent) : UnlockProgress
{
    /// <summary>
    /// The mark alone is not enough, as it stays in the set when the gift's time runs out.
    /// </summary>
    private bool IsDue => WelfareDataMgr.Instance.NewTargetGifts.Contains(kind) && WelfareDataMgr.Instance.CheckTargetGiftOpen(kind);

    public override void Init()
    {
        GameEvent.AddListener(IWelfareUI_Event.TargetGiftDataChange, () =>
        {
            if (IsDue)
                RequestReCheck();
        });
        GameEvent.AddListener(closeEvent, () =>
        {
            // This also runs after the window was opened from the home screen button, so a gift
            // seen there doesn't pop up again.
            WelfareDataMgr.Instance.NewTargetGifts.Remove(kind);
            EndProgress();
        });
    }

    public override void StartProgress()
    {
        if (IsDue)
            GameEvent.Get<IWelfareUI>().ShowTargetGiftUI(kind);
    }
}

/// <summary>
/// The event must be the one that TargetGiftKind raises for the same kind, or the mark would
/// outlast the window.
/// </summary>
public sealed class TargetGiftBreakLevelProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_ROLE_LEVEL, ILevelUI_Event.OnTargetGiftBreakLevelUIClose);

public sealed class TargetGiftBreakChapterProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_CHAPTER, ILevelUI_Event.OnTargetGiftBreakChapterUIClose);

public sealed class TargetGiftLoseChapterProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_LOSE_CHAPTER, ILevelUI_Event.OnTargetGiftLoseChapterUIClose);

public sealed class TargetGiftNewbieFashionProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_NEWBIE_FASHION, ILevelUI_Event.OnTargetGiftNewbieFashionUIClose);

public sealed class TargetGiftGrowthProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_GROWTH, ILevelUI_Event.OnTargetGiftGrowthUIClose);

public sealed class TargetGiftRankProgress() : TargetGiftProgress(TARGET_GIFT_TYPE_RANK, ILevelUI_Event.OnTargetGiftRankUIClose);
