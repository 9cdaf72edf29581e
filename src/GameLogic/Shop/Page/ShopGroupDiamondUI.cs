/*
 * Fills a grid with the diamond goods, and adds changes of the charge data to the events on which
 * the base class redraws.
 */
using net;

namespace Q9Game;

/// <summary>Sells diamonds for money.</summary>
public sealed class ShopGroupDiamondUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    protected override int[] Events => [IShopLogicEvent_Event.OnChargeDataChange];

    protected override bool HasGoods => Data.GetGoodsOfType(ChargeGoods.Diamonds).Any();

    protected override void ShowGoods() => m_goods.ShowDiamonds();
}
