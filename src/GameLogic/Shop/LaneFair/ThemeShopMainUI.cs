/*
 * Shows the season's goods as cards priced in points. OnCreate draws them once, and
 * UpdateThemeShopData redraws them from ThemeShopDataMgr, which holds the score and the purchases.
 * A tap on a card runs the callback that ShowGoods made for it and opens ShopBuyNewGoodsUI for the
 * count; the chosen count then goes out through ThemeShopNetMgr.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Exchanges the season's points for its goods.</summary>
public sealed class ThemeShopMainUI : UIWindow
{
    /// <summary>Ids of the shop's parameters: an amount of spent notes, and the points that it earns.</summary>
    private const uint c_paidParam = 2, c_pointsParam = 3;
    [Child] private GoodsGrid<GoodsCard> m_goods;
    [Child] private TimeLeftLabel m_timeLeft;
    private ZorText m_textScore, m_textTips;
    private Button m_btnTips, m_btnTopUp;

    private static ThemeShopDataMgr Data => ThemeShopDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnTips.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_THEME_SHOP_RULE_TIPS));
        m_btnTopUp.Clicked.Add(static () => GameEvent.Get<IShopUI>().ShowQuickBuyUI());
    }

    protected override void RegisterEvent() => AddUIEvent(IThemeShopUI_Event.UpdateThemeShopData, RefershUI);

    protected override void OnCreate()
    {
        m_timeLeft.CountToEnd(ActivityType.ACTIVITY_TYPE_THEME_EXCHANGE_MALL);
        RefershUI();
    }

    private static void ShowGoods(GoodsCard card, CSThemeExchangeMallEntry goods)
    {
        var item = BootyHelper.GetBaseShowData(goods.BootyList);
        var bought = Data.GetExchanged(goods);
        var price = Cost.Money(CurrencyType.CURRENCY_THEME_MALL_SCORE, goods.Price);
        // Has to come before the lines below, as it resets the note, the marks and SoldOutTip. The
        // callback keeps the bought count of this drawing, and the next redraw replaces it.
        card.ShowItem(item, () =>
        {
            // The smaller of what the limit leaves and what the points can pay for: with a limit
            // of 5, 2 bought and points for 10, it is 5 - 2 = 3.
            var most = Math.Min((int)(goods.LimitBuyCnt - bought), price.Affordable);
            if (!price.IsMet)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_THEME_SHOP_NOT_ENOUGH_SCORE);
            else
                ShopBuyNewGoodsUI.Open((uint)item.ItemId, item.Num, most, price, count => ThemeShopNetMgr.Instance.ThemeExchangeReq(goods.ExchangeID, count));
        });

        // A sold-out card opens the dialog, too. The server then refuses the exchange, and says why.
        card.SoldOutTip = null;
        card.Note = G.R(TextDefine.ID_LABEL_THEME_SHOP_LIMIT_BUY, bought, goods.LimitBuyCnt);
        card.Price.ShowPrice(G.R(TextDefine.ID_LABEL_THEME_SHOP_NEED_SCORE, goods.Price));
        card.SetMarks(bought >= goods.LimitBuyCnt);
    }

    private void RefershUI()
    {
        m_textScore.Text = G.R(TextDefine.ID_LABEL_THEME_SHOP_ALL_SCORE, Data.Score);
        // Read again at each redraw; a parameter that the server hasn't sent counts as 0.
        var (paid, points) = (Data.GetThemeExchangeParamCfgById(c_paidParam), Data.GetThemeExchangeParamCfgById(c_pointsParam));
        m_textTips.Text = G.R(TextDefine.ID_LABEL_THEME_SHOP_TIPS, paid, points);
        // The property builds a new list at each call, so one copy serves both the count and the
        // indexes.
        var goods = Data.ThemeExchangeMallCfgLst;
        m_goods.SetItems(goods.Count, (card, i) => ShowGoods(card, goods[i]));
    }
}
