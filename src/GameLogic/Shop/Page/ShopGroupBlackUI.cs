using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The goods of the black market, and the button that replaces them.</summary>
public sealed class ShopGroupBlackUI : ShopGroupItemBase
{
    private const ShopTypeEnum c_shop = ShopTypeEnum.SHOP_TYPE_MYSTICAL;
    [Child] private GoodsGrid<ShopMarketUIItem> m_goods;
    [Child] private PriceTag m_refreshPrice;
    private Button m_btnRefresh;

    /// <summary>
    /// In the shop window special goods have a golden background, a tap on an icon shows details, and only the server refuses further refreshes.
    /// On the shop page a tap on an icon buys, and the refresh button is grey when none are left.
    /// </summary>
    public bool IsInWindow { get; set; }

    protected override int[] Events => [IShopLogicEvent_Event.OnShopMysticalItemChange, IShopLogicEvent_Event.OnRefreshDataChange];

    protected override bool HasGoods => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SHOP_MYSTERIOUS) && Data.GetMysticalItems().Count > 0;

    /// <summary>Null when no refreshes are left today.</summary>
    private static Cost? RefreshPrice =>
        Data.GetRefreshItemNum(c_shop) is { NextMoneyType: not 0 } next ? Cost.Money(next.NextMoneyType, next.NextMoney) : null;

    protected override void BindMemberProperty() => m_btnRefresh.AddSingleClick(OnClickReflashBtn);

    protected override void ShowGoods()
    {
        var lots = Data.GetMysticalItems();
        m_goods.SetItems(lots.Count, (card, i) => card.UpdateUI(lots[i], (uint)i, IsInWindow));
        UISpriteHelper.Instance.SetGray(m_btnRefresh.SceneObject, !IsInWindow && RefreshPrice is null);
        if (RefreshPrice is { } price)
            m_refreshPrice.ShowPrice(price);
        else
            m_refreshPrice.ShowPrice("");
    }

    private void OnClickReflashBtn()
    {
        if (!IsInWindow && RefreshPrice is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SHOP_NO_OTHER_WARES_TODAY);
        else if (Data.GetMysticalItems().Exists(static lot => lot is { IsRare: 1, IsBuy: 0 }))
            ConfirmRefresh();
        else
            RequestRefresh();
    }

    private static void ConfirmRefresh() =>
        Question.Ask(TextDefine.ID_LABEL_ZHENBAOGE_REFLASH_TIP_TITLE, TextDefine.ID_LABEL_ZHENBAOGE_REFLASH_TIP_CONTENT, RequestRefresh);

    private static void RequestRefresh() => ShopNetMsgMgr.Instance.ReflashShopItemReq(c_shop);
}

/// <summary>Goods of the black market.</summary>
public sealed class ShopMarketUIItem : GoodsCard
{
    [Child("m_textNote")] private TimeLeftLabel m_timeLeft;

    public void UpdateUI(CSOneShopItemData lot, uint index, bool isInWindow)
    {
        IconDescribes = isInWindow;
        UICommonCfg.SetSprite(gameObject.Get<Image>(), isInWindow && lot.IsSpecial == 1 ? "panel_row_on" : "panel_row");
        ShowItem(BuyDialog.Describe(lot.ItemID, lot.ItemCount), () => GameEvent.Get<IShopUI>().ShowShopBuyGoodsUI(lot, index));
        Price.ShowPrice(ShopBuyGoodsUI.PriceOf(lot));
        SetMarks(lot.IsBuy == 1, lot.Discount == 0 ? "" : BargainTag.Discount(lot.Discount).Text);
        var rare = lot.IsRare == 1 ? G.R(TextDefine.ID_LABEL_SHOP_RARE) : "";
        if (lot.RefreshTime == 0 || lot.DurationTime == 0 || lot.IsBuy == 1)
            m_timeLeft.Stop(rare);
        else
            m_timeLeft.CountTo(lot.RefreshTime + lot.DurationTime, left => left == 0 ? rare : $"{rare} {TimeUtil.GetFormatTimeAuto(left, ":")}");
    }
}
