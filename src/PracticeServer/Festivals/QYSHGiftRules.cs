/*
 * Sells packs for jade and for notes, and gives a reward for each day of the season. The request
 * handler sells the jade gifts and counts them in GatheringGifts, while the pack for notes goes
 * through s_stall, which has its own tally. PushConfig and PushProgress join both kinds into one
 * list for the client, in which the pack for notes bears the id c_moneyGift. GatheringGifts is
 * fetched by season, so the limits and the days taken start afresh with the next one.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Gathering of heroes (Festivals/Gathering). Sells the event's packs, and gives a reward for each day.</summary>
public sealed class QYSHGiftRules : Festival
{
    /// <summary>Id of the pack that is sold for notes. The others are numbered from 0.</summary>
    private const int c_moneyGift = 10;

    private static readonly Stall s_stall =
        new(new("gathering pack"), new StallPack("群英礼包|Heroes' pack", 37003, 6, 2, Prize.Diamond(60), Prize.Goods(QYSHRules.Ticket, 5)));
    private static readonly Prize[] s_daily = [Prize.Goods(QYSHRules.Fragment, 5), Prize.Goods(QYSHRules.Ticket)];

    private static readonly (uint Diamonds, int Limit, Prize[] Prizes)[] s_gifts =
    [
        (0, 1, [Prize.Goods(QYSHRules.Fragment, 5)]),
        (60, 5, [Prize.Goods(QYSHRules.Fragment, 10), Prize.Gold(5000)]),
        (120, 5, [Prize.Goods(QYSHRules.Ticket, 3)]),
    ];

    public QYSHGiftRules() : base(FuncType.FUNC_TYPE_GATHERING_OF_HEROES, Deed.Recharge)
    {
        OnRequest<CSGatheringOfHeroesBuyGiftReq, CSGatheringOfHeroesBuyGiftRes>(static (player, req, res) =>
        {
            var gift = s_gifts.ElementAtOrDefault(req.GiftID);
            // An id outside the table yields a default gift with Limit 0. That test must come
            // first, as it keeps such an id from indexing Bought. The count before the increase is
            // compared: with a limit of 5, counts 0 to 4 pass, which makes five purchases.
            Refusal.Unless(gift.Limit > 0 && player.Role.GetThisSeason<GatheringGifts>().Bought[req.GiftID]++ < gift.Limit, RefusalReason.TooMany);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, gift.Diamonds);
            player.Reward(res.BootyList, gift.Prizes);
        });
        OnRequest<CSGatheringOfHeroesSignReq, CSGatheringOfHeroesSignRes>(static (player, req, res) =>
        {
            // Past days stay open at no cost: on day 4, days 1 to 4 can be claimed.
            Refusal.Unless(req.Day >= 1 && req.Day <= Season.Of(player.Role).Day, RefusalReason.NotYet);
            // Add returns false for a day that is already in the set, so a day is rewarded once.
            Refusal.Unless(player.Role.GetThisSeason<GatheringGifts>().Signed.Add(req.Day), RefusalReason.DoneAlready);
            player.Reward(res.BootyList, s_daily);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES];

    public override string SavedAs => "GatheringGiftRules";

    public override IEnumerable<Ware> Wares(Role role) => s_stall.Wares(ChargeGoods.GatheringPack);

    protected override void PushConfig(Player player)
    {
        player.Push<CSSendGatheringOfHeroesGiftCfg>(static push =>
        {
            // Index counts from 0, and this position is at once the id sent, the id in a request
            // and the place in Bought.
            foreach (var (id, (diamonds, limit, prizes)) in s_gifts.Index())
            {
                var row = push.GiftData.AddNew();
                row.GiftID = id;
                row.GiftType = 1; // the discount is given in tenths
                row.Discount = 7;
                row.LimitBuyCnt = limit;
                row.CurrencyType = diamonds > 0 ? (int)CurrencyType.CURRENCY_DIAMOND : 0;
                row.CurrencyCnt = (int)diamonds;
                row.BootyList.AddPrizes(prizes);
            }

            var last = push.GiftData.AddNew();
            var pack = s_stall.Packs[0];
            // Must stay outside the positions of s_gifts, now 0 to 2, or two rows would share an
            // id.
            last.GiftID = c_moneyGift;
            last.CommodityID = (int)pack.WareId;
            last.LimitBuyCnt = (int)pack.Limit;
            last.BootyList.AddPrizes(pack.Prizes);
        });
        player.Push<CSSendGatheringOfHeroesSignCfg>(static push =>
        {
            // AddNew raises SignCfgCnt, which both ends the loop and numbers the days: it is
            // already 1 when the first row reads it.
            while (push.SignCfgCnt < Season.Days)
            {
                var day = push.SignCfgData.AddNew();
                day.Days = push.SignCfgCnt;
                day.BootyList.AddPrizes(s_daily);
            }
        });
    }

    protected override void PushProgress(Player player)
    {
        var gifts = player.Role.GetThisSeason<GatheringGifts>();
        player.Push<CSSendGatheringOfHeroesGiftData>(push =>
        {
            foreach (var (id, count) in gifts.Bought.Index())
                push.GiftData.Add(new() { GiftID = id, BuyCnt = count });

            // The stall's tally counts packs from 1, so the pack found at Packs[0] has its count
            // under 1.
            push.GiftData.Add(new() { GiftID = c_moneyGift, BuyCnt = s_stall.Bought.Of(player)[1] });
        });
        player.Push<CSSendGatheringOfHeroesSignData>(push =>
        {
            foreach (var day in gifts.Signed)
                push.SignData.Add(new() { Day = day, IsGetAward = 1 });
        });
    }

    private sealed class GatheringGifts
    {
        /// <summary>
        /// Sized by s_gifts, so that each id that passes the handler's check has a place.
        /// </summary>
        public int[] Bought = new int[s_gifts.Length];
        public HashSet<int> Signed = [];
    }
}
