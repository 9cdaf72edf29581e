using net;
using ResDef;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILevelUI
{
    /// <param name="chapterId">The chosen level, by which the chapter is known.</param>
    void OnSelectChapter(uint chapterId, LevelDifficultType difficultType, ChapterType curChapterType);

    void OnSelectGodTreeChapter(uint chapterId, LevelDifficultType difficultType, ChapterType curChapterType, int parameter);

    /// <summary>An entry button has come or gone.</summary>
    void OnRefreshMainLevelPageBtn();

    void OnShowTourUI();

    void OnRefreshTourInfo(uint startTime, CSBootyAwardList? awardItemData);

    void OnShowPlayUI();

    void OnUnlockNewChapterUIClose();

    void OnTargetGiftBreakLevelUIClose();

    void OnTargetGiftBreakChapterUIClose();

    void OnTargetGiftLoseChapterUIClose();

    void OnTargetGiftNewbieFashionUIClose();

    void OnTargetGiftGrowthUIClose();

    void OnTargetGiftRankUIClose();

    /// <summary>The player looks at another level of the same chapter.</summary>
    void OnChangeSelectStage(uint selectChapterStage);
    void OnZMLBClose();
}
