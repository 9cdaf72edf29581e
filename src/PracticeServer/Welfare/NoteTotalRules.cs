/*
 * Rewards a hero for what he has paid, in tiers that he claims one at a time. A tier's threshold
 * is also its key: it finds the prizes in s_tiers, comes back in the claim as CumuMoney, and goes
 * to the season's record through Take. The progress message lists that record's keys beside the
 * sum paid, while the config message lists the tiers themselves.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Notes of the season (Welfare/Totals). Rewards for all notes spent in a season, by their worth in jade.</summary>
public sealed class NoteTotalRules : Festival
{
    /// <summary>
    /// Thresholds are compared directly with WorthPaid, so they must be in its unit.
    /// </summary>
    private static readonly Dictionary<int, Prize[]> s_tiers = new()
    {
        [60] = [BronzeKeys(2), Gold(10000)],
        [180] = [GoldenKeys(1), Iron(30), Gold(20000)],
        [300] = [GoldenKeys(3), Caskets(2), Sand(20)],
        [680] = [GoldenKeys(5), Tokens(5), Brocade(20), Gold(100000), Treats(10), Sand(10), Pills(2)],
        [1280] = [Prize.Goods(22304), GoldenKeys(10), Tokens(10)],
    };

    public NoteTotalRules() : base(FuncType.FUNC_TYPE_ACTIVITY, Deed.Recharge)
    {
        On<CSGetCumuChargeConfReq, CSGetCumuChargeConfRes>(static (_, _, res) => FillConfig(res));
        On<CSGetCumuChargeDataReq, CSGetCumuChargeDataRes>((player, _, res) => FillProgress(player.Role, res));
        // With 200 paid, the condition holds for tiers 60 and 180 but not for 300.
        OnClaim<CSGetCumuChargeAwardReq, CSGetCumuChargeAwardRes>((player, req) =>
            ThisSeason(player.Role).Take(req.CumuMoney, GetEntry(s_tiers, req.CumuMoney), player.Role.WorthPaid() >= req.CumuMoney));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CHARGE_GIFT];

    public override string SavedAs => "TopUpTotalRules";

    protected override void PushConfig(Player player) => player.Push<CSGetCumuChargeConfRes>(FillConfig);

    protected override void PushProgress(Player player) => player.Push<CSGetCumuChargeDataRes>(push => FillProgress(player.Role, push));

    private static void FillConfig(CSGetCumuChargeConfRes cfg)
    {
        foreach (var (need, prizes) in s_tiers)
        {
            // EntryNum is both index and count, so only the entry's last assignment may raise it.
            cfg.CumuChargeActEntries[cfg.EntryNum].CumuMoneyNum = need;
            cfg.CumuChargeActEntries[cfg.EntryNum++].BootyAwardList.AddPrizes(prizes);
        }
    }

    private void FillProgress(Role role, CSGetCumuChargeDataRes data)
    {
        data.CumuMoneyNum = role.WorthPaid();
        foreach (var need in ThisSeason(role).Counts.Keys) data.CumuChargeActAwardRecord[data.RecordNum++].CumuMoney = (int)need;
    }
}
