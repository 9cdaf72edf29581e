namespace Q9Game;

/// <summary>Reports to the advertising services which levels a player has finished.</summary>
public static class LevelAchievements
{
    /// <summary>Event names by level number and chapter number. The second name is for Korea.</summary>
    private static readonly Dictionary<(int Sort, int Chapter), (string? Plain, string? Regional)> s_names = new()
    {
        [(1, 1)] = ("achieve_chapter1_1", null),
        [(2, 1)] = ("achieve_chapter1_2", "achievement_unlocked_1_2"),
        [(2, 2)] = ("achieve_chapter2_2", "achievement_unlocked"),
        [(3, 3)] = ("achieve_chapter3_3", "achievement_unlocked_3_3"),
        [(3, 4)] = ("achieve_chapter4_3", null),
        [(3, 5)] = ("achieve_chapter5_3", "achievement_unlocked_5_3"),
        [(3, 8)] = (null, "achievement_unlocked_8_3"),
        [(3, 15)] = (null, "achievement_unlocked_15_3"),
    };

    public static void Report(uint levelId)
    {
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is not { } level || LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is not { } chapter)
            return;

        var (plain, regional) = s_names.GetValueOrDefault((level.Sort, chapter.ChapterNum));
        if (plain is not null)
            DealMessageUtil.Instance.DealMessage(plain);

        if (regional is not null)
            DealMessageUtil.Instance.DealMessageKR(regional);
    }
}
