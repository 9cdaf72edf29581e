using ResDef;

namespace Q9Game;

/// <summary>Tables of spirit beasts (summons) and their furnace. The price of an upgrade is in the row of the level before it.</summary>
public sealed class SummonCfgMgr : Singleton<SummonCfgMgr>
{
    private readonly ResDictionary<uint, SummonBaseConfig> m_summonBaseConfig = new(static cfg => cfg.SummonID);
    private readonly ResDictionary<(uint, uint), SummonLevelConfig> m_summonLevelConfig = new(static cfg => (cfg.SummonID, cfg.Level));
    private readonly ResDictionary<(uint, uint, uint), SummonAwakeConfig> m_summonAwakeConfig =
        new(static cfg => (cfg.SummonID, cfg.SummonAwakeType, cfg.Level));
    private readonly ResDictionary<(uint, uint, uint), SummonSkillConfig> m_summonSkillConfig = new(static cfg => (cfg.SummonID, cfg.SkillType, cfg.SkillLv));
    private readonly ResDictionary<uint, SummonStoveConfig> m_summonStoveConfig = new(static cfg => cfg.StoveLv);
    private readonly ResList<StoveCollectConfig> m_stoveCollectConfig = new();
    private readonly ResList<SummonFightConfig> m_summonFightConfig = new(static (a, b) => a.Index.CompareTo(b.Index));

    public List<SummonFightConfig> FightSlots => m_summonFightConfig.Data;

    public SummonBaseConfig? GetSummonBaseConfig(uint summonId) => m_summonBaseConfig.Data.GetValueOrDefault(summonId);

    public List<SummonBaseConfig> GetSummonBaseConfigList() => m_summonBaseConfig.RawList;

    public SummonLevelConfig? GetSummonLevelConfig(uint summonId, uint level) => m_summonLevelConfig.Data.GetValueOrDefault((summonId, level));

    public SummonAwakeConfig? GetSummonAwakeConfig(uint summonId, uint form, uint level) => m_summonAwakeConfig.Data.GetValueOrDefault((summonId, form, level));

    /// <summary>A summon's rows of one level. Level 0 has one for each of its forms.</summary>
    public List<SummonAwakeConfig> GetSummonAwakeAll(uint summonId, uint level) =>
        m_summonAwakeConfig.RawList.FindAll(cfg => cfg.SummonID == summonId && cfg.Level == level);

    public SummonSkillConfig? GetSummonSkillConfig(uint summonId, uint skillType, uint skillLv) =>
        m_summonSkillConfig.Data.GetValueOrDefault((summonId, skillType, skillLv));

    /// <summary>A summon's rows of one level. Level 1 has one for each of its skills.</summary>
    public List<SummonSkillConfig> GetSummonSkillConfig(uint summonId, uint skillLv) =>
        m_summonSkillConfig.RawList.FindAll(cfg => cfg.SummonID == summonId && cfg.SkillLv == skillLv);

    public SummonStoveConfig? GetSummonStoveConfig(uint stoveLv) => m_summonStoveConfig.Data.GetValueOrDefault(stoveLv);

    /// <summary>How much fuel summons of this fight value gather.</summary>
    public StoveCollectConfig? GetStoveCollectConfig(uint fightVal) =>
        m_stoveCollectConfig.Data.Find(cfg => cfg.MinFightVal <= fightVal && fightVal < cfg.MaxFightVal);

    public StoveCollectConfig? GetNextStoveCollectConfig(uint fightVal) =>
        GetStoveCollectConfig(fightVal) is { } tier ? m_stoveCollectConfig.Data.ElementAtOrDefault(m_stoveCollectConfig.Data.IndexOf(tier) + 1) : null;
}
