using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests;

public sealed class QuickTourTests : ServerTest
{
    private const uint c_stamina = 100;

    /// <summary>
    /// Holds what a point of stamina brings on a quick tour against what it brought before the last victory, and against winning that level again.
    /// </summary>
    [Fact]
    public void A_victory_never_makes_tours_worth_less_and_a_fight_is_worth_more()
    {
        using var client = Enter("hero");

        // At the last level no other rises and brings stamina, so what is gone is the price.
        OnServer(client, static player => player.GrowTo(Tables<PlayerExpConfig>.Rows.Count));
        Dictionary<BootyItemType, double> last = [];
        foreach (var level in Progress.Chapters)
        {
            Dictionary<BootyItemType, double> fight = [], tour = [];
            OnServer(client, player =>
            {
                player.Role.Get<Progress>().Won[level.LevelID] = 1;
                player.Role.Base.Stma = c_stamina;
                fight = WorthOf(LevelRules.Reward(player, level).Select(static prize => (prize.Type, (int)prize.Count)), (uint)level.OpenConsumeTiLi);
            });
            var found = client.Call<CSDrawQuickTourBootyReq, CSDrawQuickTourBootyRes>().BootyList;
            OnServer(client, player => tour = WorthOf(
                found.AwardItem.Select(static award => ((BootyItemType)award.AwardItemType, award.AwardItemCnt)),
                c_stamina - player.Role.Base.Stma));

            Assert.All(last, loot => Assert.True(tour[loot.Key] >= loot.Value, $"after {level.LevelID} {loot} becomes {tour[loot.Key]}"));

            // Heroes travel from level 3 on. By then they have won two levels.
            if (level != Progress.Story[0])
                Assert.All(tour, loot => Assert.True(fight[loot.Key] >= loot.Value, $"{level.LevelID} brings less than {loot}"));

            last = tour;
        }
    }

    /// <returns>What a point of stamina has brought, by kind.</returns>
    private static Dictionary<BootyItemType, double> WorthOf(IEnumerable<(BootyItemType Type, int Count)> loot, uint stamina) =>
        loot.GroupBy(static prize => prize.Type).ToDictionary(static kind => kind.Key, kind => (double)kind.Sum(static prize => prize.Count) / stamina);
}
