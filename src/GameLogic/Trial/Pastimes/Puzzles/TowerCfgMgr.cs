/*
 * Looks up a tower level's settings and its floors, both by level id.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the tower game.</summary>
public sealed class TowerCfgMgr : Singleton<TowerCfgMgr>
{
    private readonly ResDictionary<uint, TowerLevelConfig> m_dicTowerLevelCfg = new(static cfg => cfg.LevelID);
    private readonly ResDictionaryList<uint, TowerLayerConfig> m_dicTowerLayerCfg = new(static cfg => cfg.LevelID);

    public TowerLevelConfig? GetTowerLevel(uint level) => m_dicTowerLevelCfg.Data.GetValueOrDefault(level);

    /// <summary>
    /// An unknown level gives an empty list, so callers can loop without a null check, unlike with
    /// GetTowerLevel.
    /// </summary>
    public List<TowerLayerConfig> GetTowerLayers(uint level) => m_dicTowerLayerCfg.Data.GetValueOrDefault(level) ?? [];
}
