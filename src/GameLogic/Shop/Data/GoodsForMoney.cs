using net;

namespace Q9Game;

/// <summary>How goods that are sold for money are shown.</summary>
public static class GoodsForMoney
{
    /// <summary>In the money of the player's region; empty without goods.</summary>
    public static string PriceText(this CSGoodsInfoEntry? goods)
    {
        if (goods is null) return "";
        var text = G.R(TextDefine.ID_LABEL_SHOP_MONEY, goods.Price);
        LocalizationManager.GetMoneyShowText(ref text, goods.ShowPrice1, goods.ShowPrice2);
        return text;
    }

    /// <summary>A reduced pack for money. Its first price text is what it cost before, so no region shows that as its price.</summary>
    /// <param name="bought">How many of its limit are used up.</param>
    public static GiftPack AsReducedPack(this CSGoodsInfoEntry goods, double price, int bought) => new(
        goods.Name, goods.BootyList, (long)goods.HisLimitNum - bought, goods.HisLimitNum == 0 ? null : goods.HisLimitNum, default,
        () => ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID))
    {
        Money = G.R(TextDefine.ID_LABEL_SHOP_MONEY, price),
        FormerPrice = goods.ShowPrice1.Length == 0 ? "" : G.R(TextDefine.ID_LABEL_SHOP_MONEY, goods.ShowPrice1),
        Tag = goods.DiscountRate == 0 ? "" : GoodsCard.DiscountTag(goods.DiscountRate / 10f),
    };
}
