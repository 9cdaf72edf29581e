/*
 * Sells limited packs on two paths that share one count per tier and season. Packs with ware id 0
 * are bought with diamonds through CSSuperLimitGiftBuyReq; the others are offered as wares, whose
 * Check and Paid callbacks run the same test and the same count around the shop's payment. On both
 * paths CheckStock must come before the payment and CountPurchase after it. At login the client
 * gets the packs and then the counts, and the counts go out again after a purchase.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Limited packs (Shop/LimitedPacks). Packs of which each season has a few.</summary>
public sealed class LimitGiftRules : Feature
{
    /// <summary>What a pack's badge says: tenths of the usual price to pay, or its worth in percent of the price.</summary>
    private const uint c_discount = 1, c_percent = 2;

    /// <summary>Those with a ware's id cost notes, the others diamonds. The free one is last, so that taking it moves no other in the list.</summary>
    private static readonly Pack[] s_packs =
    [
        new(2, 0, "铁匠礼包|The smith's pack", 120, 3, 6, Prize.Goods(1006, 50), Prize.Gold(10000)),
        new(3, 33031, "寻宝礼包|The seeker's pack", 30, 2, 400, Prize.Diamond(300), Prize.Goods(33002, 4), Prize.Goods(1010, 2)),
        new(4, 33032, "大侠礼包|The hero's pack", 98, 1, 350, Prize.Diamond(980), Prize.Goods(33002, 10), Prize.Goods(1005, 3), Prize.Gold(50000)),
        new(5, 0, "见面礼|A greeting", 0, 1, 0, Prize.Gold(1000), Prize.Goods(33001)),
    ];

    public LimitGiftRules() => On<CSSuperLimitGiftBuyReq, CSSuperLimitGiftBuyRes>(static (player, req, res) =>
    {
        // A tier that is sold for notes is refused here like an unknown one, since it has to go
        // through the shop's order. Tier 3 exists, for example, but has ware id 33031, so this
        // request can't buy it for diamonds.
        var pack = Array.Find(s_packs, pack => pack.Tier == req.DangWei && pack.WareId == 0) ?? throw new Refusal(RefusalReason.NoSuchThing);
        CheckStock(player, pack);
        player.Pay(CurrencyType.CURRENCY_DIAMOND, pack.Price);
        player.Reward(res.BootyAwardList, pack.Prizes);
        CountPurchase(player, pack);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_SUPER_LIMIT_GIFT];

    /// <summary>
    /// The season's limit is kept by the two callbacks and not by Ware.Limit, so both are needed:
    /// without Paid the count would stay at 0 and Check would let everything pass.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) => s_packs.Where(static pack => pack.WareId != 0).Select(static pack =>
        new Ware(pack.WareId, ChargeGoods.LimitGift, pack.Name, (int)pack.Price, pack.Prizes)
        {
            Check = player => CheckStock(player, pack),
            Paid = player => CountPurchase(player, pack),
        });

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifySuperLimitGiftCfg>(push =>
        {
            foreach (var pack in s_packs)
            {
                var entry = push.GiftDataList.AddNew();
                entry.DangWei = pack.Tier;
                entry.GoodsID = pack.WareId;
                entry.Title = player.Localize(pack.Name);
                entry.MaxBuyCnt = pack.Limit;
                entry.Discount = pack.Badge;
                // The badge's meaning follows from the way of payment: the smith's pack sends 6 as
                // tenths, the seeker's pack 400 as percent.
                entry.BuyType = pack.WareId == 0 ? c_discount : c_percent;
                if (pack.WareId == 0)
                {
                    entry.CurrencyType = (uint)CurrencyType.CURRENCY_DIAMOND;
                    entry.CurrencyCnt = pack.Price;
                }

                entry.BootyAwardList.AddPrizes(pack.Prizes);
            }
        });
        PushCounts(player);
    }

    /// <summary>
    /// A tier that is missing from the season's record counts as 0 purchases.
    /// </summary>
    private static uint CountPurchases(Player player, Pack pack) => player.Role.GetThisSeason<LimitGiftsBought>().Counts.GetValueOrDefault(pack.Tier);

    private static void CheckStock(Player player, Pack pack) => Refusal.Unless(CountPurchases(player, pack) < pack.Limit, RefusalReason.TooMany);

    private static void CountPurchase(Player player, Pack pack)
    {
        player.Role.GetThisSeason<LimitGiftsBought>().Counts[pack.Tier] = CountPurchases(player, pack) + 1;
        PushCounts(player);
    }

    /// <summary>
    /// Lists all packs, also those with a count of 0.
    /// </summary>
    private static void PushCounts(Player player) => player.Push<CSNotifySuperLimitGiftData>(push =>
    {
        foreach (var pack in s_packs)
            push.SuperLimitGiftList.Add(new() { DangWei = pack.Tier, BuyCnt = CountPurchases(player, pack) });
    });

    private sealed record Pack(uint Tier, uint WareId, string Name, uint Price, uint Limit, uint Badge, params Prize[] Prizes);

    private sealed class LimitGiftsBought
    {
        public Dictionary<uint, uint> Counts = [];
    }
}
