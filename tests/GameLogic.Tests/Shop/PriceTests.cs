/*
 * Checks prices and offers: what is proposed when something is missing, what the shops list and
 * when they renew it, and whether discounts and trades are worth what they claim. Most tests enter
 * the game, change the hero on the practice server with OnServer, and compare what the client's
 * data managers or windows then hold. The tests of discounts and trades share GetJadeValue, which
 * turns a list of goods into one amount at the shop's prices.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Shop;

public class PriceTests : SessionTest
{
    /// <summary>
    /// The shop sells ten of the first item and none of the second.
    /// </summary>
    private const uint c_tenOnSale = 1008, c_notOnSale = 33002;

    /// <param name="offered">Preselected count in the purchase window; 0 when it doesn't open.</param>
    [Theory]
    [InlineData(nameof(Cost.Check), c_tenOnSale, 4, 4)]
    [InlineData(nameof(Cost.Check), c_notOnSale, 4, 0)]
    [InlineData(nameof(Cost.CheckOrOfferMissing), c_tenOnSale, 10, 10)]
    [InlineData(nameof(Cost.CheckOrOfferMissing), c_tenOnSale, 11, 0)]
    [InlineData(nameof(Cost.CheckOrOfferPurchase), c_tenOnSale, 4, 1)]
    public void Missing_items_are_offered_for_purchase(string check, uint itemId, int missing, int offered)
    {
        Enter();
        // The cost is counted from what the hero already owns, so he lacks exactly the given
        // number whatever he starts with.
        var cost = Cost.Item(itemId, ActorHelper.GetItemNum(itemId) + missing);
        var first = 0;
        // The count is taken from the event that asks for the purchase window. It stays 0 if no
        // such event comes.
        GameEvent.AddListener<int, int, int>(IShopUI_Event.ShowShopNewBuyGoddsUIById, (_, _, count) => first = count);
        // Each kind of check must answer false, even when it opens the purchase window, because
        // the cost isn't covered yet. Check and CheckOrOfferMissing preselect the missing number,
        // and for 11 the latter offers nothing, as only ten are on sale. CheckOrOfferPurchase
        // preselects 1 although 4 are missing.
        Assert.False(check switch
        {
            nameof(Cost.Check) => cost.Check(),
            nameof(Cost.CheckOrOfferMissing) => cost.CheckOrOfferMissing(),
            _ => cost.CheckOrOfferPurchase(),
        });
        Settle();
        Assert.Equal((offered, offered > 0), (first, Mgr.GetWindow<ShopBuyNewGoodsUI>() is not null));
    }

    [Fact]
    public void Shop_items_are_sold_out_once_their_limit_is_bought()
    {
        Enter();
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 9999));
        var shop = ShopDataMgr.Instance;
        // An item that the shop doesn't have counts as sold out too.
        Assert.Equal((false, true), (shop.ShopItemSoldOut(c_tenOnSale), shop.ShopItemSoldOut(c_notOnSale)));
        // Ten is the whole limit, so this one purchase exhausts it.
        ShopNetMsgMgr.Instance.QuickBuyReq(c_tenOnSale, 10);
        Settle();
        Assert.True(shop.ShopItemSoldOut(c_tenOnSale));
    }

    [Fact]
    public void The_market_leads_with_what_a_new_feature_needs()
    {
        const uint page = 24001;
        Enter();
        Assert.DoesNotContain(ShopDataMgr.Instance.QuickBuyOffers, static offer => offer.m_itemID == page);
        OnServer(static player => player.GrowTo(3));
        // The item must come first, not just be among the offers.
        Assert.Equal(page, ShopDataMgr.Instance.QuickBuyOffers[0].m_itemID);
    }

    [Fact]
    public void An_open_exchange_shop_updates_at_midnight()
    {
        Enter();
        // Enough of the currency that the purchase below can't fail for lack of it.
        OnServer(static player => player.Give(CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE, 9999));
        var shop = Mgr.ShowWindow<ExchangeShopUI>()!;
        shop.Init(ExchangeShopType.EXCHANGE_SHOP_SUPERMONTHCARD);
        Settle();
        var fresh = Stock();
        ShopNetMsgMgr.Instance.ExchangeShopBuyReq(33001, ExchangeShopType.EXCHANGE_SHOP_SUPERMONTHCARD, 1);
        Settle();
        // The purchase has to change the shown texts. Otherwise the comparison after midnight
        // would hold without any update.
        Assert.NotEqual(fresh, Stock());

        AdvanceTime(ServerClock.DaySeconds);
        // The window is neither closed nor opened again, so it has to renew itself.
        Until(() => Stock().SequenceEqual(fresh), "the new stock");

        string[] Stock()
        {
            // Takes the visible texts with colour markup, in the order of the nodes. A purchase
            // and the new stock both show in them.
            var shown = shop.gameObject.GetAllInChildren<ZorText>().Where(static text => text.SceneObject.ActiveInHierarchy);
            return [.. shown.Select(static text => text.Text).Where(static text => text.Contains("<color", StringComparison.Ordinal))];
        }
    }

    [Fact]
    public void A_box_becomes_free_at_its_time_without_a_push()
    {
        Enter();
        // The last free opening lies so far in the past that the wait is over. The data is handed
        // straight to the client, so the 0 has to come from its own reckoning with the time.
        ShopDataMgr.Instance.UpdateBuyBoxData(new() { BuyBoxDataList = [new() { BoxType = (byte)BuyBoxType.BOX_TYPE_MENKE, LastFreeTime = 1 }] });
        Assert.Equal(0, ShopDataMgr.Instance.SecondsToFreeBox(BuyBoxType.BOX_TYPE_MENKE));
    }

    [Fact]
    public void The_currency_offer_opens_above_the_revival_window()
    {
        Enter();
        // The revival window is requested first and may still be loading when the failed check
        // brings up the offer. After both have opened, the offer must be on top all the same.
        Mgr.ShowWindowAsync<ReliveUI>();
        Assert.False(Cost.Money(CurrencyType.CURRENCY_DIAMOND, int.MaxValue).Check());
        Settle();
        Assert.True(Mgr.GetWindow<QuickBuyUI>()!.SortingOrder > Mgr.GetWindow<ReliveUI>()!.SortingOrder);
    }

    [Fact]
    public void An_exchange_shop_lists_only_offers_in_its_currency()
    {
        CSExchangeShopItemData[] offers =
            [Offer(3, CurrencyType.CURRENCY_SUIJIAOYIN), Offer(2, CurrencyType.CURRENCY_GOLD), Offer(1, CurrencyType.CURRENCY_SUIJIAOYIN)];
        // Offer 2 is dropped because it costs gold. The others come back sorted by number, 1
        // before 3, although they were given the other way round.
        Assert.Equal([1u, 3u], ExchangeShopType.EXCHANGE_SHOP_FENJIE.SelectOffers(offers).Select(static offer => offer.ExchangeShopItemNO));

        static CSExchangeShopItemData Offer(uint number, CurrencyType currency) => new() { ExchangeShopItemNO = number, CurrencyType = (byte)currency };
    }

    [Theory]
    [InlineData(false, "8.5")]
    [InlineData(true, "15")]
    public void Discounts_are_written_in_the_style_of_the_texts_language(bool isTranslated, string number)
    {
        var languages = LocalizationManager.Instance;
        (languages.NeedTranslate, languages.CurrentLanguageSign) = (isTranslated, isTranslated ? "en" : "");
        // The type is deliberately at odds with the other two settings: it is English when the
        // texts are not translated. The style must follow the texts.
        languages.CurrentLanguageType = isTranslated ? default : LocalizationManager.ResLanguageType.RES_LANGUAGE_TYPE_EN;
        // A discount of 8.5 means 8.5 tenths of the price. That is 85 percent to pay, or 15
        // percent off.
        Assert.Contains(number, BargainTag.Discount(8.5f).Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Discounted_offers_cost_no_more_than_their_badge_says()
    {
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(35);
            player.Role.Get<Progress>().LostChapter = 1;
        });
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE);
        var (data, sale) = (WelfareDataMgr.Instance, WelfareDataMgr.Instance.SpecialSale!);
        List<CSTargetGiftEntry> onTarget = [];
        foreach (var deed in (Deed[])[Deed.LoseLevel, Deed.BeatPlayer, Deed.BeatPlayer])
        {
            // Each deed gets a day of its own.
            AdvanceTime(ServerClock.DaySeconds);
            OnServer(player => player.CountDeed(deed));
            Settle();
            // Collects the gifts that have no GoodID, and leaves out newbie fashion. A type that
            // is already in the list isn't added again on a later day.
            onTarget.AddRange(Enum.GetValues<TargetGiftType>().Select(data.GetTargetGiftEntry).OfType<CSTargetGiftEntry>()
                .Where(gift => gift.GoodID == 0 && gift.Type != (uint)TargetGiftType.TARGET_GIFT_TYPE_NEWBIE_FASHION
                    && onTarget.TrueForAll(known => known.Type != gift.Type)));
        }

        (double Price, double Share, CSBootyAwardList Goods)[] offers =
        [
            (sale.CurrencyNum, sale.Discount / 10, sale.BootyAwardList),
            .. onTarget.Select(static gift => (gift.CurrencyCount, 100d / (100 + gift.DiscountRate), gift.BootyList)),
        ];
        // One sale and three gifts are expected, so that the check below can't pass on a shorter
        // list. The sale states its share in tenths, so 8 gives 0.8. A gift states a surplus, so a
        // rate of 25 gives 100 / 125 = 0.8.
        Assert.Equal(4, offers.Length);
        // Goods worth 200 with a share of 0.8 may cost at most 160. A price below 1 fails as well.
        Assert.All(offers, static offer => Assert.InRange(offer.Price, 1, offer.Share * GetJadeValue(offer.Goods)));

        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_LEVEL_LIMIT_GIFT);
        // Assert.All accepts an empty list, so this makes sure that there are packs to check.
        Assert.NotEmpty(data.LevelLimitGiftCfgs);
        Assert.All(data.LevelLimitGiftCfgs, static pack => Assert.InRange(pack.CurrencyCnt, 0, pack.Discount / 10 * GetJadeValue(pack.BootyAwardList)));
    }

    [Fact]
    public void Trades_for_more_tokens_have_more_valuable_rewards()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI);
        // Sorted by how many kinds of tokens a trade needs, the worths have to rise by themselves.
        var worths = HolidayActDataMgr.Instance.Trades.All.OrderBy(static trade => trade.Needs.Length)
            .Select(static trade => GetJadeValue(trade.Rewards)).ToArray();
        // The order alone would accept equal worths, so they must also differ.
        Assert.Equal(4, worths.Distinct().Count());
        Assert.Equal(worths.Order(), worths);
    }

    /// <summary>Value in jade at the shop's prices.</summary>
    private static double GetJadeValue(CSBootyAwardList goods)
    {
        // The best offer for gold sets the rate. If 1000 gold cost 10 jade, the rate is 100, and
        // 50 gold count as 0.5 jade.
        var goldForJade = Tables<ShopGoldConfig>.Rows.Max(static row => (double)row.ItemCount / row.CurrencyNum);
        // The switch binds tighter than the product, so it gives the price of one piece, which is
        // then multiplied by the count. Other goods take their cheapest row in the shop, divided
        // by the pieces it holds, with 0 pieces taken as 1. Goods without a row make Min throw,
        // which fails the test.
        return goods.AwardItem.Sum(item => item.AwardItemCnt * (BootyItemType)item.AwardItemType switch
        {
            BootyItemType.BOOTY_ITEM_TYPE_DIAMOND => 1,
            BootyItemType.BOOTY_ITEM_TYPE_GOLD => 1 / goldForJade,
            _ => Tables<ShopConfig>.Rows.Where(row => row.ItemID == item.AwardItemID).Min(row =>
                (double)row.CurrencyNum / Math.Max(1, row.ItemNum) / (row.CurrencyType == (int)CurrencyType.CURRENCY_GOLD ? goldForJade : 1)),
        });
    }
}
