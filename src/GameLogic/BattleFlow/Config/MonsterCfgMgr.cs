using ResDef;

namespace Q9Game;

/// <summary>Config of monsters and of objects on a map.</summary>
public sealed class MonsterCfgMgr : Singleton<MonsterCfgMgr>
{
    private readonly ResDictionary<uint, MapItemCfg> m_dictSceneItems = new(static cfg => cfg.ItemID);
    private readonly ResDictionary<uint, MonsterCfg> m_dictMonsters = new(static cfg => cfg.MonsterID);
    private readonly ResDictionaryList<uint, MonsterTransformConfig> m_dictTransformCfg = new(static cfg => cfg.MonsterID);

    public MapItemCfg? GetMapItemCfg(uint itemID) => m_dictSceneItems.Data.GetValueOrDefault(itemID);

    public MonsterCfg? GetMonsterCfg(uint monsterID) => m_dictMonsters.Data.GetValueOrDefault(monsterID);

    /// <summary>The phase in which the monster has that model.</summary>
    public MonsterTransformConfig? GetMonsterTransformConfig(uint monsterID, uint modelID) =>
        m_dictTransformCfg.Data.GetValueOrDefault(monsterID)?.Find(cfg => cfg.ModelID == modelID);
}
