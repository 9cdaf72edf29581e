/*
 * Runs two offers in one festival: a gift that is claimed for nothing and a pack that is sold as a
 * ware. The claim is recorded under key 0 of today's tally and the purchases are read from today's
 * WaresBought, so PushProgress builds the client's view from those two records.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Daily gifts (Gifts/GiftPacks). A free gift every day, and a pack for a few notes.</summary>
public sealed class DailyGiftPackRules : Festival
{
    /// <summary>Shop id of the pack.</summary>
    private const uint c_ware = 34005;

    private static readonly Prize[] s_free = [Jade(10), Coins(2), Notes(2)], s_pack = [Jade(60), BronzeKeys(2), Pills(1), Gold(3000)];

    public DailyGiftPackRules() : base(FuncType.FUNC_TYPE_ACTIVITY) =>
        OnClaim<CSGetDailySuperValueFreeGiftReq, CSGetDailySuperValueFreeGiftRes>((player, _) => Today(player.Role).Take(0, s_free));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_DAILY_SUPER_VALUE_GIFT];

    public override string SavedAs => "DailyGiftRules";

    /// <summary>
    /// Paid sends the progress again after a purchase, so that the client's count is current.
    /// PushConfig repeats the limit of 1, and the two must agree.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) =>
        [new Ware(c_ware, ChargeGoods.DailyPack, "每日特惠|Today's special", 6, s_pack) { DailyLimit = 1, Check = CheckOpen, Paid = PushProgress }];

    protected override void PushConfig(Player player) => player.Push<CSNotifyDailySuperValueGiftCfg>(static push =>
    {
        push.GoodID = c_ware;
        push.DailyLimitBuyCnt = 1;
        push.FreeBootyAwardList.AddPrizes(s_free);
        push.ChargeBootyAwardList.AddPrizes(s_pack);
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyDailySuperValueGiftData>(push =>
        (push.TodayBuyNum, push.IsAwardFreeBooty) = (player.Role.GetToday<WaresBought>()[c_ware], Flag(Today(player.Role).Has(0))));
}
