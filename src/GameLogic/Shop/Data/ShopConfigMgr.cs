using ResDef;

namespace Q9Game;

/// <summary>Reads the tables of shops, boxes and their prices.</summary>
public sealed class ShopConfigMgr : Singleton<ShopConfigMgr>
{
    private readonly ResList<BuyBoxConfig> m_boxes = new();
    private readonly ResList<ShopTypeConfig> m_shopTypes = new();
    private readonly ResList<ShopGoldConfig> m_goldConfigs = new();
    private readonly ResList<ExchangeShopConfig> m_exchangeShops = new();
    private readonly ResList<ExchangeShopRefreshConfig> m_refreshPrices = new();

    /// <summary>The boxes for this level, one of each type.</summary>
    public List<BuyBoxConfig> GetAllBoxConfigsByLv(int lv) =>
        [.. m_boxes.Data.Select(static box => box.BoxType).Distinct().Select(type => GetBuyBoxConfigByLv((BuyBoxType)type, lv)).OfType<BuyBoxConfig>()];

    public BuyBoxConfig? GetBuyBoxConfigByLv(BuyBoxType boxType, int lv) =>
        m_boxes.Data.Find(box => box.BoxType == (byte)boxType && box.levelMin <= lv && lv <= box.levelMax);

    public BuyBoxConfig? GetBuyBoxConfig(int boxId) => m_boxes.Data.Find(box => box.BoxID == boxId);

    /// <summary>The offers of a kind, such as gold.</summary>
    /// <param name="lv">The player's level. For gold it is the highest unlocked chapter instead.</param>
    public List<ShopGoldConfig> GetShopConfigsByTypeAndLv(ShopItemType shopItemType, int lv) =>
        m_goldConfigs.Data.FindAll(cfg => cfg.ShopItemType == (int)shopItemType && cfg.levelMin <= lv && lv <= cfg.levelMax);

    public List<ShopTypeConfig> GetShopAllType() => [.. m_shopTypes.Data];

    /// <summary>The price of a shop's next refresh. Beyond the table's last row the price stays the same.</summary>
    /// <param name="refreshNum">The number of refreshes before it.</param>
    public ExchangeShopRefreshConfig? GetExchangeShopRefrshCfg(ExchangeShopType shopType, uint refreshNum) =>
        m_refreshPrices.Data.Where(cfg => cfg.ShopType == (byte)shopType && cfg.RefreshNum <= refreshNum).MaxBy(static cfg => cfg.RefreshNum);

    public ExchangeShopConfig? GetExchangeShopConfig(ExchangeShopType shopType) => m_exchangeShops.Data.Find(cfg => cfg.ShopType == (byte)shopType);

    /// <summary>The open shops that the world map lists, in its order.</summary>
    public List<ExchangeShopConfig> GetJiangHuExchangeShopConfig() =>
        [.. m_exchangeShops.Data.Where(static cfg => cfg.IsHide != 1 && FuncOpenMgr.Instance.CheckFuncOpen((FuncType)cfg.FuncID))
            .OrderBy(static cfg => cfg.JiangHuSort)];
}
