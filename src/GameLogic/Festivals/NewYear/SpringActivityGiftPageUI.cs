namespace Q9Game;

/// <summary>Sells the festival's packs for money.</summary>
public sealed class SpringActivityGiftPageUI : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_list;

    protected override int[] Events =>
    [
        ISpringActivityUI_Event.SpringActivityDataChange,
        IShopLogicEvent_Event.OnShopDataChange,
        IShopLogicEvent_Event.OnChargeDataChange,
    ];

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    /// <summary>Divisor for prices: in the region TW they come in hundredths.</summary>
    private static double Unit => BaseConfigInfo.LocalAreaType == LocalAreaType.TW ? 100 : 1;

    protected override void OnCreate() => SpringActivityNetMgr.Instance.XinChunLimitGiftCfgReq();

    /// <summary>Lists the packs, with those whose total limit is reached last. The number left only counts today's purchases.</summary>
    protected override void RefreshUI() => GiftPackRow.FillInOrder(m_list, SpringActivityDataMgr.Instance.GetChaozhiGiftData()
        .OrderBy(static goods => Shop.IsHisLimit(goods.GoodsID, goods.HisLimitNum))
        .Select(static goods => goods.AsReducedPack(goods.Price / Unit, Shop.GetChargeDataEntry(goods.GoodsID)?.TodayBuyNum ?? 0)));
}
