/*
 * Keeps one stall of offers per hero and day, and sells from it. Requests and pushes reach it
 * through StallOf, which draws the offers when the day's stall is still empty, so no step has to
 * prepare it. A purchase marks the offer within the stall, and a paid renewal replaces the priced
 * offers. The goods and the price of the next renewal travel in separate messages, so whatever
 * changes the number of renewals must send both.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Black market (Shop/Page). Offers a free gift and a few bargains. They change every day, or for a price.</summary>
public sealed class BlackMarketRules : Feature
{
    /// <summary>
    /// The shop messages carry a type. A query for another type gets a reply without goods, and a
    /// renewal of another type is refused.
    /// </summary>
    private const byte c_type = (byte)ShopTypeEnum.SHOP_TYPE_MYSTICAL;
    /// <summary>Number of offers with a price.</summary>
    private const int c_bargains = 5;
    /// <summary>Jade for each renewal of the offers in a day.</summary>
    private static readonly uint[] s_refreshPrices = [20, 20, 40, 60, 100];

    public BlackMarketRules()
    {
        On<CSGetShopItemReq, CSGetShopItemRes>(static (player, req, res) =>
        {
            res.ShopType = req.ShopType;
            if (req.ShopType != c_type)
                return;

            FillOffers(player.Role, res);
            PushPrice(player);
        });
        On<CSShopRefreshItemReq, CSShopRefreshItemRes>(static (player, req, _) =>
        {
            var stall = StallOf(player.Role);
            Refusal.Unless(req.ShopType == c_type, RefusalReason.NoSuchThing);
            // Also guards the index in the next line: after five renewals there is no further
            // price.
            Refusal.Unless(stall.Refreshes < s_refreshPrices.Length, RefusalReason.NoOtherWares);
            // The price is taken at the old count, then the count rises: the first renewal costs
            // 20, the third 40, and all five together 240.
            player.Pay(CurrencyType.CURRENCY_DIAMOND, s_refreshPrices[stall.Refreshes++]);
            // The free gift stays as it is, taken or not, so paying for a renewal doesn't bring it
            // back.
            stall.Goods = [.. stall.Goods.Where(static goods => goods.CurrencyNum == 0), .. Bargains(player.Role)];
            player.Push<CSGetShopItemRes>(push => FillOffers(player.Role, push));
            PushPrice(player);
        });
        On<CSBuyShopItemReq, CSBuyShopItemRes>(Buy);
    }

    private static IEnumerable<ShopConfig> Rows => Tables<ShopConfig>.Rows.Where(static row => row.ShopType == c_type);

    /// <summary>
    /// Needs no reset: StallOf asks for today's stall and fills it while the goods are being sent.
    /// </summary>
    public override void OnNewDay(Player player)
    {
        player.Push<CSGetShopItemRes>(push => FillOffers(player.Role, push));
        PushPrice(player);
    }

    /// <summary>Sends the goods when the market opens. The game asks for them at a new level, mostly before it hears that this shop is open.</summary>
    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp && player.Role.HasJustReached(FuncOpenRules.LevelOf(FuncType.FUNC_TYPE_SHOP_MYSTERIOUS), amount))
            OnNewDay(player);
    }

    private static void Buy(Player player, CSBuyShopItemReq req, CSBuyShopItemRes res)
    {
        // Idx is the place in the list last sent. Comparing ShopID as well catches a client that
        // still shows the offers from before a renewal or midnight; a place outside the list gives
        // null.
        var goods = StallOf(player.Role).Goods.ElementAtOrDefault((int)req.Idx);
        Refusal.Unless(goods is not null && goods.ShopID == req.ShopID, RefusalReason.NoSuchThing);
        Refusal.Unless(goods.IsBuy == 0, RefusalReason.DoneAlready);
        goods.IsBuy = 1;
        goods.BuyItemCount = goods.ItemCount;
        // Discount is in tenths of the price, and 0 means the full price. A price of 25 with
        // discount 7 costs 17, rounded down. The free gift goes the same way and costs 0.
        player.Pay((CurrencyType)goods.CurrencyType, (uint)(goods.Discount == 0 ? goods.CurrencyNum : goods.CurrencyNum * goods.Discount / 10));
        player.Reward(res.BootyList, Prize.OfItem(goods.ItemID, (uint)goods.ItemCount));
        player.CountDeed(Deed.BuyInShop);
        player.Push<CSGetShopItemRes>(push => FillOffers(player.Role, push));
    }

    private static BlackMarketStall StallOf(Role role)
    {
        var stall = role.GetToday<BlackMarketStall>();
        // The gift comes first, then the bargains for the hero's level at this moment; a later
        // level adds none until the next draw. Bargains sorts by -ln(1 - u) / weight and takes the
        // five smallest, which draws by weight without repeating a row. With u = 0.5, weight 10
        // gives 0.07 and weight 1 gives 0.69, so heavy rows tend to come first.
        if (stall.Goods.Count == 0)
            stall.Goods = [.. Rows.Where(static row => row.CurrencyNum == 0).Take(1).Select(CreateOffer), .. Bargains(role)];

        return stall;
    }

    /// <summary>Today's offers, drawn by weight.</summary>
    private static IEnumerable<CSOneShopItemData> Bargains(Role role) => Rows.Where(row => row.CurrencyNum > 0 && row.RequiredLevel <= role.Base.Level)
        .OrderBy(static row => -Math.Log(1 - ServerRandom.Instance.NextDouble()) / Math.Max(1, row.Weight)).Take(c_bargains).Select(CreateOffer);

    /// <summary>
    /// A table count of 0 becomes one item. Rare offers last until the next game day starts, so one
    /// drawn an hour before gets 3600 seconds; others get 0.
    /// </summary>
    private static CSOneShopItemData CreateOffer(ShopConfig row) => new()
    {
        ShopID = (uint)row.ShopID,
        ItemID = (uint)row.ItemID,
        ItemCount = (int)Math.Max(1, row.ItemNum),
        CurrencyType = row.CurrencyType,
        CurrencyNum = row.CurrencyNum,
        Discount = row.Discount,
        IsRare = row.IsRare,
        IsSpecial = row.IsSpecial,
        RefreshTime = GameServer.Now,
        DurationTime = row.IsRare == 1 ? Season.StartOf(Season.Today.AddDays(1)) - GameServer.Now : 0,
    };

    /// <summary>
    /// Sends the goods in the stall's order, bought ones included. Buy reads Idx as a place in that
    /// order, so leaving out or sorting goods here would sell the wrong one.
    /// </summary>
    private static void FillOffers(Role role, CSGetShopItemRes res)
    {
        res.ShopType = c_type;
        res.ShopItemList.AddRange(StallOf(role).Goods);
    }

    private static void PushPrice(Player player) => player.Push<CSShopRefreshItemNumNotify>(push =>
    {
        var made = StallOf(player.Role).Refreshes;
        push.ShopType = c_type;
        push.Count = (uint)made;
        // After the last renewal the money fields keep their defaults, and Count alone tells that
        // the prices are used up.
        if (made < s_refreshPrices.Length)
        {
            push.NextMoneyType = (uint)CurrencyType.CURRENCY_DIAMOND;
            push.NextMoney = s_refreshPrices[made];
        }
    });

    private sealed class BlackMarketStall
    {
        /// <summary>
        /// Empty means not drawn yet.
        /// </summary>
        public List<CSOneShopItemData> Goods = [];
        /// <summary>
        /// Index of the next price. It belongs to the day's stall, so prices start at 20 again the
        /// next day.
        /// </summary>
        public int Refreshes;
    }
}
