/*
 * Sells the hot goods of the ShopConfig table and keeps a count of each item bought today. The
 * request handler and the login message both read Offers, which has one row for each item, the one
 * with the highest required level, so the price shown and the price paid come from the same row.
 * The counts are sent after login and after each purchase.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Market (Shop/Goods, Shop/QuickBuy). Sells the same goods every day, also in other windows where the hero lacks them.</summary>
public sealed class QuickBuyRules : Feature
{
    public QuickBuyRules() => On<CSQuickBuyReq, CSQuickBuyRes>(static (player, req, res) =>
    {
        var offer = Offers.FirstOrDefault(row => row.ItemID == req.ItemID) ?? throw new Refusal(RefusalReason.NoSuchThing);
        var counts = player.Role.GetToday<MarketBought>().Counts;
        // Added as long, because two uint values could wrap to a small total and slip under the
        // limit.
        var total = (long)counts.GetValueOrDefault(req.ItemID) + req.Cnt;
        // A limitCnt of 0 means no limit of its own, yet the day's total still may not pass
        // int.MaxValue.
        Refusal.Unless(req.Cnt > 0 && total <= (offer.limitCnt == 0 ? int.MaxValue : offer.limitCnt), RefusalReason.TooMany);
        counts[req.ItemID] = (uint)total;
        // Multiplied as ulong and tested before the cast: 100,000,000 pieces at 50 make
        // 5,000,000,000, which as uint would wrap to 705,032,704.
        var price = (ulong)offer.CurrencyNum * req.Cnt;
        Refusal.Unless(price <= uint.MaxValue, RefusalReason.NotEnough);
        player.Pay((CurrencyType)offer.CurrencyType, (uint)price);
        player.Reward(res.BootyList, Prize.OfItem(req.ItemID, req.Cnt));
        player.CountDeed(Deed.BuyInShop);
        PushBought(player);
    });

    /// <summary>All goods, in the market's order: what a hero needs for his newest features comes first.</summary>
    private static IEnumerable<ShopConfig> Offers => Tables<ShopConfig>.Rows
        .Where(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT)
        .OrderByDescending(static row => row.RequiredLevel)
        .ThenBy(static row => row.ItemID)
        .DistinctBy(static row => row.ItemID);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSQuickBuyConfigNotify>(push =>
        {
            foreach (var offer in Offers.Where(row => row.RequiredLevel <= player.Role.Base.Level))
            {
                push.ConfigList.Add(new()
                {
                    ItemID = (uint)offer.ItemID,
                    limitCnt = (uint)offer.limitCnt,
                    CurrencyType = offer.CurrencyType,
                    CurrencyNum = offer.CurrencyNum,
                });
            }
        });
        PushBought(player);
    }

    /// <summary>
    /// The list sent at login leaves out goods above the hero's level, so a new level needs a new
    /// list.
    /// </summary>
    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            OnRoleLogin(player);
    }

    /// <summary>
    /// Holds only items bought today; one that is missing has a count of 0.
    /// </summary>
    private static void PushBought(Player player) => player.Push<CSQuickBuyData>(push =>
    {
        foreach (var (item, count) in player.Role.GetToday<MarketBought>().Counts)
            push.BuyedItemList.Add(new() { ItemID = item, BuyedCnt = count });
    });

    private sealed class MarketBought
    {
        public Dictionary<uint, uint> Counts = [];
    }
}
