using net;

namespace Q9Game;

/// <summary>Packs of dice: for nothing, for a currency or for money.</summary>
public sealed class GreatAdventureGiftPackPage : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Changes => [IGreatAdventureUI_Event.RefreshGiftShow];

    protected override void RefreshUI() => m_rows.SetItems(GreatAdventureConfigMgr.Instance.Gifts, static (row, gift) =>
    {
        var (left, goods) = (GreatAdventureDataMgr.Instance.PurchasesLeft(gift), ShopDataMgr.Instance.GetGoodInfo((uint)gift.CommodityID));
        var title = G.R(GreatAdventureDataMgr.IsFree(gift) ? TextDefine.ID_ADVENTURE_FREE_PACK : TextDefine.ID_LABEL_GREAT_ADVENTURE_TITLE_GIFT);
        row.ShowPack(title, G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_PURCHASE_LIMITATION, $"{left}/{gift.LimitBuyCnt}"), GiftPackRow.TagOf(gift.GiftType, gift.Discount, gift.CurrencyType), gift.BootyList, () => Buy(gift), left == 0);
        if (goods is null) row.Price.ShowPrice(Cost.Money(gift.CurrencyType, gift.CurrencyCnt));
        else row.Price.ShowPrice(goods.PriceText());
    });

    private static void Buy(CSJHActivityGiftCfg gift)
    {
        if (!ActivityDataMgr.Instance.IsActivtyOpen(GreatAdventureDataMgr.Activity)) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);
        else if (GreatAdventureDataMgr.Instance.PurchasesLeft(gift) == 0) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);
        else if (ShopDataMgr.Instance.GetGoodInfo((uint)gift.CommodityID) is { } goods) ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID);
        else GreatAdventureNetMgr.Instance.GreatAdventureGetGiftAwardReq(gift.GiftID);
    }
}
