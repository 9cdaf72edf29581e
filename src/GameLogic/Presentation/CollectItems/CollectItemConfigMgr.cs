using ResDef;

namespace Q9Game;

/// <summary>Config of the items that lie on the ground.</summary>
public sealed class CollectItemConfigMgr : Singleton<CollectItemConfigMgr>
{
    private readonly ResDictionary<uint, CollectItemConfig> m_dictCollectItemCfgs = new(static cfg => cfg.ItemID);
    private readonly List<string> m_allIcon = [];

    public CollectItemConfig? GetItemCfg(uint itemId) => m_dictCollectItemCfgs.Data.GetValueOrDefault(itemId);

    /// <summary>Sorting layer for the icon of an item. The first icons in a level have a layer each, the others share the last.</summary>
    public string GetExpItemSortingLayer(CollectItemConfig cfg)
    {
        if (!m_allIcon.Contains(cfg.Icon))
            m_allIcon.Add(cfg.Icon);

        return SceneLayers.Experience[Math.Min(m_allIcon.IndexOf(cfg.Icon), SceneLayers.Experience.Length - 1)];
    }

    /// <summary>Assigns the layers anew in the next level.</summary>
    public void ClearExpItemSortingLayerCache() => m_allIcon.Clear();
}
