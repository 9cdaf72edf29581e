/*
 * Fills shop cards from three sources: diamond goods from ShopDataMgr, gold offers from
 * ShopConfigMgr and a rewarded video from AdDataMgr. The grid methods pass a count and a callback
 * that fills one card by its index, and ShowPicture gives the card its click action. A click on
 * diamonds goes to ChargeCheckReq, whereas gold passes through a confirm window that checks the
 * balance before BuyGoldReq.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Fills the cards that sell diamonds and gold, in the shop and in the quick-buy windows.</summary>
public static class TopUpCards
{
    /// <summary>The gold on sale, which depends on the highest unlocked chapter.</summary>
    public static List<ShopGoldConfig> GoldOffers => ShopConfigMgr.Instance.GetShopConfigsByTypeAndLv(
        ShopItemType.SHOP_ITEM_TYPE_GOLD, ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL));

    public static void ShowDiamonds(this GoodsGrid<GoodsCard> grid)
    {
        var shop = ShopDataMgr.Instance;
        var list = shop.GetCurDiamondGoodsDatas();
        // An index into this very list, which is why the callback compares it with i and reads
        // goods from the same list.
        var best = shop.GetRecommendIndex(list);
        grid.SetItems(list.Count, (card, i) =>
        {
            var goods = list[i];
            card.ShowPicture($"{goods.DiamondNum} {G.R(TextDefine.ID_LABEL_SHOP_DIAMOND_TITLE)}", goods.IconName, () =>
            {
                // Asked at each click rather than when the card is filled, so the answer is
                // current.
                if (shop.CheckCanClick())
                    ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID);
            });
            // The extra is announced only before the first purchase and only if it is above 0. An
            // extra of 60 gives a badge that ends in "+60"; otherwise the badge is set to empty
            // text.
            var hasExtra = shop.IsFirstBuy(goods.GoodsID) && goods.FirstTimeExtraDiamond > 0;
            card.Note = goods.Name;
            card.Badge = hasExtra ? $"{goods.FirstTimeDesc} +{goods.FirstTimeExtraDiamond}" : "";
            card.Price.ShowPrice(goods.PriceText);
            card.SetMarks(isSoldOut: false, i == best ? G.R(TextDefine.ID_LABEL_SHOP_RECOMMEND) : "");
        });
    }

    /// <param name="hasVideo">Whether a video that gives gold stands before the offers.</param>
    public static void ShowGold(this GoodsGrid<GoodsCard> grid, bool hasVideo)
    {
        var offers = GoldOffers;
        // The video shifts the offers by one. With a video and 4 offers there are 5 cards: index 0
        // is the video and index 1 shows offers[0]. Without it, index 0 shows offers[0].
        var videos = hasVideo ? 1 : 0;
        grid.SetItems(videos + offers.Count, (card, i) =>
        {
            if (i >= videos)
                card.ShowGold(offers[i - videos]);
            else
                card.ShowVideo(AdType.AD_TYPE_GOLD, CurrencyType.CURRENCY_GOLD, amountAt: 0, "shop_gold_pair");
        });
    }

    /// <param name="amountAt">Index of the video's parameter that holds the amount.</param>
    public static void ShowVideo(this GoodsCard card, AdType type, CurrencyType currency, int amountAt, string picture)
    {
        var ads = AdDataMgr.Instance;
        var left = Math.Max(0, ads.GetADRemainCnt(type));
        // Without a table entry the amount is 0. An existing entry must have more than amountAt
        // parameters, as the index is not checked.
        var amount = FormatAmount(ads.GetAdConfigDataEntry(type)?.BootyParam[amountAt] ?? 0, currency);
        card.ShowPicture(amount, picture, () => ads.ShowAd(type, AdDataMgr.MakeExtraParam(type), isShowTime: false));
        card.Note = G.R(TextDefine.ID_LABEL_SHOP_LEFT_CNT, left);
        card.Price.ShowFree(forVideo: true);
        card.SoldOutTip = null; // ShowAd says so itself
        card.SetMarks(left == 0);
    }

    /// <summary>"2000 Gold", but "Stamina x30".</summary>
    public static string FormatAmount(int count, CurrencyType currency)
    {
        var name = UICommonCfg.GetCurrencyName(currency);
        return currency == CurrencyType.CURRENCY_STMA ? $"{name} x{count}" : $"{count} {name}";
    }

    private static void ShowGold(this GoodsCard card, ShopGoldConfig offer)
    {
        card.ShowPicture(FormatAmount(offer.ItemCount, CurrencyType.CURRENCY_GOLD), offer.Icon, () => AskToBuy(offer));
        card.Note = offer.Name;
        card.Price.ShowPrice(Cost.Money(offer.CurrencyType, offer.CurrencyNum));
    }

    private static void AskToBuy(ShopGoldConfig offer) => GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
    {
        m_titleId = TextDefine.ID_TITLE_SHOP_BUY_CONFIRM,
        m_cost = offer.CurrencyNum,
        m_currencyType = (CurrencyType)offer.CurrencyType,
        CloseWhenClickConfirm = false,
        CreateExtraAction = (window, place) => window.CreateWidgetByType<ConfirmUIGoldItem>(place).UpdateUI(offer),
        m_confirmCallback = () =>
        {
            // Checked on confirmation, as the balance may have changed since the window opened. If
            // the check fails, nothing is sent and the window stays, because CloseWhenClickConfirm
            // is false; hence the explicit close below.
            if (!Cost.Money(offer.CurrencyType, offer.CurrencyNum).Check())
                return;

            ShopNetMsgMgr.Instance.BuyGoldReq(offer.GoldID);
            GameEvent.Get<IShopUI>().CloseNotEnoughConfirmUI();
        },
    });
}
