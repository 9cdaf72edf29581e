namespace Q9Game;

/// <summary>The festival's packs, which cost money.</summary>
public sealed class SpringActivityGiftPageUI : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_list;

    protected override int[] Changes => [ISpringActivityUI_Event.SpringActivityDataChange, IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    protected override void RefreshUI() => GiftPackRow.Fill(m_list, SpringActivityDataMgr.Instance.GetChaozhiGiftData().Select(static goods => new GiftPack(
        goods.Name, goods.BootyList, goods.HisLimitNum - (ShopDataMgr.Instance.GetChargeDataEntry(goods.GoodsID)?.BuyNum ?? 0), goods.HisLimitNum, default,
        () => ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID))
    {
        Money = goods.PriceText(),
        Tag = goods.DiscountRate == 0 ? "" : GoodsCard.DiscountTag(goods.DiscountRate / 10f),
    }));
}
