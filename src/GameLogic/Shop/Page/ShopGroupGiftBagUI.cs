using Engine;

namespace Q9Game;

/// <summary>The gift bags that are on sale.</summary>
public sealed class ShopGroupGiftBagUI : ShopGroupItemBase
{
    private readonly List<GiftPackRow> m_bags = [];

    protected override int[] Events => [IShopLogicEvent_Event.OnChargeDataChange];

    protected override bool HasGoods => Data.GetCurGiftBagDatas().Count > 0;

    protected override void ShowGoods()
    {
        var bags = Data.GetCurGiftBagDatas();
        AdjustIconNum(m_bags, bags.Count, transform);
        foreach (var (row, bag) in m_bags.Zip(bags))
        {
            row.ShowPack(new(bag.Name, bag.BootyList, 0, null, default, () => ShopNetMsgMgr.Instance.ChargeCheckReq(bag.GoodsID))
            {
                Money = bag.PriceText,
                Note = bag.Desc,
                Tag = bag.GreatValue == 0 ? "" : $"+{bag.GreatValue}%",
            });
        }
    }
}
