/*
 * Holds the rules by which exchange shops differ, as extension methods on the shop type and on the
 * server's offers. ExchangeShelf asks for the currency, lets SelectOffers filter and sort what the
 * server sent, and calls StartPurchase on a tap. StartPurchase checks the money, lets a dialog
 * confirm or choose a count, and only then sends the request. The class keeps no state, so stock
 * and price always come from the offer passed in.
 */
using net;
using ResDef;
using static ResDef.CurrencyType;
using static ResDef.ExchangeShopType;

namespace Q9Game;

/// <summary>Currency, title, sorting and purchases of the exchange shops.</summary>
public static class ExchangeShops
{
    /// <summary>The currency of the shop; default for shops that <see cref="ExchangeShelf"/> doesn't show.</summary>
    public static CurrencyType Currency(this ExchangeShopType shop) => shop switch
    {
        EXCHANGE_SHOP_MENPAI => CURRENCY_MENPAI_GONGXIAN,
        EXCHANGE_SHOP_CARD => CURRENCY_CARDCHIP,
        EXCHANGE_SHOP_FENJIE => CURRENCY_SUIJIAOYIN,
        EXCHANGE_SHOP_XIAKE_ROAD => CURRENCY_XIAKE_VALUE,
        EXCHANGE_SHOP_XIANJUN_ACT => CURRENCY_XIANJUN_BAOJIN,
        EXCHANGE_SHOP_JIANGHU_ACT => CURRENCY_TREASURE_SCORE,
        EXCHANGE_SHOP_WORLDBOSS => CURRENCY_REPUTATION,
        EXCHANGE_SHOP_SUPERMONTHCARD => CURRENCY_SUPERMONTHCARD_SCORE,
        EXCHANGE_SHOP_WUGUAN => CURRENCY_WUGUAN_SCORE,
        EXCHANGE_SHOP_MYSTICAL_GROTTO => CURRENCY_MYSTICAL_GROTTO_CRYSTAL,
        EXCHANGE_SHOP_ROYAL_BATTLE => CURRENCY_ROYAL_SCORE,
        EXCHANGE_SHOP_JIANGHU_REWARD => CURRENCY_JIANGHU_SCORE,
        _ => default,
    };

    /// <summary>
    /// Shops without a fixed title use the name from their config row; the general exchange label
    /// covers a missing row or a null name.
    /// </summary>
    public static string Title(this ExchangeShopType shop) => shop switch
    {
        EXCHANGE_SHOP_MENPAI => G.R(TextDefine.ID_LABEL_DUIHUAN_TITLE01),
        EXCHANGE_SHOP_WORLDBOSS => G.R(TextDefine.ID_LABEL_WORLD_BOSS_GONGXIAN),
        EXCHANGE_SHOP_SUPERMONTHCARD => G.R(TextDefine.ID_LABEL_DUIHUAN_TITLE03),
        EXCHANGE_SHOP_WUGUAN => G.R(TextDefine.ID_BTN_LINEUP_SHOP),
        EXCHANGE_SHOP_MYSTICAL_GROTTO => G.R(TextDefine.ID_TITLE_GROTTO_SHOP),
        EXCHANGE_SHOP_ROYAL_BATTLE => G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_SHOP),
        EXCHANGE_SHOP_JIANGHU_REWARD => G.R(TextDefine.ID_LABEL_JIANGHU_BOUNTY_SHOP),
        _ => ShopConfigMgr.Instance.GetExchangeShopConfig(shop)?.ShopName ?? G.R(TextDefine.ID_LABEL_COMM_EXCHANGE),
    };

    /// <summary>Keeps the offers in the shop's own currency, and sorts them.</summary>
    public static IEnumerable<CSExchangeShopItemData> SelectOffers(this ExchangeShopType shop, IEnumerable<CSExchangeShopItemData> offers)
    {
        var own = offers.Where(offer => offer.Price().Currency == shop.Currency());
        // False sorts before true, so the pair puts goods in stock first and then goes by number:
        // number 1 with none left comes after number 2 with three left. Other shops keep the
        // incoming order.
        return shop switch
        {
            EXCHANGE_SHOP_FENJIE => own.OrderBy(static offer => offer.ExchangeShopItemNO),
            EXCHANGE_SHOP_MIJING => own.OrderBy(static offer => (offer.GetCountLeft() == 0, offer.ExchangeShopItemNO)),
            _ => own,
        };
    }

    public static Cost Price(this CSExchangeShopItemData offer) => Cost.Money(offer.CurrencyType, offer.CurrencyCount);

    /// <summary>
    /// Widening to long lets the difference go negative before it is clamped: limit 3 with 5 bought
    /// gives -2, thus 0. A limit of 0 also gives 0, which callers treat as sold out.
    /// </summary>
    public static int GetCountLeft(this CSExchangeShopItemData offer) => (int)Math.Clamp((long)offer.BuyLimitCnt - offer.BuyCnt, 0, int.MaxValue);

    /// <summary>Whether a tap on sold-out goods in the shop's own window also tells what the player lacks to pay for them.</summary>
    public static bool ChecksPriceOfSoldOut(this ExchangeShopType shop) => shop is EXCHANGE_SHOP_WUGUAN or EXCHANGE_SHOP_ROYAL_BATTLE;

    /// <summary>Asks for a count, up to what the player can pay, and buys. Cards are bought one at a time.</summary>
    public static void StartPurchase(this ExchangeShopType shop, CSExchangeShopItemData offer)
    {
        var price = offer.Price();
        var left = offer.GetCountLeft();
        // This must precede the stock test below, or a tap on sold-out goods could not tell what
        // the player lacks.
        if (!price.Check())
            return;

        // The count is capped by both stock and money: with 5 left and money for 3, the dialog
        // gets 3. With none left it doesn't open.
        if (shop == EXCHANGE_SHOP_CARD)
            ConfirmCardPurchase(price, () => Buy(1));
        else if (left > 0)
            ShopBuyNewGoodsUI.Open(offer.ItemID, (int)offer.ItemCnt, Math.Min(left, price.Affordable), price, Buy);

        // The server gets the offer's number within the shop, not the item's id.
        void Buy(int count) => ShopNetMsgMgr.Instance.ExchangeShopBuyReq(offer.ExchangeShopItemNO, shop, count);
    }

    private static void ConfirmCardPurchase(Cost price, Action buy)
    {
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_QYL_CARD_TIP),
            m_content = G.R(TextDefine.ID_LABEL_QYL_CARD_EXCHANGE_TIP, price.Need, UICommonCfg.GetCurrencyName(price.Currency)),
            m_showOnceTag = "QunYingChange",
            m_showOnceText = G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE),
            m_defaultIsOn = false,
        };
        // The purchase is attached before the dialog is shown and runs only as its click action,
        // so showing the question sends nothing.
        question.SetClickAction(1, buy);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
