/*
 * Holds the bounty tables and looks their rows up by key: a single row per level for the escort,
 * demon and base tables, and a list of rows per ID for arrows and store skills. A key without a
 * row gives null for a single row, an empty list for a group and 0 for a parameter, so callers
 * must be ready for those values.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the bounties of the world map.</summary>
public sealed class BountyConfigMgr : Singleton<BountyConfigMgr>
{
    private readonly ResDictionary<uint, BountyEscortCarConfig> m_dictEscortCarCfg = new(static cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuDemonConfig> m_dictDemonCfg = new(static cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuRewardBaseConfig> m_dictBaseCfg = new(static cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuRewardParamConfig> m_dictParamCfg = new(static cfg => cfg.FuncID);
    private readonly ResDictionaryList<uint, JiangHuArrowConfig> m_dictArrowCfg = new(static cfg => cfg.ArrowId);
    private readonly ResDictionaryList<uint, JiangHuRewardStoreSkillConfig> m_dictStoreCfg = new(static cfg => cfg.StoreID);
    private readonly ResList<JiangHuRewardRankBootyConfig> m_rankBooty = new();

    public List<JiangHuRewardRankBootyConfig> BountyRankList => m_rankBooty.Data;

    public BountyEscortCarConfig? GetEscortCarConfigByLevelID(uint levelId) => m_dictEscortCarCfg.TryGetValue(levelId, out var cfg) ? cfg : null;

    public JiangHuDemonConfig? GetJiangHuDemonConfigByLevelID(uint levelId) => m_dictDemonCfg.TryGetValue(levelId, out var cfg) ? cfg : null;

    public JiangHuRewardBaseConfig? GetJiangHuRewardBaseConfig(uint levelId) => m_dictBaseCfg.Data.GetValueOrDefault(levelId);

    public List<JiangHuRewardStoreSkillConfig> GetStoreSkillConfigList(uint storeId) => m_dictStoreCfg.Data.GetValueOrDefault(storeId) ?? [];

    public List<JiangHuArrowConfig> GetArrowConfigs(uint arrowId) => m_dictArrowCfg.Data.GetValueOrDefault(arrowId) ?? [];

    /// <summary>
    /// The parameters serve both kinds of bounty, despite the name. A missing one reads as 0, so
    /// BountyDataMgr.StartMatch would then end the search in the second it starts.
    /// </summary>
    public float GetEscortCarFuncParam(JiangHuRewardFuncID id) => m_dictParamCfg.Data.GetValueOrDefault((uint)id)?.FuncParam ?? 0;
}
