/*
 * Holds three tables for the world boss: two reward lists that are handed out as they are, and one
 * of bosses that is looked up by monster id.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the world bosses and their rewards.</summary>
public sealed class WorldBossCfgMgr : Singleton<WorldBossCfgMgr>
{
    private readonly ResList<WorldBossRankBootyConfig> m_worldBossRankList = new();
    private readonly ResList<WorldBossStageBootyConfig> m_worldBossStageBootyList = new();
    private readonly ResDictionary<int, WorldBossRandLibConfig> m_worldBossRandLibCfgDic = new(cfg => cfg.MonsterID);

    public List<WorldBossRankBootyConfig> WorldBossRankList => m_worldBossRankList.Data;

    public List<WorldBossStageBootyConfig> WorldBossStageBootyList => m_worldBossStageBootyList.Data;

    /// <summary>
    /// The table is keyed by int, hence the cast. An id without a row gives null, so callers have
    /// to handle a missing boss.
    /// </summary>
    public WorldBossRandLibConfig? GetBossCfg(uint monsterId) => m_worldBossRandLibCfgDic.Data.GetValueOrDefault((int)monsterId);
}
