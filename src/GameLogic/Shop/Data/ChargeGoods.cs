using net;

namespace Q9Game;

/// <summary>The kinds of goods in the catalogue of what is sold for money, and how their prices read.</summary>
public static class ChargeGoods
{
    public const byte Diamonds = 1, GiftBag = 2, HeroPass = 3, ValueGift = 4, TargetGift = 5, SpringGift = 7, SpringSign = 8;
    public const byte MonthCard = 19, SevenDayPass = 26, ElementTowerPass = 32;

    /// <summary>In the money of the player's region; empty without goods.</summary>
    public static string PriceText(this CSGoodsInfoEntry? goods)
    {
        if (goods is null) return "";
        var text = G.R(TextDefine.ID_LABEL_SHOP_MONEY, goods.Price);
        LocalizationManager.GetMoneyShowText(ref text, goods.ShowPrice1, goods.ShowPrice2);
        return text;
    }
}
