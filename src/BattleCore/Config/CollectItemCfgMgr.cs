/*
 * Gives access to five tables through one shared instance. Items and tie functions have one row
 * per key, and an unknown key gives null. Waves, pools and box widgets have several rows per key,
 * and an unknown key gives an empty list, so callers can loop over the result without a null
 * check.
 */
namespace BattleCore;

/// <summary>Tables of the items to collect and their sources. Don't modify the returned lists.</summary>
public sealed class CollectItemCfgMgr : FSingleton<CollectItemCfgMgr>
{
    private readonly ResDictionary<uint, CollectItemConfig> m_dictCollectItemCfgs = new(cfg => cfg.ItemID);
    private readonly ResDictionaryList<uint, CollectItemWaveConfig> m_dictCollectItemWaveCfgs = new(cfg => cfg.LevelID);
    private readonly ResDictionaryList<uint, CollectItemPoolConfig> m_dictCollectItemPools = new(cfg => cfg.PoolID);
    private readonly ResDictionaryList<uint, SkillBoxRandomWidgetConfig> m_dictSkillBoxRandomWidgetCfg = new(cfg => cfg.ItemID);
    private readonly ResDictionary<uint, CiTieFuncConfig> m_dicCtitieDic = new(cfg => cfg.GroupID);

    public CollectItemConfig? GetItemCfg(uint itemID) => m_dictCollectItemCfgs.Data.GetValueOrDefault(itemID);

    /// <summary>
    /// This is the table's own list of rows, so sorting or changing it would affect every other
    /// reader.
    /// </summary>
    public List<CollectItemConfig> GetAllCollectItemCfgs() => m_dictCollectItemCfgs.RawList;

    /// <summary>
    /// A known level gives the list that the table holds, an unknown one a new empty list.
    /// </summary>
    public List<CollectItemWaveConfig> GetAllCollectItemWaveCfgs(uint level) => m_dictCollectItemWaveCfgs.Data.GetValueOrDefault(level) ?? [];

    public List<CollectItemPoolConfig> GetCollectPoolsCfgs(uint pool) => m_dictCollectItemPools.Data.GetValueOrDefault(pool) ?? [];

    public List<SkillBoxRandomWidgetConfig> GetSkillBoxWidgetCfgs(uint itemID) => m_dictSkillBoxRandomWidgetCfg.Data.GetValueOrDefault(itemID) ?? [];

    public CiTieFuncConfig? GetTieFuncConfig(uint groupID) => m_dicCtitieDic.Data.GetValueOrDefault(groupID);
}
