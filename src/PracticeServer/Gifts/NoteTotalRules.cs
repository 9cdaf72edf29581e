/*
 * Compares the hero's worth paid with a table of amounts and lets him claim each tier that he has
 * reached. A tier has two numbers: the amount, which the client sees and sends, and the saved key,
 * which the tally uses. Configuration and progress go out both as replies to queries and as
 * pushes, filled by the same two methods.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Notes of the season (Gifts/Totals). Rewards for all notes spent in a season, by their worth in jade.</summary>
public sealed class NoteTotalRules : Festival
{
    /// <summary>The rewards by amount, each with the key under which saves count it as taken: the amount that earlier versions asked for.</summary>
    private static readonly Dictionary<int, (int SavedAs, Prize[] Prizes)> s_tiers = new()
    {
        [60] = (60, [BronzeKeys(2), Gold(10000)]),
        [180] = (300, [GoldenKeys(1), Iron(30), Gold(20000)]),
        [300] = (980, [GoldenKeys(3), Caskets(2), Sand(20)]),
        [680] = (3280, [GoldenKeys(5), Tokens(5), Brocade(20), Gold(100000), Treats(10), Sand(10), Pills(2)]),
        [1280] = (6480, [Prize.Goods(22304), GoldenKeys(10), Tokens(10)]),
    };

    public NoteTotalRules() : base(FuncType.FUNC_TYPE_ACTIVITY, Deed.Recharge)
    {
        On<CSGetCumuChargeConfReq, CSGetCumuChargeConfRes>(static (_, _, res) => FillConfig(res));
        On<CSGetCumuChargeDataReq, CSGetCumuChargeDataRes>((player, _, res) => FillProgress(player.Role, res));
        OnClaim<CSGetCumuChargeAwardReq, CSGetCumuChargeAwardRes>((player, req) =>
        {
            // The amount must be turned into the saved key before it meets the tally. Key 300
            // belongs to the tier of 180, whereas the tier of 300 is saved as 980.
            var (savedAs, prizes) = GetEntry(s_tiers, req.CumuMoney);
            return ThisSeason(player.Role).Take(savedAs, prizes, player.Role.WorthPaid() >= req.CumuMoney);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CHARGE_GIFT];

    public override string SavedAs => "TopUpTotalRules";

    /// <summary>
    /// With a worth of 700, the tiers from 60 to 680 qualify and 1280 doesn't; TakeRest gets their
    /// saved keys, as a claim does.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => ThisSeason(player.Role).TakeRest(
        from tier in s_tiers where player.Role.WorthPaid() >= tier.Key select ((long)tier.Value.SavedAs, tier.Value.Prizes));

    protected override void PushConfig(Player player) => player.Push<CSGetCumuChargeConfRes>(FillConfig);

    protected override void PushProgress(Player player) => player.Push<CSGetCumuChargeDataRes>(push => FillProgress(player.Role, push));

    private static void FillConfig(CSGetCumuChargeConfRes cfg)
    {
        foreach (var (need, (_, prizes)) in s_tiers)
        {
            var entry = cfg.CumuChargeActEntries.AddNew();
            entry.CumuMoneyNum = need;
            entry.BootyAwardList.AddPrizes(prizes);
        }
    }

    private void FillProgress(Role role, CSGetCumuChargeDataRes data)
    {
        data.CumuMoneyNum = role.WorthPaid();
        // Looks up the saved key but reports the amount, so a mark under 980 reaches the client as
        // 300.
        foreach (var need in s_tiers.Keys.Where(need => ThisSeason(role).Has(s_tiers[need].SavedAs)))
            data.CumuChargeActAwardRecord.Add(new() { CumuMoney = need });
    }
}
