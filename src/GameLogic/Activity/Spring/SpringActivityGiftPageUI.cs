namespace Q9Game;

/// <summary>The festival's packs, which cost money.</summary>
public sealed class SpringActivityGiftPageUI : FestivalListPage
{
    protected override int[] Changes => [ISpringActivityUI_Event.SpringActivityDataChange, IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    protected override void RefreshUI() => List.ShowPacks(SpringActivityDataMgr.Instance.GetChaozhiGiftData().Select(static goods => new FestivalPack(
        goods.Name, goods.BootyList, goods.HisLimitNum - (ShopDataMgr.Instance.GetChargeDataEntry(goods.GoodsID)?.BuyNum ?? 0), goods.HisLimitNum, default,
        () => ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID))
    {
        Money = goods.PriceText(),
        Tag = goods.DiscountRate == 0 ? "" : GoodsCard.DiscountTag(goods.DiscountRate / 10),
    }));
}
