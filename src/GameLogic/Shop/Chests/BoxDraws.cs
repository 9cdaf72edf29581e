using ResDef;

namespace Q9Game;

/// <summary>Draws that the shop sells as boxes: a single one, which is free from time to time, and ten at once.</summary>
public sealed class BoxDraws(BuyBoxType one, BuyBoxType ten)
{
    public static readonly BoxDraws Treasures = new(BuyBoxType.BOX_TYPE_FABAONEW, BuyBoxType.BOX_TYPE_FABAONEW_TEN),
        Retainers = new(BuyBoxType.BOX_TYPE_MENKE, BuyBoxType.BOX_TYPE_MENKE_TEN);

    public uint TokenId => (uint)(Find(one)?.CostItemID ?? 0);

    public bool IsOneFree => ShopDataMgr.Instance.SecondsToFreeBox(one) == 0;

    public Cost PriceOfOne => PriceOf(one);

    public Cost PriceOfTen => PriceOf(ten);

    public bool CanPayTen => Find(ten) is not null && PriceOfTen.IsMet;

    public bool HasRedDot => IsOneFree || CanPayTen;

    public void DrawOne() => Draw(one, IsOneFree);

    public void DrawTen() => Draw(ten, isFree: false);

    private static BuyBoxConfig? Find(BuyBoxType type) => ShopDataMgr.Instance.GetBuyBoxConfig(type);

    private static Cost PriceOf(BuyBoxType type) => Cost.Item(Find(type)?.CostItemID ?? 0, Find(type)?.CostItemCount ?? 0);

    /// <summary>Draws, or offers missing tokens for sale. If they aren't on sale, the request is sent all the same, and the server refuses it.</summary>
    private static void Draw(BuyBoxType type, bool isFree)
    {
        if (Find(type) is not { } box || (!isFree && PriceOf(type).OfferPurchase()))
            return;

        ShopNetMsgMgr.Instance.BuyBoxReq(box.BoxID, type, alreadyBuyNum: 0, isUseDiamon: false, isFree: false);
    }
}
