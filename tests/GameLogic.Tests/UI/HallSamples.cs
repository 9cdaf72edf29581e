/*
 * Gives the hall and level windows the data they show when a test opens them. Each Fill serves the
 * window type of its parameter. They are private and not called in this class, so they are reached
 * by reflection, and name and parameter type must stay as they are. Windows that show chapters
 * first get their progress from Reach.
 */
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

internal static class HallSamples
{
    private static void Fill(SelectChapterUI window)
    {
        Reach(2);
        window.InitUI(201, (int)LevelDifficultType.DifficultNormal);
    }

    private static void Fill(GameMainUI window)
    {
        // The progress has to be there before the event, which makes the listeners read it.
        Reach(1);
        GameEvent.Get<ILevelUI>().OnSelectChapter(101, LevelDifficultType.DifficultNormal, ChapterType.CHAPTER_TYPE_NORMAL);
    }

    private static void Fill(UnlockNewChapterUI window) => window.InitUI(2, (int)LevelDifficultType.DifficultNormal);

    private static void Fill(LevelUpUI window) => window.InitUI(4, 6);

    private static void Fill(FuncOpenUI window) => window.InitUI(FuncType.FUNC_TYPE_FB_OPER_ACT);

    /// <summary>Opens the chapters up to this one, and wins the first level of it.</summary>
    private static void Reach(int chapterId)
    {
        // Player data that already exists is kept; only its level data is replaced.
        var player = DataCenterSys.Instance.m_curPlayerData ??= new();
        var levels = Enumerable.Range(1, chapterId).SelectMany(static id => LevelCfgMgr.Instance.GetLevelCfgs(id)!).GroupBy(static level => level.ChapterID);
        player.LevelData.InitData(new()
        {
            UnlockCount = chapterId,
            UnlockList = [.. levels.Select(chapter => new net.CSUnLockChapterInfo
            {
                ChapterID = chapter.Key,
                UnlockLevelCnt = chapter.Count(),
                UnlockLevelList = [.. chapter.Select(level => new net.CSUnlockLevelEntry { LevelID = (int)level.LevelID, FinLevelCnt = chapter.Key < chapterId || level.Sort == 1 ? 1 : 0 })],
            })],
        });
    }
}
