/*
 * Sells the goods of a table in several shops, told apart by a type number, with a daily limit for
 * each of the goods. What a hero has bought and how often a shop was renewed is kept per type in
 * today's record, while the offers themselves come straight from the table. Buying and renewing
 * change that record through StockOf, then send the whole shop again. FillShop builds this content
 * for replies and pushes alike, so both show the same numbers.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Exchange (Shop/Exchange). Runs the exchange shops of all features. Their stock is renewed every day, or for a price.</summary>
public sealed class ExchangeShopRules : Feature
{
    public ExchangeShopRules()
    {
        On<CSQueryExchangeShopReq, CSQueryExchangeShopRes>(static (player, req, res) => FillShop(player.Role, req.Type_, res));
        On<CSExchangeShopBuyReq, CSExchangeShopBuyRes>(static (player, req, res) =>
        {
            // Looks for type and number together, so a number counts just within its own shop.
            var goods = Tables<ExchangeGoodsConfig>.Get(row => row.ShopType == req.Type_ && row.ItemNO == req.ExchangeShopItemNO);
            var bought = StockOf(player.Role, req.Type_).Bought;
            var count = (uint)req.ExchangeShopItemNum;
            // Tests the request's own number and not the cast one, which turns a negative number
            // into a huge count. With a limit of 5 and 3 bought, 2 more pass and 3 are refused.
            Refusal.Unless(req.ExchangeShopItemNum > 0 && bought.GetValueOrDefault(goods.ItemNO) + count <= goods.DailyLimit, RefusalReason.TooMany);
            bought[goods.ItemNO] = bought.GetValueOrDefault(goods.ItemNO) + count;
            // Price and goods grow by the same count: two exchanges at 30 cost 60 and give twice
            // ItemCnt.
            player.Pay((CurrencyType)goods.CurrencyType, goods.CurrencyCount * count);
            player.Reward(res.BootyAwardList, Prize.OfItem(goods.ItemID, goods.ItemCnt * count));
            player.CountDeed(Deed.BuyInShop);
            Push(player, goods.ShopType);
        });
        On<CSExchangeShopRefreshReq, CSExchangeShopRefreshRes>(static (player, req, res) =>
        {
            res.Type_ = req.Type_;
            var stock = StockOf(player.Role, req.Type_);
            // Prices go in steps: the row with the highest RefreshNum not above the renewals made
            // so far counts. With rows for 0 and 3, the first three renewals use the former and
            // all later ones the latter. A shop without a matching row can't be renewed.
            var prices = Tables<ExchangeShopRefreshConfig>.Rows.Where(row => row.ShopType == req.Type_ && row.RefreshNum <= stock.Refreshes);
            var price = prices.MaxBy(static row => row.RefreshNum);
            Refusal.Unless(price is not null, RefusalReason.NoSuchThing);

            // The offers stay the same: only what was bought comes back.
            Refusal.Unless(stock.Bought.Count > 0, RefusalReason.NothingSoldOut);
            player.Pay((CurrencyType)price.CurrencyType, price.CostCount);
            // Raised after the price was chosen, as the query above reads this count when MaxBy
            // runs.
            stock.Refreshes++;
            stock.Bought = [];
            Push(player, price.ShopType);
        });
    }

    /// <summary>Sends the stock of all shops. It is renewed at midnight, and an open shop doesn't request it again.</summary>
    public override void OnRoleLogin(Player player)
    {
        // Takes the types from the goods table, so a new shop there is sent without a change here.
        foreach (var type in Tables<ExchangeGoodsConfig>.Rows.Select(static row => row.ShopType).Distinct())
            Push(player, type);
    }

    /// <summary>
    /// Returns the stored object, creating it at first use, so callers change the hero's record
    /// directly. A new day starts without purchases or renewals.
    /// </summary>
    private static Stock StockOf(Role role, byte type)
    {
        var shops = role.GetToday<ExchangeStocks>().Shops;
        return shops.GetValueOrDefault(type) ?? (shops[type] = new());
    }

    private static void Push(Player player, byte type) => player.Push<CSQueryExchangeShopRes>(push => FillShop(player.Role, type, push));

    /// <summary>
    /// Lists sold out goods too, with BuyCnt equal to BuyLimitCnt, and leaves it to the client to
    /// show them so. Goods without an entry in Bought count as 0, which is why emptying it is
    /// enough to renew a shop.
    /// </summary>
    private static void FillShop(Role role, byte type, CSQueryExchangeShopRes res)
    {
        var stock = StockOf(role, type);
        var all = res.ExchangeShopData.AllItemData;
        res.Type_ = type;
        res.ExchangeShopData.RefreshCount = stock.Refreshes;
        foreach (var goods in Tables<ExchangeGoodsConfig>.Rows.Where(row => row.ShopType == type))
        {
            all.ExchangeShopItemData.Add(new()
            {
                ExchangeShopItemNO = goods.ItemNO,
                ItemID = goods.ItemID,
                ItemCnt = goods.ItemCnt,
                CurrencyType = goods.CurrencyType,
                CurrencyCount = goods.CurrencyCount,
                BuyCnt = stock.Bought.GetValueOrDefault(goods.ItemNO),
                BuyLimitCnt = goods.DailyLimit,
            });
        }
    }

    /// <summary>
    /// Today's stocks by shop type, so a renewal in one shop leaves the others alone.
    /// </summary>
    private sealed class ExchangeStocks
    {
        public Dictionary<byte, Stock> Shops = [];
    }

    private sealed class Stock
    {
        /// <summary>Number of exchanges since the stock was renewed, by goods number.</summary>
        public Dictionary<uint, uint> Bought = [];
        /// <summary>
        /// Paid renewals today, which select the price step of the next one. Buying doesn't change
        /// it.
        /// </summary>
        public uint Refreshes;
    }
}
