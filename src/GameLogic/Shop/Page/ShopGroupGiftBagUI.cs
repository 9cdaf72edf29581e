/*
 * Shows a row for each gift bag on sale, redrawn by the base class when charge data changes.
 */
namespace Q9Game;

/// <summary>The gift bags that are on sale.</summary>
public sealed class ShopGroupGiftBagUI : ShopGroupItemBase
{
    private readonly List<ShopGiftBag> m_bags = [];

    protected override int[] Events => [IShopLogicEvent_Event.OnChargeDataChange];

    protected override bool HasGoods => Data.GetCurGiftBagDatas().Count > 0;

    protected override void ShowGoods()
    {
        var bags = Data.GetCurGiftBagDatas();
        // Must come before Zip, which would silently drop bags that have no row.
        AdjustIconNum(m_bags, bags.Count, transform);
        foreach (var (row, bag) in m_bags.Zip(bags))
            row.UpdateUI(bag);
    }
}
