/*
 * Lists the packs that WelfareDataMgr finds in the shop's catalogue, each with the number already
 * bought from the charge data.
 */
using ResDef;

namespace Q9Game;

/// <summary>Packs for money, at a discount.</summary>
public sealed class SuperCashGiftUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_CHAOZHILIBAO)
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    /// <summary>
    /// A pack without a charge entry counts as bought 0 times.
    /// </summary>
    protected override void Refresh() => GiftPackRow.Fill(m_rows, Data.GetChaozhiGiftData().Select(static pack =>
        pack.Entry.AsReducedPack(pack.Price, ShopDataMgr.Instance.GetChargeDataEntry(pack.Entry.GoodsID)?.BuyNum ?? 0)));
}
