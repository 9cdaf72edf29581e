namespace Q9Game;

/// <summary>How far a player has come in one chapter. The levels are in the order in which they were opened.</summary>
public sealed class ChapterGroupInfo
{
    private readonly List<LevelInfo> m_levels = [];

    public int UnlockChapterID;

    public void AddLevel(int levelId, int finLevelCnt)
    {
        if (GetLevelInfo(levelId) is not { } level) m_levels.Add(level = new() { LevelID = levelId });
        level.FinLevelCnt = finLevelCnt;
    }

    public LevelInfo? GetLevelInfo(int levelId) => m_levels.Find(level => level.LevelID == levelId);

    /// <summary>The levels before the first that was never finished.</summary>
    public int GetFinMaxLevelCount() => m_levels.FindIndex(static level => level.FinLevelCnt == 0) is >= 0 and var open ? open : m_levels.Count;

    public int GetUnlockMaxLevelCount() => m_levels.Count;

    public void ResetData() => m_levels.ForEach(static level => level.FinLevelCnt = 0);
}

public sealed class LevelInfo
{
    public int LevelID;

    /// <summary>How often the player has finished it.</summary>
    public int FinLevelCnt;
}
