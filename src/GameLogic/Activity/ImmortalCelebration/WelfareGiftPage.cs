/*
 * Lists the feast's packs, with a diamond price by default and a money price where the pack calls
 * for it. Both kinds are requested by GiftRank, but through different requests.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The packs of the feast.</summary>
public sealed class WelfareGiftPage : FestivalListPage
{
    /// <summary>
    /// Here 2 stands for diamonds, while the same number as a holiday pack's BuyType means money.
    /// </summary>
    private const uint c_forDiamonds = 2;

    protected override int[] Changes => [IImmortalCelebrationUI_Event.OnImmortalCelebrationGiftDataChanged, IShopLogicEvent_Event.OnShopDataChange];

    protected override void RefreshUI() => List.ShowPacks(ImmortalCelebrationDataMgr.Instance.Gifts.Select(PackOf));

    private static FestivalPack PackOf(CSXianJieActGiftCfgEntry gift)
    {
        var net = ImmortalCelebrationNetMgr.Instance;
        var pack = new FestivalPack(gift.GiftName, gift.BootyAwardList, ImmortalCelebrationDataMgr.Instance.GetGiftsLeft(gift), gift.LimitCnt,
            Cost.Money(CurrencyType.CURRENCY_DIAMOND, gift.SalePrice), () => net.SendImmortalCelebrationBuyGiftReq(gift.GiftRank));
        // A price of 0 is handled as free whatever the payment method, so it never reaches the
        // money request.
        if (gift.SalePrice == 0 || gift.PaymentMethod == c_forDiamonds) return pack;
        // The shop's own price text comes first. If the shop doesn't know the good, a SalePrice of
        // 6 shows as ￥6.
        return pack with { Money = ShopDataMgr.Instance.GetGoodInfo(gift.GiftID)?.PriceText() ?? $"￥{gift.SalePrice}", Buy = () => net.XianJieActGiftAwardPreReq(gift.GiftRank) };
    }
}
