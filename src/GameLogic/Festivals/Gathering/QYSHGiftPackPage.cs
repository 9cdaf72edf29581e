/*
 * Lists the gathering's gift packs and starts their purchase. Each entry of Data.Gifts becomes one
 * row through PackOf, and the rows are set again whenever the gift data or the shop data changes.
 * Buy stores nothing itself, so a row's remaining count depends on the bought count in
 * QYSHDataMgr.
 */
using net;

namespace Q9Game;

/// <summary>The gathering's packs: free, for a currency, or for money.</summary>
public sealed class QYSHGiftPackPage : ChildPageBase
{
    [Child] private RowList<GiftPackRow> m_rows;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    protected override void RegisterEvent() =>
        this.WatchOffers(ShowUI, IQYSHUI_Event.OnQYSHGiftDataChanged, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate() => ShowUI();

    /// <summary>
    /// Index counts from 0, so the first pack is named with 1. With a limit of 5 and 2 bought, 3
    /// remain. Currency type 0 forces the price to 0, whatever CurrencyCnt holds.
    /// </summary>
    private static GiftPack PackOf(CSJHActivityGiftCfg gift, int index) => new(
        G.R(TextDefine.ID_LABEL_QYSH_GIFT_NAME, index + 1), gift.BootyList, gift.LimitBuyCnt - Data.GetBoughtCount(gift), gift.LimitBuyCnt,
        Cost.Money(gift.CurrencyType, gift.CurrencyType == 0 ? 0 : gift.CurrencyCnt), () => Buy(gift))
    {
        Money = Offers.IsForMoney(gift.CommodityID, gift.CurrencyType) ? Offers.PriceText(gift.CommodityID) : null,
        FreeText = TextDefine.ID_LABEL_GREAT_ADVENTURE_FREE,
        Tag = GiftPackRow.TagOf(gift.GiftType, gift.Discount, gift.CurrencyType),
        Activity = QYSHDataMgr.Activity,
    };

    /// <summary>Buys without a look at the player's money: the server refuses if it is too little.</summary>
    private static void Buy(CSJHActivityGiftCfg gift)
    {
        // Same test as for Money in PackOf, so a pack that shows a money price is also charged
        // that way.
        if (Offers.IsForMoney(gift.CommodityID, gift.CurrencyType))
            Offers.Charge((uint)gift.CommodityID);
        else
            QYSHNetMgr.Instance.GatheringOfHeroesBuyGiftReq(gift.GiftID);
    }

    private void ShowUI() => GiftPackRow.FillInOrder(m_rows, Data.Gifts.Select(PackOf));
}
