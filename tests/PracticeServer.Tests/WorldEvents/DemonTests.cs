using System.Text.Json;
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.WorldEvents;

public sealed class DemonTests : ServerTest
{
    private const uint c_demon = 27010, c_follower = 27011;

    /// <summary>No stage follows the last one that day, so its limit would waste the other hunts, and those of a warrant.</summary>
    [Fact]
    public void Followers_in_the_last_stage_can_be_fought_up_to_the_days_limit()
    {
        const int stages = 3, daily = 5;
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.GrowTo(25);
            var demon = RequestDispatcher.Features.OfType<JiangHuBossRules>().Single();
            for (var i = 0; i < stages; i++)
                Admit(c_demon);

            for (var i = 0; i < daily; i++)
                Admit(c_follower);

            Assert.Throws<Refusal>(() => Admit(c_follower));

            void Admit(uint level) => demon.Admit(player, Tables<LevelBaseConfig>.Get(row => row.LevelID == level));
        });
    }

    /// <summary>In an earlier version the cave, and the bounties whose points buy warrants, opened long before level 25.</summary>
    [Fact]
    public void A_hero_who_has_the_cave_early_can_use_a_warrant()
    {
        const uint warrant = 28012;
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.Role.Get<OpenedFunctions>().Functions.Add((uint)FuncType.FUNC_TYPE_JIANGHU_BOSS);
            player.Give(warrant, 1);
        });
        client.Call<CSItemUseReq, CSItemUseRes>(static req => (req.ItemID, req.ItemNum) = (warrant, 1));
        OnServer(client, static player => Assert.Equal(0u, player.GetOrAddStack(warrant).Count));
    }

    /// <summary>Otherwise, the winner of a round that ended just before an update would get the reward of a lower rank.</summary>
    [Fact]
    public void A_hero_keeps_his_rank_when_the_best_bot_deals_more_than_before()
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.Role.Features["MapBossBest"] = JsonElement.Parse("""{"Damage":336001}""");
            var board = RequestDispatcher.Features.OfType<JiangHuBossRules>().Single().Boards.Single();
            Assert.Equal((player.Role, 1), board.GetPlaces(Server).Single());
        });
    }
}
