using net;
using ResDef;

namespace Q9Game;

/// <summary>A player's unlocked chapters and his progress in them.</summary>
public sealed class PlayerLevelData
{
    private readonly Dictionary<int, ChapterGroupInfo> m_allChapters = [];

    /// <summary>Number of rewards today for leading a weaker player. Always 0 while no chapter is unlocked.</summary>
    public int LeadStudentBootyCount { get; private set; }

    public void InitData(CSLevelData levelData)
    {
        ResetData();
        LeadStudentBootyCount = 0;
        foreach (var unlocked in levelData.UnlockList)
        {
            if (LevelCfgMgr.Instance.GetChapterCfg(unlocked.ChapterID) is not { IsLocked: not 1 })
                continue;

            if (!m_allChapters.TryGetValue(unlocked.ChapterID, out var chapter))
                m_allChapters.Add(unlocked.ChapterID, chapter = new() { UnlockChapterID = unlocked.ChapterID });

            foreach (var level in unlocked.UnlockLevelList)
                chapter.AddLevel(level.LevelID, level.FinLevelCnt);

            LeadStudentBootyCount = levelData.LeadStudentBootyCount;
        }
    }

    /// <summary>Marks all levels as unfinished. The chapters stay unlocked.</summary>
    public void ResetData()
    {
        foreach (var chapter in m_allChapters.Values)
            chapter.ResetData();
    }

    public ChapterGroupInfo? GetChapterGroupInfo(int chapterId) => m_allChapters.GetValueOrDefault(chapterId);

    public bool GetChapterIsUnlock(int chapterId) => m_allChapters.ContainsKey(chapterId);

    /// <summary>The last chapter before the first locked one.</summary>
    /// <param name="isNeedDefault">Returns the first chapter instead of 0 when even that is locked.</param>
    public int GetCurrentMaxChapterId(int difficult, int type, bool isNeedDefault)
    {
        var listed = LevelCfgMgr.Instance.GetDiffcultAllChapterCfgs(difficult, type) ?? [];
        var chapters = listed.OrderBy(static cfg => cfg.ChapterNum).Select(static cfg => cfg.ChapterID).ToList();
        return chapters.TakeWhile(GetChapterIsUnlock).LastOrDefault(isNeedDefault ? chapters.FirstOrDefault() : 0);
    }

    /// <summary>The last finished normal level of the story; 0 when there is none.</summary>
    public uint GetProgressLevelId()
    {
        var chapterId = GetCurrentMaxChapterId((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, isNeedDefault: true);
        var chapter = GetChapterGroupInfo(chapterId);
        if (chapter?.GetFinMaxLevelCount() == 0)
            chapter = GetChapterGroupInfo(chapterId - 1);

        if (chapter is null || LevelCfgMgr.Instance.GetLevelCfgs(chapter.UnlockChapterID) is not [_, ..] levels)
            return 0;

        return levels[Math.Clamp(chapter.GetFinMaxLevelCount() - 1, 0, levels.Count - 1)].LevelID;
    }

    /// <summary>The next unfinished level of the story; the last level when all are finished.</summary>
    public LevelBaseConfig? GetNextLevelCfg() =>
        GetNextLevelCfg(GetCurrentMaxChapterId((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, isNeedDefault: false));

    /// <summary>The next unfinished level of a chapter, or its last one; null while the chapter is locked.</summary>
    public LevelBaseConfig? GetNextLevelCfg(int chapterId) =>
        GetChapterGroupInfo(chapterId) is { } chapter && LevelCfgMgr.Instance.GetLevelCfgs(chapterId) is { Count: > 0 } levels
            ? levels[Math.Min(chapter.GetFinMaxLevelCount(), levels.Count - 1)]
            : null;
}
