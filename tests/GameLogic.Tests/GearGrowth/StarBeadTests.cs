/*
 * Tests star beads from two sides: the experience one bead gains by consuming another, and what a
 * worn bead adds to a star map's power. The first test works on bare StarBead objects, while the
 * second prepares a player on the practice server and then acts through the client's managers.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.GearGrowth;

public class StarBeadTests : SessionTest
{
    [Fact]
    public void A_consumed_star_bead_gives_the_shown_experience()
    {
        const int blue = 20213;
        var (eater, food) = (new StarBead { Kind = blue, Level = 6 }, new StarBead { Kind = blue, Level = 3 });
        // The promise is read before the food is consumed. The eater stays at level 6, so the
        // whole amount must turn up in its Exp.
        var promised = food.Entry().GetConsumedExp();
        eater.Devour(food);
        Assert.Equal((6, promised), (eater.Level, eater.Exp));
    }

    [Fact]
    public void Star_beads_count_for_a_star_maps_power_but_not_for_its_attribute_list()
    {
        const int map = 1;
        const uint starSand = 20201, bead = 20215;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(15);
            player.Give(Prize.Gold(20000), Prize.Goods(starSand, 60), new(BootyItemType.BOOTY_ITEM_TYPE_ADD_STAR_MAP_BEAD, bead, 1));
        });
        Settle();
        var (data, net) = (StarMapDataMgr.Instance, StarMapNetMgr.Instance);
        // A negative result means that no place for a bead is open yet. The sand and gold given
        // above have to last until one opens, or the loop does not end.
        while (data.GetNowInlayInStarMap(map) < 0)
        {
            net.StarMapLvUpReq(map);
            Settle();
        }

        var bare = data.GetStarMapFightValue(map);
        net.StarMapWearBeadReq(map, 1, data.LooseBeads.Single().GID);
        Settle();
        Assert.True(data.GetStarMapFightValue(map) > bare);
        Assert.Equal(bare, Strength.FightValue(data.GetCurLevelPropertyList(map)));
    }
}
