using ResDef;

namespace Q9Game;

/// <summary>What the tables say about shops and their prices.</summary>
public sealed class ShopConfigMgr : Singleton<ShopConfigMgr>
{
    private readonly ResList<ShopGoldConfig> m_goldConfigs = new();

    /// <summary>What gold, gems and the like cost for a player who has come this far.</summary>
    public List<ShopGoldConfig> GetShopConfigsByTypeAndLv(ShopItemType shopItemType, int lv) =>
        m_goldConfigs.Data.FindAll(cfg => cfg.ShopItemType == (int)shopItemType && cfg.levelMin <= lv && lv <= cfg.levelMax);
}
