using ResDef;

namespace Q9Game;

/// <summary>Packs for money that are worth more than their price.</summary>
public sealed class SuperCashGiftUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_CHAOZHILIBAO)
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    protected override void OnCreate() => ShopDataMgr.Instance.UpdateDataFromSrv();

    protected override void Refresh() => m_rows.SetItems(Data.GetChaozhiGiftData().OrderBy(IsSoldOut), static (row, pack) =>
    {
        var limit = pack.HisLimitNum == 0 ? "" : Offers.LimitText(ShopDataMgr.Instance.GetChargeDataEntry(pack.GoodsID)?.BuyNum ?? 0, pack.HisLimitNum);
        row.ShowPack(pack.Name, limit, $"{pack.GreatValue}%", pack.BootyList, () => Buy(pack), IsSoldOut(pack));
        row.Price.ShowPrice(pack.PriceText);
    });

    private static bool IsSoldOut(GiftBagData pack) => ShopDataMgr.Instance.IsHisLimit(pack.GoodsID, pack.HisLimitNum);

    private static void Buy(GiftBagData pack)
    {
        if (Offers.Check(!IsSoldOut(pack), TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH)) ShopNetMsgMgr.Instance.ChargeCheckReq(pack.GoodsID);
    }
}
