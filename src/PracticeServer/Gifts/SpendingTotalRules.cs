/*
 * Rewards a hero for reaching amounts of spent diamonds within a season. The amount in s_tiers
 * serves throughout as the tier's identity, its threshold and its tally key. Spent supplies the
 * season's total, against which both claims and unclaimed rewards are checked, while the tally
 * tells which tiers were taken. Spending is only measured here, and claiming a tier uses none of
 * it up.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Total spent (Gifts/Totals). Rewards for the jade that is spent in a season.</summary>
public sealed class SpendingTotalRules : Festival
{
    private const byte c_currency = (byte)CurrencyType.CURRENCY_DIAMOND;

    /// <summary>The rewards by amount.</summary>
    private static readonly Dictionary<int, Prize[]> s_tiers = new()
    {
        [100] = [Gold(4000), Pills(1)],
        [500] = [BronzeKeys(3), Iron(30)],
        [1500] = [GoldenKeys(2), MovePages(5), Gold(30000)],
        [4000] = [GoldenKeys(5), Tokens(3), Caskets(3)],
    };

    public SpendingTotalRules() : base(FuncType.FUNC_TYPE_ACTIVITY, Deed.SpendDiamond) =>
        OnClaim<CSGetCumuConsumeAwardReq, CSGetCumuConsumeAwardRes>((player, req) =>
            ThisSeason(player.Role).Take(req.CumuMoneyLevel, GetEntry(s_tiers, req.CumuMoneyLevel), Spent(player.Role) >= req.CumuMoneyLevel));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CONSUME_GIFT];

    /// <summary>
    /// Tiers are cumulative: with 1500 spent, those of 100, 500 and 1500 are passed on, and 4000 is
    /// left out. The threshold itself counts as reached.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => ThisSeason(player.Role).TakeRest(
        from tier in s_tiers where Spent(player.Role) >= tier.Key select ((long)tier.Key, tier.Value));

    protected override void PushConfig(Player player) => player.Push<CSGetCumuConsumeConfRes>(push =>
    {
        push.EndTime = (int)Season.Of(player.Role).End;
        foreach (var (need, prizes) in s_tiers)
        {
            var entry = push.CumuConsumeActEntries.AddNew();
            // Level and needed amount are the same number, and a claim sends this level back as
            // its key into s_tiers.
            entry.CumuMoneyLevel = need;
            entry.CumuMoneyType = c_currency;
            entry.CumuMoneyNum = need;
            entry.BootyAwardList.AddPrizes(prizes);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSGetCumuConsumeDataRes>(push =>
    {
        push.CumuConsumeMoneyRecord.Add(new() { CumuMoneyType = c_currency, CumuMoney = Spent(player.Role) });
        // The tally's keys are the amounts of taken tiers. Any other key put into this tally would
        // be shown to the client as a taken tier.
        foreach (var need in ThisSeason(player.Role).Counts.Keys)
            push.CumuConsumeActAwardRecord.Add(new() { CumuMoneyLevel = (int)need, CumuMoneyType = c_currency, CumuMoney = (int)need });
    });

    private static int Spent(Role role) => role.GetThisSeason<Deeds>()[Deed.SpendDiamond];
}
