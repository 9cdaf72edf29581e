using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Big spenders (Rank/Spending). Ranks heroes by the diamonds spent in a season, without its last day. The ranks are rewarded by mail in the next season.
/// </summary>
public sealed class SpendingRankRules : Feature
{
    private const CSRankIDCommonList c_rank = CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT;

    /// <summary>Value of the best bot.</summary>
    private const int c_bestBot = 2400;

    /// <summary>The ranks at midnight. Heroes see them on their season's last day, and are rewarded for them.</summary>
    private static readonly Board s_result = Board.Of(c_rank, SpentBeforeToday, c_bestBot);

    private static readonly Board s_board = Board.Of(c_rank, static role => IsOver(role) ? SpentBeforeToday(role) : SpentThisSeason(role), c_bestBot) with
    {
        ResultFor = static role => IsOver(role) ? s_result : null,
    };

    private static readonly SeasonPlaces s_places = new(s_board, "消费排行奖励|Big spenders",
    [
        (1, 1, 3000, [Prize.Goods(33002, 10), Prize.Diamond(500), Prize.Gold(50000)]),
        (2, 2, 2000, [Prize.Goods(33002, 6), Prize.Diamond(300), Prize.Gold(30000)]),
        (3, 3, 1500, [Prize.Goods(33002, 4), Prize.Diamond(200), Prize.Gold(20000)]),
        (4, 20, 300, [Prize.Goods(33001, 3), Prize.Gold(10000)]),
    ]);

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CONSUM_RANK];

    public override uint ResultTime => ServerClock.DaySeconds;

    public override IEnumerable<Board> Boards => [s_board];

    public override void MailWhatIsDue(Player player) => s_places.PayLastSeason(player);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyConsumeRankActCfg>(static push =>
        {
            foreach (var (first, last, least, prizes) in s_places.Tiers)
            {
                var entry = push.RankActBootyCfg.AddNew();
                entry.Ranklow = first;
                entry.RankHigh = last;
                entry.MinConsume = least;
                entry.BootyAwardList.AddPrizes(prizes);
            }
        });
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.SpendDiamond)
            s_places.RecordPlaces(player.Server);
    }

    /// <summary>Whether it is the last day of the hero's season.</summary>
    private static bool IsOver(Role role) => Season.Of(role).Day == Season.Days;

    /// <summary>What the hero has spent; 0 in a season in which the event doesn't run for him.</summary>
    private static int SpentThisSeason(Role role) =>
        Season.Of(role).SeasonsUntil(ActivityType.ACTIVITY_TYPE_CONSUM_RANK) == 0 ? role.ReadThisSeason<Deeds>()[Deed.SpendDiamond] : 0;

    private static int SpentBeforeToday(Role role) => Math.Max(0, SpentThisSeason(role) - role.ReadToday<Deeds>()[Deed.SpendDiamond]);
}
