/*
 * Shows the gathering's packs and buys them. SetValue fills a row from the pack and the player's
 * count, and Buy checks again before it sends anything. Both tell the kinds apart by CommodityID
 * first, so a pack that has one is sold for money even if it names a currency too.
 * OnQYSHGiftDataChanged rebuilds the rows.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The gathering's packs: free, for a currency, or for money.</summary>
public sealed class QYSHGiftPackPage : ChildPageBase
{
    [Child] private RowList<GiftPackRow> m_rows;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    protected override void RegisterEvent() => AddUIEvent(IQYSHUI_Event.OnQYSHGiftDataChanged, ShowUI);

    protected override void OnCreate() => ShowUI();

    private static void SetValue(GiftPackRow row, CSJHActivityGiftCfg gift)
    {
        var bought = Data.GetBoughtCount(gift);
        var tag = GiftPackRow.TagOf(gift.GiftType, gift.Discount, gift.CurrencyType);
        // The last argument is true once the limit is reached; a limit of 0 gives that from the
        // start.
        row.ShowPack(G.R(TextDefine.ID_LABEL_QYSH_GIFT_NAME), Offers.LimitText(bought, gift.LimitBuyCnt), tag, gift.BootyList, () => Buy(gift), bought >= gift.LimitBuyCnt);
        row.ShowRed(Data.IsFreeToTake(gift));
        // The order decides the price shown: money, then currency, and free only if neither is
        // set.
        if (gift.CommodityID != 0) row.Price.ShowPrice(Offers.PriceText(gift.CommodityID));
        else if (gift.CurrencyType != 0) row.Price.ShowPrice(Cost.Money(gift.CurrencyType, gift.CurrencyCnt));
        else row.Price.ShowPrice(G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_FREE));
    }

    private static void Buy(CSJHActivityGiftCfg gift)
    {
        // Checked at the click with a fresh count, because the activity may have ended or the
        // stock run out since the row was drawn.
        if (!Offers.CheckOpen(QYSHDataMgr.Activity) || !Offers.CheckStock(Data.GetBoughtCount(gift), gift.LimitBuyCnt)) return;
        if (gift.CommodityID != 0) ShopNetMsgMgr.Instance.ChargeCheckReq((uint)gift.CommodityID);
        else QYSHNetMgr.Instance.GatheringOfHeroesBuyGiftReq(gift.GiftID);
    }

    private void ShowUI() => m_rows.SetItems(Data.Gifts, SetValue);
}
