/*
 * Checks the rules of two small games on their own, without a session. The road cases build a
 * JieMiBoard from digit strings, one digit per tile in row order, and ask whether the road from
 * tile 0 reaches EndIndex. The tower cases play a TowerGame floor by floor, where each step enters
 * a floor and then resolves it.
 */
using Q9Game;

namespace GameLogic.Tests.Trial;

public class MiniGameRulesTests
{
    [Theory]
    [InlineData("131000", "113000", 2, true)]
    [InlineData("131000", "153000", 2, true)] // Five quarter turns equal one.
    [InlineData("131000", "103000", 2, false)]
    [InlineData("131000", "111000", 2, false)] // The end tile faces away.
    [InlineData("133100", "111300", 3, false)] // Roads don't wrap into the next row.
    [InlineData("150021", "100003", 5, true)]
    [InlineData("031000", "113000", 2, false)]
    public void Road_tiles_connect_only_where_both_sides_are_open(string tiles, string turns, int end, bool isSolved) =>
        Assert.Equal(isSolved, JieMiBoard.Create(new() { Row = 2, Col = 3, EndIndex = end, DataString = tiles, RotateDataString = turns })!.IsSolved);

    /// <summary>
    /// Tiles 1 and 2 both lead from 0 to 3. The answer leaves out the start tile.
    /// </summary>
    [Fact]
    public void Of_two_roads_the_one_found_last_is_taken() =>
        Assert.Equal([2, 3], JieMiBoard.Create(new() { Row = 2, Col = 2, EndIndex = 3, DataString = "2222", RotateDataString = "1203" })!.FindRoad());

    [Theory]
    [InlineData("1 2 3", 31, true)] // Collected booty counts once.
    [InlineData("2 1 3", 26, true)]
    [InlineData("1 3", 10, false)]
    public void Equal_power_wins_and_less_loses(string order, long power, bool isWon)
    {
        // In order 1, 2, 3 the tie at 5 wins and gives 10, the booty doubles it to 20, and 11 more
        // make 31. In order 2, 1, 3 it is 10, 15, 26. Without the booty, 10 loses to 11.
        var game = new TowerGame(new() { PlayerInitFight = 5, PlayerInitTowerID = 1, PlayerInitTowerLayer = 1 },
        [
            new() { TowerID = 1, layer = 1 },
            new() { TowerID = 2, layer = 1, MonsterID = 1, MonsterFight = 5 },
            new() { TowerID = 2, layer = 2, BootyEquipID = 1, BootyFightType = 1, BootyFight = 2 },
            new() { TowerID = 2, layer = 3, MonsterID = 1, MonsterFight = 11 },
        ]);
        foreach (var layer in order.Split(' ').Select(uint.Parse))
        {
            game.EnterFloor(game.EnemyFloors.Single(floor => floor.Row.layer == layer));
            game.ResolveFloor();
        }

        Assert.Equal((power, isWon, !isWon), (game.Power, game.IsWon, game.IsLost));
        Assert.DoesNotContain(game.OwnFloors, floor => floor.HasBooty);
    }
}
