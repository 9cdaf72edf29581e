using net;

namespace Q9Game;

/// <summary>Prices and descriptions of goods that are sold for money.</summary>
public static class GoodsForMoney
{
    /// <summary>The price in the currency of the player's region.</summary>
    public static string PriceText(this CSGoodsInfoEntry goods)
    {
        var text = G.R(TextDefine.ID_LABEL_SHOP_MONEY, goods.Price);
        LocalizationManager.GetMoneyShowText(ref text, goods.ShowPrice1, goods.ShowPrice2);
        return text;
    }

    /// <summary>A pack at a reduced price. ShowPrice1 holds the former price here, not the region's price.</summary>
    /// <param name="bought">How many the player has bought, which count towards its limit.</param>
    public static GiftPack AsReducedPack(this CSGoodsInfoEntry goods, double price, int bought) => new(
        goods.Name, goods.BootyList, (long)goods.HisLimitNum - bought, goods.HisLimitNum == 0 ? null : goods.HisLimitNum, Price: default,
        () => ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID))
    {
        Money = G.R(TextDefine.ID_LABEL_SHOP_MONEY, price),
        FormerPrice = goods.ShowPrice1.Length == 0 ? "" : G.R(TextDefine.ID_LABEL_SHOP_MONEY, goods.ShowPrice1),
        Tag = goods.DiscountRate == 0 ? null : BargainTag.Discount(goods.DiscountRate / 10f),
    };
}
