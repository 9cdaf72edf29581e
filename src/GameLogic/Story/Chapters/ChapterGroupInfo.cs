namespace Q9Game;

/// <summary>A player's progress in one chapter. The levels are in the order in which they were unlocked.</summary>
public sealed class ChapterGroupInfo
{
    private readonly List<LevelInfo> m_levels = [];

    /// <summary>Id of the chapter.</summary>
    public int UnlockChapterID;

    public void AddLevel(int levelId, int finLevelCnt)
    {
        if (GetLevelInfo(levelId) is not { } level)
            m_levels.Add(level = new() { LevelID = levelId });

        level.FinLevelCnt = finLevelCnt;
    }

    public LevelInfo? GetLevelInfo(int levelId) => m_levels.Find(level => level.LevelID == levelId);

    /// <summary>Number of levels before the first unfinished one.</summary>
    public int GetFinMaxLevelCount() => m_levels.FindIndex(static level => level.FinLevelCnt == 0) is >= 0 and var open ? open : m_levels.Count;

    /// <summary>Number of unlocked levels.</summary>
    public int GetUnlockMaxLevelCount() => m_levels.Count;

    /// <summary>Marks all levels as unfinished. They stay unlocked.</summary>
    public void ResetData() => m_levels.ForEach(static level => level.FinLevelCnt = 0);
}

/// <summary>A player's progress in one level.</summary>
public sealed class LevelInfo
{
    public int LevelID;

    /// <summary>Number of times the player has finished the level.</summary>
    public int FinLevelCnt;
}
