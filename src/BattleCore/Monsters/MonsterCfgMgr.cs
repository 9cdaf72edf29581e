namespace BattleCore;

/// <summary>Tables of monsters and their AI. GameLogic has a class of the same name: see <see cref="LevelCfgMgr"/>.</summary>
public sealed class MonsterCfgMgr : FSingleton<MonsterCfgMgr>
{
    private readonly ResDictionary<uint, MapItemCfg> m_dictSceneItems = new(cfg => cfg.ItemID);
    private readonly ResDictionary<uint, MonsterCfg> m_dictMonsters = new(cfg => cfg.MonsterID);
    private readonly ResDictionary<uint, AITaskConfig> m_dictAIConfigs = new(cfg => cfg.ID);
    private readonly ResDictionaryList<uint, MonsterTransformConfig> m_dictTransformCfg = new(cfg => cfg.MonsterID);
    private readonly ResDictionary<int, HatredConfig> m_dictHatredConfigs = new(cfg => cfg.HatredId);
    private readonly ResDictionary<int, HatredDistanceConfig> m_dictHatredDistanceCfgs = new(cfg => cfg.ID);

    public MapItemCfg? GetSceneItemCfg(uint itemId) => m_dictSceneItems.Data.GetValueOrDefault(itemId);

    public MonsterCfg? GetMonsterCfg(uint monsterId) => m_dictMonsters.Data.GetValueOrDefault(monsterId);

    public AITaskConfig? GetAITaskConfig(uint taskId) => m_dictAIConfigs.Data.GetValueOrDefault(taskId);

    /// <summary>The phases of a monster in the order of the table; null for most monsters.</summary>
    public List<MonsterTransformConfig>? GetMonsterTransformConfigs(uint monsterId) => m_dictTransformCfg.Data.GetValueOrDefault(monsterId);

    public HatredConfig? GetHatredCfg(int hatredId) => m_dictHatredConfigs.Data.GetValueOrDefault(hatredId);

    /// <summary>The weight of a squared distance in the calculation of hatred: that of the first range that contains it, otherwise 1.</summary>
    public FP GetHatredDistanceParamByDistance(FP distanceSqr)
    {
        foreach (var cfg in m_dictHatredDistanceCfgs.RawList)
        {
            if (cfg.DistanceMinVal * cfg.DistanceMinVal <= distanceSqr && distanceSqr <= cfg.DistanceMaxVal * cfg.DistanceMaxVal)
                return cfg.DistanceParam;
        }

        return FP.One;
    }
}
