namespace BattleCore;

/// <summary>Tables of the element tower's floors.</summary>
public sealed class ElementTowerCfgMgr : FSingleton<ElementTowerCfgMgr>
{
    private readonly ResDictionaryList<uint, ElementTowerWaveConfig> m_elementTowerCfg = new(cfg => cfg.FloorID);
    private readonly ResDictionary<uint, ElementTowerLevelConfig> m_elementTowerLevelCfg = new(cfg => cfg.FloorID);
    private readonly ResDictionaryList<uint, ElementTowerEffectConfig> m_elementTowerEffectCfg = new(cfg => cfg.EffectID);

    /// <summary>The floor's waves, unsorted. This is the table's own list: copy it before sorting.</summary>
    public List<ElementTowerWaveConfig>? GetElementTowerCfgByFloorID(uint floorId) => m_elementTowerCfg.Data.GetValueOrDefault(floorId);

    public ElementTowerLevelConfig? GetElementTowerLevelCfgByFloorID(uint floorId) => m_elementTowerLevelCfg.Data.GetValueOrDefault(floorId);

    public List<ElementTowerEffectConfig>? GetElementTowerEffectCfgByEffectID(uint effectId) => m_elementTowerEffectCfg.Data.GetValueOrDefault(effectId);
}
