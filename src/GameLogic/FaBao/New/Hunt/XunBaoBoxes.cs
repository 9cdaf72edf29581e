using ResDef;

namespace Q9Game;

/// <summary>The hunt's two draws, which are boxes of the shop.</summary>
public static class XunBaoBoxes
{
    public static BuyBoxConfig? One => Shop.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_FABAONEW);

    public static BuyBoxConfig? Ten => Shop.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_FABAONEW_TEN);

    public static uint TokenId => (uint)(One?.CostItemID ?? 0);

    public static bool IsFree => Shop.SecondsToFreeBox(BuyBoxType.BOX_TYPE_FABAONEW) == 0;

    public static bool CanPayOne => One is { } box && CostOf(box).IsMet;

    public static bool CanPayTen => Ten is { } box && CostOf(box).IsMet;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    /// <summary>Who lacks tokens is offered them; where they aren't on sale, the server refuses him.</summary>
    public static void Draw(BuyBoxConfig? box, bool isFree)
    {
        if (box is not null && (isFree || !CostOf(box).SellSingly())) ShopNetMsgMgr.Instance.BuyBoxReq(box.BoxID, (BuyBoxType)box.BoxType, 0, false, false);
    }

    private static Cost CostOf(BuyBoxConfig box) => Cost.Item(box.CostItemID, box.CostItemCount);
}
