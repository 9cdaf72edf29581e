using net;
using ResDef;

namespace PracticeServer;

/// <summary>The levels that a hero has won, and his current battle.</summary>
public sealed class Progress
{
    /// <summary>Number of victories by level id.</summary>
    public Dictionary<uint, int> Won = [];

    public OpenBattle? Battle;

    /// <summary>Id of the chapter in which he was last defeated; 0 for none.</summary>
    public int LostChapter;

    /// <summary>The last battle that he has run away from. If it begins again after a restart of the server, its result still says so.</summary>
    public ulong RanFrom;

    /// <summary>Size of the client's screen in pixels. It is part of the battle data: what a hero sees of the ground depends on it.</summary>
    public int ScreenWidth, ScreenHeight;

    /// <summary>The levels of the story, in order.</summary>
    public static List<LevelBaseConfig> Story => field ??=
        [.. Tables<LevelBaseConfig>.Rows.Where(static level => BattleMode.Of(level) is null && IsStoryChapter(level))
            .OrderBy(static level => (level.ChapterID, level.Sort))];

    /// <summary>The levels of the six chapters, in order.</summary>
    public static IEnumerable<LevelBaseConfig> Chapters => Story.TakeWhile(static level => level != FirstElite);

    /// <summary>The first story level that can be played as a team.</summary>
    public static LevelBaseConfig FirstElite => Story.First(static level => DifficultyOf(level) == (int)LevelDifficultType.DifficultElite);

    /// <summary>The last story level before the elite ones.</summary>
    public static LevelBaseConfig LastOfStory => Chapters.Last();

    /// <summary>The last level of a story level's chapter.</summary>
    public static LevelBaseConfig EndOfChapter(LevelBaseConfig level) => Story.FindLast(other => other.ChapterID == level.ChapterID)!;

    /// <summary>
    /// Whether a story level is unlocked: the first of each difficulty, and each one after a won level. After its first level, Elite also waits until the
    /// hero has won the story's chapter of the same number: the client offers all of a chapter's levels, one after the other.
    /// </summary>
    public bool IsOpen(LevelBaseConfig level)
    {
        var (at, elite) = (Story.IndexOf(level), Story.IndexOf(FirstElite));
        var isNext = at >= 0 && (at == 0 || at == elite || Won.ContainsKey(Story[at - 1].LevelID));
        return isNext && (at <= elite || Won.ContainsKey(EndOfChapter(Story[at - elite]).LevelID));
    }

    /// <summary>Returns the id of the last story chapter that the hero has unlocked.</summary>
    public int LastOpenChapter() => Chapters.Last(IsOpen).ChapterID;

    public void FillLevelData(CSLevelData data)
    {
        var others = Tables<LevelBaseConfig>.Rows.Where(level => Won.ContainsKey(level.LevelID) || BattleMode.Of(level)?.IsOpen(this, level) == true);
        foreach (var chapter in Story.Where(IsOpen).Union(others).GroupBy(static level => level.ChapterID))
        {
            var unlocked = data.UnlockList.AddNew();
            unlocked.ChapterID = chapter.Key;
            foreach (var level in chapter)
                unlocked.UnlockLevelList.Add(new() { LevelID = (int)level.LevelID, FinLevelCnt = Won.GetValueOrDefault(level.LevelID) });
        }
    }

    private static ChapterConfig ChapterOf(LevelBaseConfig level) => Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == level.ChapterID);

    private static int DifficultyOf(LevelBaseConfig level) => ChapterOf(level).Difficult;

    /// <summary>False for the test levels of the skill editor.</summary>
    private static bool IsStoryChapter(LevelBaseConfig level) => ChapterOf(level).ChapterType != (int)ChapterType.CHAPTER_TYPE_SKILL_EDITOR;
}
