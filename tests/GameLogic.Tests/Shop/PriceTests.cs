using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Shop;

public class PriceTests : SessionTest
{
    private const uint c_tenOnSale = 24003, c_notOnSale = 33002;

    /// <param name="offered">Where the count of the offer starts; 0 for no offer.</param>
    [Theory]
    [InlineData(nameof(Cost.Check), c_tenOnSale, 4, 4)]
    [InlineData(nameof(Cost.Check), c_notOnSale, 4, 0)]
    [InlineData(nameof(Cost.CheckOrOfferMissing), c_tenOnSale, 10, 10)]
    [InlineData(nameof(Cost.CheckOrOfferMissing), c_tenOnSale, 11, 0)]
    [InlineData(nameof(Cost.CheckOrOfferPurchase), c_tenOnSale, 4, 1)]
    public void What_is_missing_is_offered(string check, uint itemId, int missing, int offered)
    {
        Enter();
        var cost = Cost.Item(itemId, ActorHelper.GetItemNum(itemId) + missing);
        var first = 0;
        GameEvent.AddListener<int, int, int>(IShopUI_Event.ShowShopNewBuyGoddsUIById, (_, _, count) => first = count);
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
    public void A_button_is_grey_until_its_price_can_be_paid_and_tells_what_is_missing()
    {
        Enter();
        var jade = Cost.Money(CurrencyType.CURRENCY_DIAMOND, 0);
        var lot = new CSOneShopItemData { ItemID = c_tenOnSale, ItemCount = 1, CurrencyType = (int)jade.Currency, CurrencyNum = (int)jade.Have + 5 };
        GameEvent.Get<IShopUI>().ShowShopBuyGoodsUI(lot, 0);
        Settle();
        var button = Mgr.GetWindow<ShopBuyGoodsUI>()!.transform.FindDeep("m_btnBuy")!.Get<Button>()!;
        Assert.True(button.Get<UIImageEffect>()!.IsGray);
        button.Clicked.Raise();
        Settle();
        Assert.NotNull(Mgr.GetWindow<QuickBuyUI>());
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 5));
        Assert.False(button.Get<UIImageEffect>()!.IsGray);
    }

    [Fact]
    public void Goods_of_the_market_are_sold_out_when_their_limit_is_bought()
    {
        Enter();
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 9999));
        var shop = ShopDataMgr.Instance;
        Assert.Equal((false, true), (shop.ShopItemSoldOut(c_tenOnSale), shop.ShopItemSoldOut(c_notOnSale)));
        ShopNetMsgMgr.Instance.QuickBuyReq(c_tenOnSale, 10);
        Settle();
        Assert.True(shop.ShopItemSoldOut(c_tenOnSale));
    }

    [Fact]
    public void An_exchange_shop_that_stays_open_has_the_new_days_goods()
    {
        Enter();
        OnServer(static player => player.Give(CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE, 9999));
        var shop = Mgr.ShowWindow<ExchangeShopUI>()!;
        shop.Init(ExchangeShopType.EXCHANGE_SHOP_SUPERMONTHCARD);
        Settle();
        var fresh = Stock();
        ShopNetMsgMgr.Instance.ExchangeShopBuyReq(33001, ExchangeShopType.EXCHANGE_SHOP_SUPERMONTHCARD, 1);
        Settle();
        Assert.NotEqual(fresh, Stock());

        Pass(ServerClock.DaySeconds);
        Until(() => Stock().SequenceEqual(fresh), "the new stock");

        string[] Stock()
        {
            var shown = shop.gameObject.GetAllInChildren<ZorText>().Where(static text => text.SceneObject.ActiveInHierarchy);
            return [.. shown.Select(static text => text.Text).Where(static text => text.Contains("<color", StringComparison.Ordinal))];
        }
    }

    [Fact]
    public void A_box_is_free_from_its_time_on_though_the_server_has_yet_to_say_so()
    {
        Enter();
        var known = new CSBuyBoxData { BuyBoxDataCount = 1 };
        known.BuyBoxDataList[0] = new() { BoxType = (byte)BuyBoxType.BOX_TYPE_MENKE, LastFreeTime = 1 };
        ShopDataMgr.Instance.UpdateBuyBoxData(known);
        Assert.Equal(0, ShopDataMgr.Instance.SecondsToFreeBox(BuyBoxType.BOX_TYPE_MENKE));
    }

    [Fact]
    public void A_fallen_hero_is_offered_jade_over_the_question_whether_to_rise()
    {
        Enter();
        Mgr.ShowWindowAsync<ReliveUI>();
        Assert.False(Cost.Money(CurrencyType.CURRENCY_DIAMOND, int.MaxValue).Check());
        Settle();
        Assert.True(Mgr.GetWindow<QuickBuyUI>()!.SortingOrder > Mgr.GetWindow<ReliveUI>()!.SortingOrder);
    }

    [Fact]
    public void A_shelf_leaves_out_what_costs_another_currency()
    {
        CSExchangeShopItemData[] offers =
            [Offer(3, CurrencyType.CURRENCY_SUIJIAOYIN), Offer(2, CurrencyType.CURRENCY_GOLD), Offer(1, CurrencyType.CURRENCY_SUIJIAOYIN)];
        Assert.Equal([1u, 3u], ExchangeShopType.EXCHANGE_SHOP_FENJIE.SelectOffers(offers).Select(static offer => offer.ExchangeShopItemNO));

        static CSExchangeShopItemData Offer(uint number, CurrencyType currency) => new() { ExchangeShopItemNO = number, CurrencyType = (byte)currency };
    }

    [Theory]
    [InlineData(false, "8.5")]
    [InlineData(true, "15")]
    public void A_discount_keeps_its_fraction_and_goes_by_the_language_of_the_texts(bool isTranslated, string number)
    {
        var languages = LocalizationManager.Instance;
        (languages.NeedTranslate, languages.CurrentLanguageSign) = (isTranslated, isTranslated ? "en" : "");
        languages.CurrentLanguageType = isTranslated ? default : LocalizationManager.ResLanguageType.RES_LANGUAGE_TYPE_EN;
        Assert.Contains(number, GoodsCard.DiscountTag(8.5f), StringComparison.Ordinal);
    }

    [Fact]
    public void A_bargain_saves_what_its_badge_says()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE);
        var (data, sale) = (WelfareDataMgr.Instance, WelfareDataMgr.Instance.SpecialSale!);
        List<CSTargetGiftEntry> onTarget = [];
        foreach (var deed in (Deed[])[Deed.LoseLevel, Deed.BeatPlayer, Deed.BeatPlayer])
        {
            Pass(7200);
            OnServer(player => player.CountDeed(deed));
            Settle();
            onTarget.AddRange(Enum.GetValues<TargetGiftType>().Select(data.GetTargetGiftEntry).OfType<CSTargetGiftEntry>()
                .Where(gift => gift.GoodID == 0 && gift.Type != (uint)TargetGiftType.TARGET_GIFT_TYPE_NEWBIE_FASHION
                    && onTarget.TrueForAll(known => known.Type != gift.Type)));
        }

        (double Price, double Share, CSBootyAwardList Goods)[] offers =
        [
            (sale.CurrencyNum, sale.Discount / 10, sale.BootyAwardList),
            .. onTarget.Select(static gift => (gift.CurrencyCount, 100d / (100 + gift.DiscountRate), gift.BootyList)),
        ];
        Assert.Equal(4, offers.Length);
        Assert.All(offers, static offer => Assert.InRange(offer.Price, 1, offer.Share * InJade(offer.Goods)));

        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_LEVEL_LIMIT_GIFT);
        Assert.NotEmpty(data.LevelLimitGiftCfgs);
        Assert.All(data.LevelLimitGiftCfgs, static pack => Assert.InRange(pack.CurrencyCnt, 0, pack.Discount / 10 * InJade(pack.BootyAwardList)));
    }

    [Fact]
    public void Who_gives_more_tokens_gets_more_for_them()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI);
        var worths = HolidayActDataMgr.Instance.Trades.All.OrderBy(static trade => trade.Needs.Length).Select(static trade => InJade(trade.Rewards)).ToArray();
        Assert.Equal(4, worths.Distinct().Count());
        Assert.Equal(worths.Order(), worths);
    }

    /// <summary>What the market asks for it.</summary>
    private static double InJade(CSBootyAwardList goods)
    {
        var goldForJade = Tables<ShopGoldConfig>.Rows.Max(static row => (double)row.ItemCount / row.CurrencyNum);
        return goods.AwardItem.Take(goods.AwardItemCnt).Sum(item => item.AwardItemCnt * (BootyItemType)item.AwardItemType switch
        {
            BootyItemType.BOOTY_ITEM_TYPE_DIAMOND => 1,
            BootyItemType.BOOTY_ITEM_TYPE_GOLD => 1 / goldForJade,
            _ => Tables<ShopConfig>.Rows.Where(row => row.ItemID == item.AwardItemID).Min(row =>
                (double)row.CurrencyNum / Math.Max(1, row.ItemNum) / (row.CurrencyType == (int)CurrencyType.CURRENCY_GOLD ? goldForJade : 1)),
        });
    }
}
