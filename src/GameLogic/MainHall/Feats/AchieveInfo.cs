using net;
using ResDef;

namespace Q9Game;

/// <summary>A feat (achievement) with the player's progress.</summary>
public sealed record AchieveInfo(AchieveBaseConfig Config, CSAchieveEntry AchieveEntry) : IComparable<AchieveInfo>
{
    public bool HaveDrawn => AchieveEntry.HaveDrawn != 0;

    /// <summary>Whether the feat is unlocked. Those of the story wait for their chapter.</summary>
    public bool Unlock
    {
        get
        {
            if (Config.Classify != (int)ResAchieveClassType.ACHIEVE_CLASS_LEVEL)
                return true;

            var reached = ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL);
            return GetChapterNumber(Config.Behavior.Param[0]) <= GetChapterNumber(reached);
        }
    }

    /// <summary>Whether the reward can be claimed.</summary>
    public bool IsDone => AchieveEntry.Progress >= Config.MaxProgress && !HaveDrawn && Unlock;

    private (bool, bool, bool, int) Order => (HaveDrawn, !Unlock, !IsDone, Config.SortNO);

    public int CompareTo(AchieveInfo? other) => other is null ? -1 : Order.CompareTo(other.Order);

    private static int? GetChapterNumber(int chapterId) => LevelCfgMgr.Instance.GetChapterCfg(chapterId)?.ChapterNum;
}
