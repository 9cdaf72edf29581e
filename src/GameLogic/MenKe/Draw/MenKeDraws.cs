/*
 * Finds the single and the tenfold box in the shop data, prices them, and sends the purchase.
 */
using ResDef;

namespace Q9Game;

/// <summary>The shop's two boxes in which name cards are found.</summary>
public static class MenKeDraws
{
    public static BuyBoxConfig? One => ShopDataMgr.Instance.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_MENKE);

    public static BuyBoxConfig? Ten => ShopDataMgr.Instance.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_MENKE_TEN);

    public static bool IsOneFree => ShopDataMgr.Instance.SecondsToFreeBox(BuyBoxType.BOX_TYPE_MENKE) == 0;

    /// <summary>
    /// Enough items for a single draw don't count. The null test keeps the zero price of a missing
    /// box out of the check.
    /// </summary>
    public static bool HasNews => IsOneFree || (Ten is { } box && PriceOf(box).IsMet);

    public static Cost PriceOf(BuyBoxConfig? box) => Cost.Item(box?.CostItemID ?? 0, box?.CostItemCount ?? 0);

    public static void Draw(BuyBoxConfig? box, bool isFree)
    {
        // A free draw skips the price; otherwise SellSingly has to return false before the request
        // goes out.
        if (box is not null && (isFree || !PriceOf(box).SellSingly())) ShopNetMsgMgr.Instance.BuyBoxReq(box.BoxID, (BuyBoxType)box.BoxType, 0, false, false);
    }
}
