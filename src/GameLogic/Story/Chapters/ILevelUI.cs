using net;
using ResDef;

namespace Q9Game;

/// <summary>Events of the selected level, and of windows that pop up on the home screen one after the other.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILevelUI
{
    /// <param name="chapterId">The id of the selected level.</param>
    void OnSelectChapter(uint chapterId, LevelDifficultType difficultType, ChapterType curChapterType);

    /// <inheritdoc cref="OnSelectChapter"/>
    /// <param name="parameter">The difficulty of the tree's level.</param>
    void OnSelectGodTreeChapter(uint chapterId, LevelDifficultType difficultType, ChapterType curChapterType, int parameter);

    /// <summary>An entry button was shown or hidden.</summary>
    void OnRefreshMainLevelPageBtn();

    void OnShowTourUI();

    void OnRefreshTourInfo(uint startTime, CSBootyAwardList? awardItemData);

    void OnShowPlayUI();

    /// <summary>The team has chosen a level of another mode.</summary>
    void OnClosePlayUI();

    void OnUnlockNewChapterUIClose();

    void OnTargetGiftBreakLevelUIClose();

    void OnTargetGiftBreakChapterUIClose();

    void OnTargetGiftLoseChapterUIClose();

    void OnTargetGiftNewbieFashionUIClose();

    void OnTargetGiftGrowthUIClose();

    void OnTargetGiftRankUIClose();

    /// <summary>The player has selected another level of the same chapter.</summary>
    void OnChangeSelectStage(uint selectChapterStage);

    void OnZMLBClose();
}
