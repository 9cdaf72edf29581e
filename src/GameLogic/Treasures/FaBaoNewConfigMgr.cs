using ResDef;
using static ResDef.FABAONEW_FUNC_VAL_DEF;

namespace Q9Game;

/// <summary>Tables of magic treasures.</summary>
public sealed class FaBaoNewConfigMgr : Singleton<FaBaoNewConfigMgr>
{
    private readonly ResDictionary<uint, FaBaoNewBaseConfig> m_faBaoBaseConfigsDic = new(static cfg => cfg.FaBaoID);
    private readonly ResDictionaryList<uint, FaBaoNewUpQualityConfig> m_faBaoUpgradeConfigsDic = new(static cfg => cfg.FaBaoID);
    private readonly ResDictionaryList<uint, FaBaoNewUpStarConfig> m_faBaoStarUpConfigsDic = new(static cfg => cfg.FaBaoID);
    private readonly ResDictionaryList<uint, FaBaoNewSuitConfig> m_suitConfigsDic = new(static cfg => cfg.SuitID);
    private readonly ResDictionary<uint, FaBaoNewSlotConfig> m_slotConfigsDic = new(static cfg => cfg.SlotID);
    private readonly ResDictionary<uint, FaBaoNewFuncConfig> m_funcConfigsDic = new(static cfg => cfg.FuncID);
    private readonly ResList<FaBaoNewProbabilityShowConfig> m_probabilityConfigs = new();
    private readonly ResList<FaBaoNewRebuildConfig> m_faBaoRebuildConfigs = new();

    public List<FaBaoNewProbabilityShowConfig> ProbabilityConfigs => m_probabilityConfigs.Data;

    public List<FaBaoNewSlotConfig> SlotConfigs => m_slotConfigsDic.RawList;

    /// <summary>Star level of a newly activated treasure.</summary>
    public uint InitStar => (uint)GetFaBaoFuncParam((uint)FABAONEW_FUNC_INIT_STAR);

    /// <summary>Level of a newly activated treasure.</summary>
    public uint InitLevel => (uint)GetFaBaoFuncParam((uint)FABAONEW_FUNC_INIT_QUALITY);

    public float FaBaoIconScale => GetThousandths(FABAONEW_FUNC_ICON_SCALE, 1);

    /// <summary>Seconds until the first effect of the hunt's animation.</summary>
    public float XunBaoFirstEffectAppearPreTime => GetThousandths(FABAONEW_FUNC_XUNBAO_FIRST_EFFECT_APPEAR_PRE_TIME, 0.5f);

    /// <summary>Seconds between the effects of the hunt's animation.</summary>
    public float XunBaoEffectInterval => GetThousandths(FABAONEW_FUNC_XUN_BAO_EFFECT_INTERVAL, 0.5f);

    /// <summary>Seconds from the last effect of the hunt's animation until the rewards are shown.</summary>
    public float XunBaoLastEffectDisappearTime => GetThousandths(FABAONEW_FUNC_XUN_BAO_LAST_EFFECT_DISAPPEAR_TIME, 1.1f);

    /// <summary>Attributes of a level, increased by the percentage of the star level.</summary>
    public static IEnumerable<ResAttrImpactData>? GetAttrs(FaBaoNewUpQualityConfig? level, FaBaoNewUpStarConfig? star) =>
        level?.FaBaoAttr.Select(attr => attr.WithValue(attr.Value * (1 + (star?.UpStarBaseRatio ?? 0))));

    public static bool MatchesFilter(FaBaoNewBaseConfig? cfg, FaBaoNewFilterType filter) => filter == FaBaoNewFilterType.All || cfg?.FaBaoType == (int)filter;

    public FaBaoNewBaseConfig? GetFaBaoBaseConfig(uint faBaoId) => m_faBaoBaseConfigsDic.Data.GetValueOrDefault(faBaoId);

    public IEnumerable<FaBaoNewBaseConfig> GetShownConfigs(FaBaoNewFilterType filter = FaBaoNewFilterType.All) =>
        m_faBaoBaseConfigsDic.RawList.Where(cfg => cfg.IsHidden != 1 && MatchesFilter(cfg, filter));

    public int GetAllFaBaoCount(FaBaoNewFilterType filter) => GetShownConfigs(filter).Count();

    public int GetFaBaoFuncParam(uint funcId) => m_funcConfigsDic.Data.GetValueOrDefault(funcId)?.Param ?? 0;

    public FaBaoNewUpQualityConfig? GetFaBaoUpgradeConfig(uint faBaoId, uint level) =>
        m_faBaoUpgradeConfigsDic.Data.GetValueOrDefault(faBaoId)?.Find(cfg => cfg.QualityLevel == level);

    public List<FaBaoNewUpStarConfig> GetFaBaoStarUpConfigs(uint faBaoId) => m_faBaoStarUpConfigsDic.Data.GetValueOrDefault(faBaoId) ?? [];

    public FaBaoNewUpStarConfig? GetFaBaoStarUpConfig(uint faBaoId, uint star) => GetFaBaoStarUpConfigs(faBaoId).Find(cfg => cfg.Star == star);

    /// <summary>Effect of a treasure at a star level; null if it has none.</summary>
    public string? GetEffectDesc(uint faBaoId, uint star) =>
        GetFaBaoStarUpConfig(faBaoId, star) is { } cfg ? SkillConfigMgr.Instance.GetSkillEffectFuncConfig(cfg.SkillID)?.FirstOrDefault()?.EffectDesc : null;

    /// <summary>Highest level; levels start at 0.</summary>
    public int GetMaxLevel(uint faBaoId) => (m_faBaoUpgradeConfigsDic.Data.GetValueOrDefault(faBaoId)?.Count ?? 1) - 1;

    public int GetMaxStar(uint faBaoId) => GetFaBaoStarUpConfigs(faBaoId).Count;

    public List<uint> GetShownSuitIds() =>
        [.. m_suitConfigsDic.RawList.DistinctBy(static cfg => cfg.SuitID).Where(static cfg => cfg.IsHidden != 1).Select(static cfg => cfg.SuitID).Order()];

    public List<FaBaoNewSuitConfig> GetFaBaoSuitConfigs(uint suitId) => m_suitConfigsDic.Data.GetValueOrDefault(suitId) ?? [];

    public FaBaoNewSuitConfig? GetSuitConfig(uint suitId, uint star) => GetFaBaoSuitConfigs(suitId).Find(cfg => cfg.SuitStar == star);

    public List<FaBaoNewBaseConfig> GetShownMembers(FaBaoNewSuitConfig? suit)
    {
        var members = (suit?.UpNeedDemand ?? []).Select(member => GetFaBaoBaseConfig(member.FaBaoID)).OfType<FaBaoNewBaseConfig>();
        return [.. members.Where(static cfg => cfg.IsHidden != 1)];
    }

    public FaBaoNewSlotConfig? GetFaBaoSlotConfig(uint slotId) => m_slotConfigsDic.Data.GetValueOrDefault(slotId);

    public FaBaoNewRebuildConfig? GetRebuildMaxBlessConfig() => m_faBaoRebuildConfigs.Data.MaxBy(static cfg => cfg.Bless);

    /// <summary>The price of the next try for a resonance. Each row is for a blessing up to its own.</summary>
    public FaBaoNewRebuildConfig? GetRebuildConfig(uint bless) => m_faBaoRebuildConfigs.Data.Find(cfg => cfg.Bless >= bless) ?? GetRebuildMaxBlessConfig();

    /// <summary>Treasures that others can resonate with.</summary>
    public List<FaBaoNewBaseConfig> GetAllCanRebuildConfigs() => [.. GetShownConfigs().Where(static cfg => cfg.CiTiaoWeight > 0)];

    /// <summary>Items of the universal fragments, which replace those of any treasure of their quality, from purple to rainbow.</summary>
    public List<uint> GetDecomposeList() =>
        [.. new[] { FABAONEW_FUNC_DECOMPOSECHIP_PURPLE, FABAONEW_FUNC_DECOMPOSECHIP_GOLD, FABAONEW_FUNC_DECOMPOSECHIP_RED, FABAONEW_FUNC_DECOMPOSECHIP_RAINBOW }
            .Select(param => (uint)GetFaBaoFuncParam((uint)param))];

    private float GetThousandths(FABAONEW_FUNC_VAL_DEF param, float defaultValue) =>
        GetFaBaoFuncParam((uint)param) is not 0 and var value ? value / 1000f : defaultValue;
}
