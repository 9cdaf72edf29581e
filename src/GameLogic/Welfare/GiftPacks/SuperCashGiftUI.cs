/*
 * Turns each pack into a GiftPack, which GiftPackRow.Fill draws, and starts a purchase with
 * ChargeCheckReq.
 */
using ResDef;

namespace Q9Game;

/// <summary>Packs for money, at a discount.</summary>
public sealed class SuperCashGiftUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_CHAOZHILIBAO)
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    /// <summary>
    /// A pack without a charge entry counts as bought 0 times. The cast to long lets the rest fall
    /// below zero instead of wrapping: limit 3 with 4 bought gives -1. A limit of 0 is passed on as
    /// null.
    /// </summary>
    protected override void Refresh() => GiftPackRow.Fill(m_rows, Data.GetChaozhiGiftData().Select(static pack => new GiftPack(
        pack.Name, pack.BootyList, (long)pack.HisLimitNum - (ShopDataMgr.Instance.GetChargeDataEntry(pack.GoodsID)?.BuyNum ?? 0),
        pack.HisLimitNum == 0 ? null : pack.HisLimitNum, default, () => ShopNetMsgMgr.Instance.ChargeCheckReq(pack.GoodsID))
    {
        Money = pack.PriceText,
        Tag = pack.GreatValue == 0 ? "" : GoodsCard.DiscountTag(pack.GreatValue / 10f),
    }));
}
