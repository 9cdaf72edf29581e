/*
 * Turns the limited packs into GiftPack objects, which GiftPackRow draws and sells. OnCreate
 * records the visit, starts the countdown and fills the list; new purchase counts or a new
 * catalogue fill it again. PackOf and Buy both ask IsForMoney, so that the price on the button and
 * the way of payment follow the same rule.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Sells the limited packs, some for money and some for a currency.</summary>
public sealed class ChaoZhiLiBaoUI : UIWindow
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_SUPER_LIMIT_GIFT;
    [Child("m_tfContent")] private RowList<GiftPackRow> m_rows;
    [Child] private TimeLeftLabel m_timeLeft;

    private static ChaoZhiLiBaoDataMgr Data => ChaoZhiLiBaoDataMgr.Instance;

    protected override void RegisterEvent() =>
        WatchUIEvents(RefreshUI, IChaoZhiLiBaoUI_Event.UpdataChaoZhiLiBaoInfo, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate()
    {
        Data.SaveOnClickBtnTime();
        m_timeLeft.CountTo(c_activity);
        RefreshUI();
    }

    /// <summary>Whether the pack is sold for real money. One that isn't in the shop's catalogue is sold for its price in currency, if it has one.</summary>
    private static bool IsForMoney(CSSuperLimitGiftCfgEntry gift) =>
        gift.GoodsID != 0 && (gift.CurrencyCnt == 0 || ShopDataMgr.Instance.GetGoodInfo(gift.GoodsID) is not null);

    private static void Buy(CSSuperLimitGiftCfgEntry gift)
    {
        // Asked again at the press. A pack with a GoodsID but no price in currency is charged as
        // money even while the catalogue lacks it.
        if (IsForMoney(gift))
            Offers.Charge(gift.GoodsID);
        else if (Cost.Money(gift.CurrencyType, gift.CurrencyCnt).Check())
            ChaoZhiLiBaoNetMgr.Instance.SuperLimitGiftBuyReq(gift.DangWei);
    }

    private static GiftPack PackOf(CSSuperLimitGiftCfgEntry gift)
    {
        // Never below 0. With a maximum of 3 and 1 bought, 2 are left and the note gets 2 and 3;
        // at 0 it switches to the other text.
        var left = Data.CanBuyCnt(gift);
        return new(gift.Title, gift.BootyAwardList, left, gift.MaxBuyCnt, Cost.Money(gift.CurrencyType, gift.CurrencyCnt), () => Buy(gift))
        {
            Money = IsForMoney(gift) ? Offers.PriceText(gift.GoodsID) : null,
            Note = G.R(left > 0 ? TextDefine.ID_LABEL_SHOP_LEFT : TextDefine.ID_LABEL_SHOP_NONE_LEFT, left, gift.MaxBuyCnt),
            Tag = GiftPackRow.TagOf((int)gift.BuyType, gift.Discount, (int)gift.CurrencyType),
            Activity = c_activity,
        };
    }

    /// <summary>
    /// The data manager has already put sold-out packs last and sorted by DangWei, so the order is
    /// kept here.
    /// </summary>
    private void RefreshUI() => GiftPackRow.FillInOrder(m_rows, Data.GetChaoZhiLiBaoGiftInfos().Select(PackOf));
}
