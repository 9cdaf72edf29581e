namespace Q9Game;

/// <summary>The festival's packs, which cost money.</summary>
public sealed class SpringActivityGiftPageUI : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_list;

    protected override int[] Changes =>
    [
        ISpringActivityUI_Event.SpringActivityDataChange,
        IShopLogicEvent_Event.OnShopDataChange,
        IShopLogicEvent_Event.OnChargeDataChange,
    ];

    /// <summary>One region counts in hundredths.</summary>
    private static double Unit => BaseConfigInfo.LocalAreaType == LocalAreaType.TW ? 100 : 1;

    protected override void OnCreate() => SpringActivityNetMgr.Instance.XinChunLimitGiftCfgReq();

    protected override void RefreshUI() =>
        GiftPackRow.Fill(m_list, SpringActivityDataMgr.Instance.GetChaozhiGiftData().Select(static goods => goods.AsReducedPack(goods.Price / Unit)));
}
