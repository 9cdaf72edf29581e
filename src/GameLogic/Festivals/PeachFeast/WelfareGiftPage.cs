using net;
using ResDef;

namespace Q9Game;

/// <summary>The packs of the Peach Feast.</summary>
public sealed class WelfareGiftPage : GrowthPage
{
    private const uint c_forDiamonds = 2; // value of PaymentMethod

    [Child] private RowList<GiftPackRow> m_list;

    protected override int[] Events => [IImmortalCelebrationUI_Event.OnImmortalCelebrationGiftDataChanged, IShopLogicEvent_Event.OnShopDataChange];

    protected override void RefreshUI() => GiftPackRow.Fill(m_list, ImmortalCelebrationDataMgr.Instance.Gifts.Select(PackOf));

    private static GiftPack PackOf(CSXianJieActGiftCfgEntry gift)
    {
        var net = ImmortalCelebrationNetMgr.Instance;
        var price = Cost.Money(CurrencyType.CURRENCY_DIAMOND, gift.SalePrice);
        // The server checks whether the player can pay. If it refuses, the sale of diamonds opens.
        var pack = new GiftPack(gift.GiftName, gift.BootyAwardList, ImmortalCelebrationDataMgr.Instance.GetGiftsLeft(gift), gift.LimitCnt,
            price, () => net.SendImmortalCelebrationBuyGiftReq(gift.GiftRank))
        {
            SoldOutTip = null, // the button says so already
        };
        if (gift.SalePrice == 0 || gift.PaymentMethod == c_forDiamonds)
            return pack;

        return pack with
        {
            Money = ShopDataMgr.Instance.GetGoodInfo(gift.GiftID)?.PriceText() ?? G.R(TextDefine.ID_LABEL_SHOP_MONEY, gift.SalePrice),
            Buy = () => net.XianJieActGiftAwardPreReq(gift.GiftRank),
        };
    }
}
