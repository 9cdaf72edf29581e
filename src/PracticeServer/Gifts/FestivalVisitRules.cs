/*
 * Gives seven rewards in a season, one for each number of visits reached. Visits are read from the
 * season's Deeds and claimed days from the season's tally. Days are counted by visits, not by the
 * calendar: the third visit earns day 3 whenever in the season it happens. Claims, leftover
 * rewards and the pushed states all rest on these two records.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Reward for each day (Gifts/WordsAndLogins). Gives a reward for each day of a season on which the hero logs in.</summary>
public sealed class FestivalVisitRules : Festival
{
    private static readonly Prize[][] s_days =
    [
        [Gold(1500), Pills(1)],
        [Iron(20), Coins(2)],
        [Jade(50), BronzeKeys(1)],
        [Treats(5), Sand(5), Hearts(1)],
        [MovePages(3), IronCrates(1)],
        [Brocade(5), Gold(5000)],
        [Jade(100), GoldenKeys(1), Tokens(1)],
    ];

    public FestivalVisitRules() : base(FuncType.FUNC_TYPE_ACTIVITY, Deed.Visit) => OnClaim<CSFestivalSignActSignReq, CSFestivalSignActSignRes>((player, req) =>
        ThisSeason(player.Role).Take(req.SignDay, Numbered(s_days, req.SignDay), Visits(player.Role) >= req.SignDay));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_FESTIVAL_SIGN];

    /// <summary>
    /// Take cuts the list to the days earned: after 3 visits it passes days 1 to 3, after 9 all
    /// seven. The day number is the same tally key that a claim uses.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) =>
        ThisSeason(player.Role).TakeRest(Numbered(s_days).Take(Visits(player.Role)).Select(static day => ((long)day.Number, day.Entry)));

    protected override void PushConfig(Player player) => player.Push<CSNotifyFestivalSignActCfg>(push =>
    {
        foreach (var prizes in s_days)
        {
            var entry = push.ConfigList.AddNew();
            // The count is read after AddNew, so the first entry becomes day 1.
            entry.Days = (uint)push.ConfigCnt;
            entry.Title = player.Localize($"第{push.ConfigCnt}天|Day {push.ConfigCnt}");
            entry.BootyAwardList.AddPrizes(prizes);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyFestivalSignActData>(push =>
    {
        for (var day = 1u; day <= s_days.Length; day++)
            push.FestivalSignActGiftList.Add(new() { Days = day, State = ThisSeason(player.Role).StateOf(day, Visits(player.Role) >= day) });
    });

    private static int Visits(Role role) => role.GetThisSeason<Deeds>()[Deed.Visit];
}
