using ResDef;

namespace Q9Game;

/// <summary>The modes besides the story: those that are unlocked, and those with a preview.</summary>
public sealed class MainActivityConfigMgr : Singleton<MainActivityConfigMgr>
{
    private readonly ResList<ChallengeActivityCfg> m_challenges = new(static (a, b) => a.SortingID.CompareTo(b.SortingID));

    /// <summary>Returns the modes in display order.</summary>
    public List<ChallengeActivityCfg> GetChallengActivityCfgsList() =>
        m_challenges.Data.FindAll(static cfg => cfg.UnunlockedPreview == 1 || FuncOpenMgr.Instance.CheckFuncOpen((FuncType)cfg.ChallengeID));

    public List<ChallengeActivityCfg> GetChallengActivityCfgsList(ChallengeTableType type) =>
        GetChallengActivityCfgsList().FindAll(cfg => cfg.TableType == (int)type);

    public ChallengeActivityCfg? GetChallengeActivityCfg(FuncType funcType) => GetChallengActivityCfgsList().Find(cfg => cfg.ChallengeID == (uint)funcType);

    /// <summary>Returns the mode with this type of chapter; null for battles that don't start in the play hub.</summary>
    public ChallengeActivityCfg? GetChallengeActivityCfg(ChapterType type) => GetChallengActivityCfgsList().Find(cfg => cfg.ChapterType == (int)type);

    public int ChapterTypeGetTableType(ChapterType type) => GetChallengeActivityCfg(type)?.TableType ?? 0;
}
