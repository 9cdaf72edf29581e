using ResDef;

namespace Q9Game;

/// <summary>The modes beside the story that the player is shown: those that are open, and those that are announced.</summary>
public sealed class MainActivityConfigMgr : Singleton<MainActivityConfigMgr>
{
    private readonly ResList<ChallengeActivityCfg> m_challenges = new(static (a, b) => a.SortingID.CompareTo(b.SortingID));

    /// <summary>In the order in which they are shown.</summary>
    public List<ChallengeActivityCfg> GetChallengActivityCfgsList() =>
        m_challenges.Data.FindAll(static cfg => cfg.UnunlockedPreview == 1 || FuncOpenMgr.Instance.CheckFuncOpen((FuncType)cfg.ChallengeID));

    public List<ChallengeActivityCfg> GetChallengActivityCfgsList(ChallengeTableType type) =>
        GetChallengActivityCfgsList().FindAll(cfg => cfg.TableType == (int)type);

    public ChallengeActivityCfg? GetChallengeActivityCfg(FuncType funcType) => GetChallengActivityCfgsList().Find(cfg => cfg.ChallengeID == (uint)funcType);

    /// <summary>Null for battles that don't begin in the hub.</summary>
    public ChallengeActivityCfg? GetChallengeActivityCfg(ChapterType type) => GetChallengActivityCfgsList().Find(cfg => cfg.ChapterType == (int)type);

    public int ChapterTypeGetTableType(ChapterType type) => GetChallengeActivityCfg(type)?.TableType ?? 0;
}
