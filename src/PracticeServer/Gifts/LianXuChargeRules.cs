/*
 * Rewards spending by day, in two tiers of jade worth. A daily reward looks at one day alone; a
 * total reward counts the days that reached the tier. Claims, the handout of unclaimed rewards and
 * both pushes all build on Rows, KeyOf, IsEarned or PrizesOf, so the table shown, the check and
 * the saved mark agree only while they use the same tier, day and kind.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Notes of the week (Gifts/WeekNotes). Two amounts to spend on each day of a season, by their worth in jade. Each day has a reward
/// of its own, which a missed day loses; the number of such days is rewarded, too.
/// </summary>
public sealed class LianXuChargeRules : Festival
{
    /// <summary>Multiplier of the reward by amount.</summary>
    private static readonly Dictionary<int, uint> s_tiers = new() { [120] = 2, [60] = 1 };

    public LianXuChargeRules() : base(FuncType.FUNC_TYPE_SINGLE_CHARGE, Deed.Recharge) =>
        OnClaim<CSGetLianXuChargeAwardReq, CSGetLianXuChargeAwardRes>((player, req) =>
        {
            var isDaily = req.IsDaily != 0;
            var prizes = PrizesOf(isDaily, req.Day, GetEntry(s_tiers, req.Diamond));
            // Totals exist for 3 and 7 days only. Refusing the others here keeps an empty reward
            // from being marked as taken.
            Refusal.Unless(prizes.Length > 0, RefusalReason.NoSuchThing);
            return ThisSeason(player.Role).Take(KeyOf(isDaily, req.Day, req.Diamond), prizes, IsEarned(player.Role, isDaily, req.Day, req.Diamond));
        });

    private static IEnumerable<(int Tier, int Day)> Rows => s_tiers.Keys.SelectMany(static tier => Enumerable.Range(1, Season.Days).Select(day => (tier, day)));

    public override string SavedAs => "TopUpWeekRules";

    public override FuncType? Button => FuncType.FUNC_TYPE_ACTIVITY;

    /// <summary>
    /// Goes through both kinds for each tier and day, and keeps what was earned; TakeRest gets the
    /// same keys as a claim, so it can tell what was taken already.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => ThisSeason(player.Role).TakeRest(
        from row in Rows
        from isDaily in new[] { true, false }
        where IsEarned(player.Role, isDaily, row.Day, row.Tier)
        select ((long)KeyOf(isDaily, row.Day, row.Tier), PrizesOf(isDaily, row.Day, s_tiers[row.Tier])));

    protected override void PushConfig(Player player) => player.Push<CSNotifyLianXuChargeActCfg>(push =>
    {
        push.OpenTime = (int)Season.Of(player.Role).Begin;
        push.EndTime = (int)Season.Of(player.Role).End;
        foreach (var (tier, day) in Rows)
        {
            var row = push.LianXuChargeActCfgList.AddNew();
            row.Diamond = tier;
            row.DayIdx = day;
            row.DangweiDesc = player.Localize($"第{day}天|Day {day}");
            row.BootyAwardList.AddPrizes(PrizesOf(true, day, s_tiers[tier]));
            row.DaysBootyAwardList.AddPrizes(PrizesOf(false, day, s_tiers[tier]));
        }
    });

    protected override void PushProgress(Player player)
    {
        player.Push<CSNotifyLianXuChargeActData>(push =>
        {
            // Leaves out days of the season that haven't begun; the index starts at 0, the
            // client's days at 1.
            foreach (var (index, jade) in WorthPerDay(player.Role).Take(Season.Of(player.Role).Day).Index())
                push.DailyChargeRecordList.Add(new() { Day = index + 1, Diamond = jade });
        });
        player.Push<CSNotifyLianXuChargeAwardData>(push =>
        {
            var taken = ThisSeason(player.Role);
            foreach (var (tier, day) in Rows)
            {
                if (taken.Has(KeyOf(true, day, tier)))
                    push.DailyChargeAwardRecordList.Add(new() { Day = day, Diamond = tier });

                if (taken.Has(KeyOf(false, day, tier)))
                    push.TotalChargeAwardRecordList.Add(new() { Day = day, Diamond = tier });
            }
        });
    }

    /// <summary>The key under which saves count a reward as taken. Earlier versions asked for 300 jade instead of 120.</summary>
    private static int KeyOf(bool isDaily, int day, int tier) => ((tier == 120 ? 300 : tier) * 100) + (day * 10) + Flag(isDaily);

    /// <summary>
    /// For totals, day means a number of days, which needn't be consecutive. With 120, 0, 60 and 60
    /// jade, tier 60 has three days and earns its total for 3, while tier 120 has one.
    /// </summary>
    private static bool IsEarned(Role role, bool isDaily, int day, int tier)
    {
        var days = WorthPerDay(role);
        return isDaily ? Numbered(days, day) >= tier : days.Count(jade => jade >= tier) >= day;
    }

    /// <summary>
    /// Tiers are in jade but the records in notes, so they must be converted before they are
    /// compared.
    /// </summary>
    private static int[] WorthPerDay(Role role) => Array.ConvertAll(DailyNotes.Of(role), static notes => notes * DeedCounter.DiamondsPerNote);

    /// <summary>
    /// The multiplier scales each amount: on day 2, tier 120 gives 10000 gold and 6 sand, tier 60
    /// half of that.
    /// </summary>
    private static Prize[] PrizesOf(bool isDaily, int day, uint times) => (isDaily, day) switch
    {
        (true, _) => [Gold(5000 * times), day % 2 == 0 ? Sand(3 * times) : Iron(10 * times)],
        (false, 3) => [GoldenKeys(times), MovePages(2 * times)],
        (false, 7) => [GoldenKeys(3 * times), Tokens(2 * times), Jade(100 * times)],
        _ => [],
    };
}
