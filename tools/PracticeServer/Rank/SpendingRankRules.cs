/*
 * Ranks heroes by the diamonds they spent this season and rewards the tier they held. Every
 * spending stores the hero's present tier and season in SpendingPlace. A tier from another season
 * is paid by mail at the next login or the next spending, whichever comes first. Login also pushes
 * the table of tiers and prizes.
 */
using net;
using PracticeServer.Friend;
using PracticeServer.Items;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Rank;

/// <summary>Ranks by the diamonds spent in a season. The place that a hero held when he last spent is paid by mail in the next.</summary>
public sealed class SpendingRankRules : Feature
{
    private static readonly Board s_board = Board.Of(CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT, static role => role.OfSeason<Deeds>()[Deed.SpendDiamond], 2400);

    /// <summary>
    /// Ordered from the best place down, because TierOf takes the first tier that fits. Its index
    /// is what SpendingPlace keeps, so reordering the rows changes what a stored tier earns.
    /// </summary>
    private static readonly (int First, int Last, int Least, Prize[] Prizes)[] s_tiers =
    [
        (1, 1, 3000, [Prize.Goods(33002, 10), Prize.Diamond(500), Prize.Gold(50000)]),
        (2, 2, 2000, [Prize.Goods(33002, 6), Prize.Diamond(300), Prize.Gold(30000)]),
        (3, 3, 1500, [Prize.Goods(33002, 4), Prize.Diamond(200), Prize.Gold(20000)]),
        (4, 20, 300, [Prize.Goods(33001, 3), Prize.Gold(10000)]),
    ];

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CONSUM_RANK];

    public override IEnumerable<Board> Boards => [s_board];

    public override void OnRoleLogin(Player player)
    {
        PayLastSeason(player);
        player.Push<CSNotifyConsumeRankActCfg>(static push =>
        {
            foreach (var (first, last, least, prizes) in s_tiers)
            {
                var entry = push.RankActBootyCfg[push.BootyEntryNum++];
                (entry.Ranklow, entry.RankHigh, entry.MinConsume) = (first, last, least);
                entry.BootyAwardList.Show(prizes);
            }
        });
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.SpendDiamond) return;
        // Must come before the record is overwritten: it holds a single season, and an unpaid
        // prize would be lost.
        PayLastSeason(player);
        var held = player.Role.Of<SpendingPlace>();
        (held.Season, held.Tier) = (Season.Of(player.Role).Number, TierOf(player));
    }

    /// <summary>Who is short of a place leaves it vacant, and takes a lower one.</summary>
    private static int? TierOf(Player player)
    {
        var place = 0;
        foreach (var (hero, values) in s_board.Ranking(player.Server))
        {
            // Place is the last one given away. If the best hero spent 1800, he misses the least
            // sums of 3000 and 2000 and takes place 3. The next, with 1600, then finds only the
            // tier of places 4 to 20.
            var tier = Array.FindIndex(s_tiers, tier => tier.Last > place && values[0] >= tier.Least);
            // Stopping here relies on the ranking running from the highest spender down: whoever
            // follows has no more diamonds and can't fit either.
            if (tier < 0) break;
            if (hero == player.Role) return tier;
            place = Math.Max(place + 1, s_tiers[tier].First);
        }

        return null;
    }

    private static void PayLastSeason(Player player)
    {
        var held = player.Role.Of<SpendingPlace>();
        if (held.Tier is not { } tier || held.Season == Season.Of(player.Role).Number) return;
        // Cleared before the mail goes out, so the same place isn't paid twice.
        held.Tier = null;
        player.Mail("消费排行奖励|Big spenders", "这是您上期名次的奖励。|This is what your place of last week has earned.", s_tiers[tier].Prizes);
    }

    private sealed class SpendingPlace
    {
        public int Season;
        /// <summary>
        /// An index into s_tiers. Null means that the hero held no paid place or has been paid
        /// already.
        /// </summary>
        public int? Tier;
    }
}
