/*
 * Checks the map from two sides: the window of tiles that LevelMapCtrl keeps around a bound
 * player, and the obstacles that a started level puts into the collision grid.
 */
namespace BattleCore.Tests.Map;

public class LevelMapCtrlTests
{
    [Fact]
    public void Map_tiles_follow_the_player_and_are_the_same_when_he_returns()
    {
        using var battle = new TestBattle();
        var map = new LevelMapCtrl(battle.Context);
        Assert.True(map.Init(TestMaps.Plain));
        var player = battle.AddPlayer();
        map.BindPlayer(player);
        map.Update();
        // Fetched once and checked again after later updates, so the test also relies on Update
        // changing this same collection.
        var seen = map.GetViewMapDatas(player.ActorID);
        Assert.Equal([.. Tiles(-1, 1)], seen.Select(tile => (tile.GridIdxPosX, tile.GridIdxPosY)));
        var home = map.GetMapDataByMapIdxPos(0, 0)!;

        player.Position = new TSVector(100, 0, 0);
        map.Update();
        // Moving 100 units shifts the middle column from 0 to 10, so a tile is ten units wide. The
        // window stays three by three.
        Assert.Equal([.. Tiles(9, 11)], seen.Select(tile => (tile.GridIdxPosX, tile.GridIdxPosY)));
        Assert.Equal(0u, home.IndexNum);
        player.Position = TSVector.zero;
        map.Update();
        Assert.Contains(home, seen);

        static IEnumerable<(int, int)> Tiles(int minX, int maxX) =>
            Enumerable.Range(minX, maxX - minX + 1).SelectMany(_ => Enumerable.Range(-1, 3), (x, y) => (x, y));
    }

    [Theory]
    [InlineData(1, 0, 1, 0, 2.5f)] // A stone.
    [InlineData(8, 5, 1, 0, 9.5f)] // The walls are half a unit behind the border.
    [InlineData(5, -13, 0, -1, 14.5f)]
    public void Stones_and_map_borders_block_movement(int x, int z, int dirX, int dirZ, float wall)
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        run.RunTo(0.1f);
        var mask = run.Player.MoveColliderMask;
        Assert.True(run.Battle.Context.levelMapGrid2dMgr.CircleCast(new TSVector2(x, z), FP.EN1, new TSVector2(dirX, dirZ), 2, mask, out var hit));
        // The absolute value lets one column serve both directions: a wall at -14.5 is given as
        // 14.5.
        Assert.Equal(wall, MathF.Round(MathF.Abs((dirX != 0 ? hit.point.x : hit.point.y).AsFloat()), 2));
    }
}
