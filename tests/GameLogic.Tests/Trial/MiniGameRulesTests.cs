using Q9Game;

namespace GameLogic.Tests.Trial;

public class MiniGameRulesTests
{
    [Theory]
    [InlineData("131000", "113000", 2, true)]
    [InlineData("131000", "153000", 2, true)] // five quarters are one
    [InlineData("131000", "103000", 2, false)]
    [InlineData("131000", "111000", 2, false)] // the end faces away
    [InlineData("133100", "111300", 3, false)] // no road wraps into the next row
    [InlineData("150021", "100003", 5, true)]
    [InlineData("031000", "113000", 2, false)]
    public void The_road_needs_both_sides_open(string tiles, string turns, int end, bool isSolved) =>
        Assert.Equal(isSolved, JieMiBoard.Create(new() { Row = 2, Col = 3, EndIndex = end, DataString = tiles, RotateDataString = turns })!.IsSolved);

    [Fact]
    public void Of_two_roads_the_hero_takes_the_one_that_is_found_last() =>
        Assert.Equal([2, 3], JieMiBoard.Create(new() { Row = 2, Col = 2, EndIndex = 3, DataString = "2222", RotateDataString = "1203" })!.FindRoad());

    [Theory]
    [InlineData("1 2 3", 31, true)] // booty that was taken doesn't come back
    [InlineData("2 1 3", 26, true)]
    [InlineData("1 3", 10, false)]
    public void Equal_power_wins_and_less_loses(string order, long power, bool isWon)
    {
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
