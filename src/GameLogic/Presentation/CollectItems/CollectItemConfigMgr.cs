using ResDef;

namespace Q9Game;

/// <summary>What things to pick up look like.</summary>
public sealed class CollectItemConfigMgr : Singleton<CollectItemConfigMgr>
{
    private const string c_otherLayer = "Exp_other";

    /// <summary>For the first looks that a level shows; things of one layer and order are drawn together.</summary>
    private static readonly string[] s_expLayers = ["Exp_1", "Exp_2", "Exp_3"];

    private readonly ResDictionary<uint, CollectItemConfig> m_dictCollectItemCfgs = new(static cfg => cfg.ItemID);
    private readonly List<string> m_allIcon = [];

    public CollectItemConfig? GetItemCfg(uint itemId) => m_dictCollectItemCfgs.Data.GetValueOrDefault(itemId);

    /// <summary>Experience of one look has a layer of its own, as far as there are layers.</summary>
    public string GetExpItemSortingLayer(CollectItemConfig cfg)
    {
        if (!m_allIcon.Contains(cfg.Icon)) m_allIcon.Add(cfg.Icon);
        return s_expLayers.ElementAtOrDefault(m_allIcon.IndexOf(cfg.Icon)) ?? c_otherLayer;
    }

    /// <summary>The next level shows others.</summary>
    public void ClearExpItemSortingLayerCache() => m_allIcon.Clear();
}
