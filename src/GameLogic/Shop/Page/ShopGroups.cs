/*
 * Holds the base class of the shop's groups and three groups built on it. A watched event leads to
 * Refresh, which asks HasGoods whether to show the group and then lets ShowGoods fill it. A
 * subclass supplies only its events, its condition and its drawing. Registering the events draws
 * nothing, so the owner calls Refresh once at the start.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>A part of the shop. It follows its data by itself, and is there only while it has something to sell.</summary>
public abstract class ShopGroupItemBase : UIWindowWidget
{
    protected static ShopDataMgr Data => ShopDataMgr.Instance;

    /// <summary>
    /// Events that matter to this group alone; RegisterEvent adds them to the two that all groups
    /// share.
    /// </summary>
    protected abstract int[] Events { get; }

    protected abstract bool HasGoods { get; }

    protected abstract void ShowGoods();

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, [IShopLogicEvent_Event.OnShopDataChange, IFuncOpenLogic_Event.OnFuncOpenDataChange, .. Events]);

    /// <summary>
    /// Visibility is settled first, so ShowGoods is skipped for a group without goods and needn't
    /// handle an empty list.
    /// </summary>
    public void Refresh()
    {
        Show(HasGoods);
        if (Visible) ShowGoods();
    }
}

/// <summary>Diamonds for money.</summary>
public sealed class ShopGroupDiamondUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    protected override int[] Events => [IShopLogicEvent_Event.OnChargeDataChange];

    protected override bool HasGoods => Data.GetGoodsOfType(ChargeGoods.Diamonds).Any();

    protected override void ShowGoods() => m_goods.ShowDiamonds();
}

/// <summary>Gold for diamonds.</summary>
public sealed class ShopGroupGoldUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    /// <summary>
    /// Both the video and the idle income can change what ShowGoods displays, so each has its event
    /// here.
    /// </summary>
    protected override int[] Events => [IADLogic_Event.OnADDataChange, ICommUI_Event.UpdataGuaJiData];

    protected override bool HasGoods => TopUpCards.GoldOffers.Count > 0;

    protected override void ShowGoods() => m_goods.ShowGold(allowsVideo: GuaJiDataMgr.Instance.GetGuaJiBtnIsOpen());
}

/// <summary>All quick offers.</summary>
public sealed class ShopGroupMarketUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDirectedBuyItemChange];

    /// <summary>
    /// Needs the function to be open as well as offers. The base class watches function changes, so
    /// the group appears by itself when it opens.
    /// </summary>
    protected override bool HasGoods => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SHOP_HOT) && Data.QuickBuyOffers.Count > 0;

    protected override void ShowGoods() => m_goods.SetItems(Data.QuickBuyOffers.Count, static (card, i) =>
    {
        var offer = Data.QuickBuyOffers[i];
        card.ShowItem(
            BuyDialog.Describe(offer.m_itemID, 1),
            () => GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)offer.m_itemID, (int)offer.m_limitCnt, 1));
        // Only a limit above 0 is worth a count of what is left.
        if (offer.m_limitCnt > 0) card.Note = G.R(TextDefine.ID_LABEL_SHOP_LEFT_CNT, offer.GetCanBuyCnt(int.MaxValue));
        card.Price.ShowPrice(Cost.Money(offer.m_currencyType, offer.m_currencyNum));
        card.Mark(offer.IsSoldOut);
    });
}
