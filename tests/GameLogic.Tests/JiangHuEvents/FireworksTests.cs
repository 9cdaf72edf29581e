/*
 * Checks when the fireworks treasury may call the player: he must be able to pay for an upgrade
 * and his level must allow it.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.JiangHuEvents;

public class FireworksTests : SessionTest
{
    [Fact]
    public void The_treasury_calls_only_for_a_hero_who_may_feed_it()
    {
        const uint saltpetre = 28024;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(12);
            player.Give(saltpetre, 20);
            player.Give(Prize.Gold(5000));
        });
        Settle();
        var works = JiangHuFireworkDataMgr.Instance;
        Assert.True(works.CheckIsCanUp());

        JiangHuFireworkNetMgr.Instance.FireworksBoxTenUpgradeReq();
        Settle();
        Assert.Equal((2, false), (works.Box.FireworksBoxLevel, works.CheckIsCanUp()));

        // Nothing but the level is raised here, so it was the level that held the box at 2, not a
        // lack of goods.
        OnServer(static player => player.GrowTo(14));
        Settle();
        Assert.True(works.CheckIsCanUp());
    }
}
