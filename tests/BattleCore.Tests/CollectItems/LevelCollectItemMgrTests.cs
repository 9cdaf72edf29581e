/*
 * Checks what lies on the ground through the level's collectible index. The first test follows a
 * drop from a wolf's death to the player's experience. The second fills the level to its limit and
 * adds one more.
 */
namespace BattleCore.Tests.CollectItems;

public class LevelCollectItemMgrTests
{
    [Fact]
    public void Monsters_drop_experience_that_the_player_picks_up()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        var ground = run.Battle.Context.levelMapGrid2dMgr.CollectDataIndexer;
        run.RunTo(1);
        var wolf = run.Logic.m_monsterMgr!.GetMonsterByCfgID(TestTables.Wolf)!;
        var place = wolf.Position;
        TestBattle.Hit(wolf, 500, run.Player);
        // Three units away is out of pick-up reach, so the drop stays on the ground until the
        // player returns.
        run.Player.Position = place + new TSVector(3, 0, 0);
        run.RunTo(1.3f);
        Assert.Equal(1, ground.m_totalEntityCount);
        Assert.Equal(0, run.Player.ActorData.Exp);

        run.Player.Position = place;
        run.RunTo(1.6f);
        Assert.Equal((0, 5), (ground.m_totalEntityCount, run.Player.ActorData.Exp));
    }

    /// <summary>The limits are four collectibles in the level and two in a cell. One more is merged with those of its cell.</summary>
    [Fact]
    public void Too_many_collectibles_are_merged_into_one()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Plain));
        var ground = run.Battle.Context.levelMapGrid2dMgr.CollectDataIndexer;
        var place = new TSVector(20, 0, 20);
        // Items 1 and 2 land in one cell, and the other two in the opposite corner, which fills
        // the level's limit of four.
        for (var i = 0; i < 4; i++)
            run.Logic.CreateCollectItem(TestMaps.Experience, i < 2 ? place : -1 * place, run.Player, 0);

        run.RunTo(0.2f);
        run.Logic.CreateCollectItem(TestMaps.Experience, place, run.Player, 0);
        run.RunTo(0.4f);
        // The fifth item finds both the level and its cell full. The cell still holds items 1 and
        // 2, and the total stays at four.
        Assert.Equal([1, 2], ground.GetGridExpCollectList(new TSVector2(20, 20))!.Select(item => (int)item.ItemId).Order());
        Assert.Equal(4, ground.m_totalEntityCount);
    }
}
