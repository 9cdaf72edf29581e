using ResDef;

namespace Q9Game;

/// <summary>What things to pick up look like.</summary>
public sealed class CollectItemConfigMgr : Singleton<CollectItemConfigMgr>
{
    private readonly ResDictionary<uint, CollectItemConfig> m_dictCollectItemCfgs = new(static cfg => cfg.ItemID);
    private readonly List<string> m_allIcon = [];

    public CollectItemConfig? GetItemCfg(uint itemId) => m_dictCollectItemCfgs.Data.GetValueOrDefault(itemId);

    /// <summary>Each of the first looks that a level shows has a layer of its own; the others share the last.</summary>
    public string GetExpItemSortingLayer(CollectItemConfig cfg)
    {
        if (!m_allIcon.Contains(cfg.Icon)) m_allIcon.Add(cfg.Icon);
        return SceneLayers.Experience[Math.Min(m_allIcon.IndexOf(cfg.Icon), SceneLayers.Experience.Length - 1)];
    }

    /// <summary>The next level shows others.</summary>
    public void ClearExpItemSortingLayerCache() => m_allIcon.Clear();
}
