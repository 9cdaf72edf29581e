/*
 * Tests how a star bead grows by consuming another, how it treats an unknown attribute, and how a
 * worn bead affects a star map's power. The first two tests need nothing but StarBead objects and
 * their entries; the last one prepares a player on the practice server and goes through the star
 * map managers.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.HeroGrowth;

public class StarBeadTests : SessionTest
{
    /// <summary>
    /// The cases cover a meal too small for a level, one that lifts the eater from 1 to 9 at once,
    /// and one that reaches level 10. The rest stays as experience, as the 1660 at level 10 show.
    /// </summary>
    [Theory]
    [InlineData(6, 3, 6, 184)]
    [InlineData(1, 10, 9, 40)]
    [InlineData(9, 10, 10, 1660)]
    public void A_consumed_star_bead_gives_the_shown_experience(int eaterLevel, int foodLevel, int grown, int left)
    {
        const int blue = 20213;
        var (eater, food) = (new StarBead { Kind = blue, Level = eaterLevel }, new StarBead { Kind = blue, Level = foodLevel });
        // The forecast has to be made first, because Devour changes the level and experience it
        // starts from.
        var promised = eater.Entry().GetLevelWith(food.Entry().GetConsumedExp());
        eater.Devour(food);
        Assert.Equal((grown, grown, left), (promised, eater.Level, eater.Exp));
    }

    [Fact]
    public void A_star_beads_attribute_from_a_later_version_counts_for_nothing()
    {
        // The cast makes an attribute type that the enum does not define. It is skipped when the
        // entry counts its extras, which leaves Damage.
        var bead = new StarBead { Kind = 20213, Extras = { [(ActorAttrDataType)1_000_000] = 3, [ActorAttrDataType.Damage] = 1 } };
        Assert.Equal(1, bead.Entry().ExtraAttrCnt);
    }

    [Fact]
    public void Star_beads_count_for_a_star_maps_power_but_not_for_its_attribute_list()
    {
        const int map = 1;
        const uint starSand = 20201, bead = 20215;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(24);
            player.Give(Prize.Gold(20000), Prize.Goods(starSand, 60), new(BootyItemType.BOOTY_ITEM_TYPE_ADD_STAR_MAP_BEAD, bead, 1));
        });
        Settle();
        var (data, net) = (StarMapDataMgr.Instance, StarMapNetMgr.Instance);
        // Levels the map up until a place for a bead is open; below 0 there is none. The goods
        // given above must last that long.
        while (data.GetNowInlayInStarMap(map) < 0)
        {
            net.StarMapLvUpReq(map);
            Settle();
        }

        var bare = data.GetStarMapFightValue(map);
        net.StarMapWearBeadReq(map, 1, data.LooseBeads.Single().GID);
        Settle();
        Assert.True(data.GetStarMapFightValue(map) > bare);
        // The list still adds up to the power without the bead, although the line above has just
        // shown that the map's power rose.
        Assert.Equal(bare, Strength.FightValue(data.GetCurLevelPropertyList(map)));
    }
}
