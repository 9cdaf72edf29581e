/*
 * Sells two kinds of pack that share one page but take different paths. A jade pack is bought by
 * request: its number picks the entry in s_packs, the price is paid, and the tally s_bought
 * enforces the limit and hands out the contents. The bundles for notes are only declared as wares
 * and listed to the client by id, with no purchase code here.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Gift packs (Gifts/GiftPacks). Packs for jade, a few of each in a season, and two for notes that are sold once or twice ever.</summary>
public sealed class GiftPacksRules : Festival
{
    /// <summary>
    /// Counts purchases under the pack's number, its place in s_packs from 1. Moving a pack or
    /// inserting one before it would tie the saved counts to another pack.
    /// </summary>
    private static readonly TallyPage s_bought = new("bargain");

    /// <summary>The packs. The free one is last, because the client removes it from the list, which must not move the others.</summary>
    private static readonly (string Name, uint Price, int Limit, float Tenths, Prize[] Prizes)[] s_packs =
    [
        ("宠物口粮|For your pet", 90, 2, 6, [Treats(20), Prize.Goods(22021, 3)]),
        ("盘缠|Travel money", 60, 3, 5.3f, [Gold(8000), Pills(1)]),
        ("宝石小匣|The jeweller's tray", 280, 2, 7, [Caskets(3), Sand(20), Iron(30), Brocade(2), Pills(1), Gold(5000)]),
        ("货郎的心意|With compliments", 0, 1, 0, [Gold(1000), Coins(1)]),
    ];

    /// <summary>
    /// Each bundle returns ten jade for a note, 180 for 18 and 680 for 68, with its goods on top.
    /// </summary>
    private static readonly Ware[] s_bundles =
    [
        new Ware(34003, ChargeGoods.ValueGift, "习武礼包|The student's bundle", 18, Jade(180), MovePages(10), Gold(30000)) { Limit = 2 }.ReducedTo(38),
        new Ware(34004, ChargeGoods.ValueGift, "名家礼包|The master's bundle", 68, Jade(680), GoldenKeys(8), Tokens(5), Brocade(15)) { Limit = 1 }
            .ReducedTo(40),
    ];

    public GiftPacksRules() : base(FuncType.FUNC_TYPE_ACTIVITY) => OnRequest<CSLevelLimitGiftBuyReq, CSLevelLimitGiftBuyRes>((player, req, res) =>
    {
        // Numbers start at 1, so DangWei 4 is the free pack, whose payment is 0 jade.
        var pack = Numbered(s_packs, req.DangWei);
        res.DangWei = req.DangWei;
        player.Pay(CurrencyType.CURRENCY_DIAMOND, pack.Price);
        player.Reward(res.BootyAwardList, s_bought.Of(player).Take(req.DangWei, pack.Prizes, limit: pack.Limit));
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_LEVEL_LIMIT_GIFT, ActivityType.ACTIVITY_TYPE_CHAOZHILIBAO];

    public override string SavedAs => "PedlarRules";

    /// <summary>
    /// The test for an open festival is made here for both bundles; an empty list means that the
    /// hero is offered neither.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) => IsOpen(role) ? s_bundles : [];

    protected override void PushConfig(Player player)
    {
        player.Push<CSNotifyLevelLimitGiftCfg>(push =>
        {
            foreach (var pack in s_packs)
            {
                var entry = push.GiftDataList.AddNew();
                // Read after AddNew, the count already includes this entry, so the first pack gets
                // 1, the number that a purchase sends back.
                entry.DangWei = (uint)push.GiftCnt;
                entry.Title = player.Localize(pack.Name);
                entry.MaxBuyCnt = (uint)pack.Limit;
                entry.Discount = pack.Tenths;
                entry.CurrencyType = (uint)CurrencyType.CURRENCY_DIAMOND;
                entry.CurrencyCnt = pack.Price;
                entry.BootyAwardList.AddPrizes(pack.Prizes);
            }
        });
        player.Push<CSNotifyChaoZhiLiBaoActCfg>(static push =>
        {
            foreach (var ware in s_bundles)
                push.GoodIDList.Add(ware.Id);
        });
    }

    protected override void PushProgress(Player player) => player.Push<CSNotifyLevelLimitGiftData>(push =>
    {
        foreach (var (pack, count) in s_bought.Of(player).Counts)
            push.LevelLimitGiftList.Add(new() { DangWei = (uint)pack, BuyCnt = (uint)count });
    });
}
