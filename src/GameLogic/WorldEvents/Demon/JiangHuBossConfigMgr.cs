/*
 * Holds the demon's tables and finds rows by key or by scanning a list. A lookup without a match
 * gives null for a row, an empty list for a group and 0 for a parameter. JiangHuBossDataMgr builds
 * the map's state from these tables, and the windows read names, rewards and figures from them.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the demon's invasion: the boss of the world map, his followers, phases and rewards.</summary>
public sealed class JiangHuBossConfigMgr : Singleton<JiangHuBossConfigMgr>
{
    private readonly ResDictionary<uint, JiangHuBossConfig> m_bosses = new(static cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuBossParamConfig> m_params = new(static cfg => cfg.ID);
    private readonly ResDictionaryList<uint, JiangHuBossMonsterUIConfig> m_groups = new(static cfg => cfg.ID);
    private readonly ResList<JiangHuBossMonsterConfig> m_monsters = new();
    private readonly ResList<JiangHuBossProgressConfig> m_stages = new();
    private readonly ResList<JiangHuBossPhaseConfig> m_phases = new();
    private readonly ResList<JiangHuBossRankConfig> m_ranks = new();

    public float GetFloatParam(JiangHuBossParamID id) => m_params.Data.GetValueOrDefault((uint)id)?.Param ?? 0;

    public JiangHuBossConfig? GetJiangHuBossCfg(uint levelID) => m_bosses.Data.GetValueOrDefault(levelID);

    /// <summary>
    /// If several rows share both IDs, the last one in the table wins.
    /// </summary>
    public JiangHuBossMonsterConfig? GetBossMonsterCfgs(uint monsterLibID, uint monsterID) =>
        m_monsters.Data.FindLast(cfg => cfg.MonsterLibID == monsterLibID && cfg.MonsterID == monsterID);

    public List<JiangHuBossMonsterUIConfig> GetListJiangHuBossMonsterUICfg(uint id) => m_groups.Data.GetValueOrDefault(id) ?? [];

    public List<JiangHuBossProgressConfig> GetJiangHuBossMonsterProgressCfg() => m_stages.Data;

    public JiangHuBossProgressConfig? GetJiangHuBossMonsterProgressCfg(uint nowProgress) => m_stages.Data.Find(cfg => cfg.Progress == nowProgress);

    public List<JiangHuBossPhaseConfig> GetJiangHuBossPhaseConfig() => m_phases.Data;

    /// <summary>The phase that an amount of damage reaches. Any higher damage belongs to the last phase.</summary>
    public JiangHuBossPhaseConfig? GetPhaseOf(ulong damage)
    {
        // The lower bound belongs to the phase and the upper one doesn't. With phases of 0 to 100
        // and 100 to 500, a damage of 100 falls into the second.
        var phase = m_phases.Data.Find(cfg => cfg.BossDamageMin <= damage && damage < cfg.BossDamageMax);
        if (phase is not null)
            return phase;

        // In that example, 500 and more match no range and get the last phase. This relies on the
        // table's last row having the highest range. An empty table, or damage in a gap between
        // ranges, gives null.
        return m_phases.Data is [.., var last] && damage >= last.BossDamageMax ? last : null;
    }

    public List<JiangHuBossRankConfig> GetJiangHuBossRankCfg() => m_ranks.Data;
}
