using net;

namespace Q9Game;

/// <summary>Asks for confirmation before goods of the black market are bought.</summary>
public sealed class ShopBuyGoodsUI : BuyDialog
{
    private CSOneShopItemData m_goods = new();
    private uint m_shopIndex;

    protected override Cost Total => PriceOf(m_goods);

    /// <summary>The reduced price. The discount is what is left to pay, in tenths of the full price; 0 is no discount.</summary>
    public static Cost PriceOf(CSOneShopItemData goods) =>
        Cost.Money(goods.CurrencyType, goods.Discount == 0 ? goods.CurrencyNum : goods.CurrencyNum * goods.Discount / 10);

    public void InitUI(CSOneShopItemData goods, uint shopIndex)
    {
        m_goods = goods;
        m_shopIndex = shopIndex;
        ShowGoods(goods.ItemID, goods.ItemCount);
        ShowTotal();
    }

    protected override bool CanBuy() =>
        Total.Check() && DataCenterSys.Instance.m_curPlayerData?.FashionData.IsMaxStarByItemId(m_goods.ItemID, showTip: true) != true;

    protected override void Buy() => ShopNetMsgMgr.Instance.BuyShopItemReq((int)m_goods.ShopID, m_shopIndex);
}
