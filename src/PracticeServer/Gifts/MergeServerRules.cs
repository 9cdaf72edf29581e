using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Lucky bags (Gifts/LuckyBags). Gives a reward for each day of a season that has begun, and with a single payment a lucky bag for each of them.
/// There is no function for it, so it unlocks with the lucky week.
/// </summary>
public sealed class MergeServerRules : Festival
{
    /// <summary>Price of all lucky bags in jade.</summary>
    private const uint c_price = 300;

    /// <summary>Tally key of the purchase. A day's reward has the day as its key, its lucky bag the negative day.</summary>
    private const int c_unlocked = 0;

    private static readonly (Prize Plain, Prize Extra)[] s_days =
    [
        (Gold(1500), BronzeKeys(2)),
        (Iron(10), Sand(10)),
        (Pills(1), Treats(10)),
        (Gold(2500), Caskets(1)),
        (Coins(2), MovePages(5)),
        (Iron(20), Brocade(10)),
        (Jade(30), GoldenKeys(2)),
    ];

    public MergeServerRules() : base(FuncType.FUNC_TYPE_LUCKY_WEEK_CARD)
    {
        OnRequest<CSFuDaiActUnlockReq, CSFuDaiActUnlockRes>((player, _, _) =>
        {
            ThisSeason(player.Role).Take(c_unlocked, []);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, c_price);
        });
        OnClaim<CSFuDaiActAwardReq, CSFuDaiActAwardRes>((player, req) => Take(player.Role, req.Day));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_MERGESERVER];

    public override string SavedAs => "LuckyBagRules";

    public override FuncType? Button => FuncType.FUNC_TYPE_ACTIVITY;

    /// <summary>The lucky bags, if he has paid for them.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => ThisSeason(player.Role) is var tally && tally.Has(c_unlocked)
        ? tally.TakeRest(Numbered(s_days).Select(static day => (-(long)day.Number, BagOf(day.Entry.Extra))))
        : [];

    protected override void PushConfig(Player player) => player.Push<CSFuDaiActCfg>(static push =>
    {
        push.UnlockMoneyType = (uint)CurrencyType.CURRENCY_DIAMOND;
        push.UnlockMoney = c_price;
        foreach (var (plain, extra) in s_days)
        {
            var entry = push.CfgList.AddNew();
            entry.Day = push.CfgNum;
            entry.NormalBooty.AddPrizes(plain);
            entry.FuDaiBooty.AddPrizes(BagOf(extra));
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSFuDaiActData>(push =>
    {
        var tally = ThisSeason(player.Role);
        push.IsUnLock = Flag(tally.Has(c_unlocked));
        push.Day = Season.Of(player.Role).Day;

        // A state is 1, plus one for a claimed reward, plus one for a claimed lucky bag.
        for (var day = 1; day <= push.Day; day++)
            push.ActData.Add(new() { Day = (byte)day, State = (byte)(1 + tally[day] + tally[-day]) });
    });

    /// <summary>Takes a day's reward and, once it is paid for, its lucky bag.</summary>
    private Prize[] Take(Role role, int day)
    {
        var tally = ThisSeason(role);
        var prizes = Numbered(s_days, day);
        if (tally.Has(day))
            return tally.Take(-day, BagOf(prizes.Extra), tally.Has(c_unlocked));

        var plain = tally.Take(day, [prizes.Plain], day <= Season.Of(role).Day);
        return tally.Has(c_unlocked) ? [.. plain, .. tally.Take(-day, BagOf(prizes.Extra))] : plain;
    }

    private static Prize[] BagOf(Prize extra) => [Jade(40), extra];
}
