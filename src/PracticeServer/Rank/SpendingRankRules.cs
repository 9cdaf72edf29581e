using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Big spenders (Rank/Spending). Ranks heroes by the diamonds spent in a season, without its last day. The ranks are rewarded by mail in the next season.
/// </summary>
public sealed class SpendingRankRules : Feature
{
    private static readonly Board s_board = Board.Of(CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT, SpentInEvent, 2400);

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
        if (deed != Deed.SpendDiamond)
            return;

        if (IsInResultTime(player.Role))
            player.Role.GetThisSeason<SpentTooLate>().Jade += amount;
        else
            s_places.RecordPlaces(player.Server, this);
    }

    /// <summary>What the hero has spent in the event; 0 in a season in which it doesn't run for him.</summary>
    private static int SpentInEvent(Role role) => Season.Of(role).SeasonsUntil(ActivityType.ACTIVITY_TYPE_CONSUM_RANK) == 0
        ? role.ReadThisSeason<Deeds>()[Deed.SpendDiamond] - role.ReadThisSeason<SpentTooLate>().Jade
        : 0;

    /// <summary>Diamonds spent on the season's last day, which don't count.</summary>
    private sealed class SpentTooLate
    {
        public int Jade;
    }
}
