/*
 * Checks the positions that LevelBronHelp yields for monsters, in a level started by LevelRun. One
 * test compares the points on a circle with exact places, the other draws many points and checks
 * each against the camera and the map's edges. Both first call Init with a spawn rule and a count,
 * then ask for one point after another through GetNextSpawnPoint.
 */
namespace BattleCore.Tests.SpawnPoints;

public class LevelBronHelpTests
{
    [Fact]
    public void Spawn_points_on_a_circle_are_evenly_spaced()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Plain));
        var places = new LevelBronHelp(run.Logic);
        places.Init(TestMaps.Circle, 4);
        // Four points on a circle of radius 5 are 90 degrees apart. The fifth request starts over
        // at the first point.
        var expected = new (float X, float Z)[] { (0, 5), (-5, 0), (0, -5), (5, 0), (0, 5) };
        foreach ((var x, var z) in expected)
        {
            (var found, var pos) = GetNextSpawnPoint(run, places);
            Assert.True(found);
            // Rounding to two decimals absorbs the small errors of fixed-point trigonometry.
            Assert.Equal((x, z), (MathF.Round(pos.x.AsFloat(), 2), MathF.Round(pos.z.AsFloat(), 2)));
        }
    }

    [Theory]
    [InlineData(TestMaps.Field)]
    [InlineData(TestMaps.Plain)]
    public void Monsters_appear_out_of_sight_and_on_the_map(uint level)
    {
        using var run = new LevelRun(LevelRun.Param(level: level));
        run.RunTo(0.1f);
        // Near the corner of the field, which ends at x = 9 and z = 14, many places around the
        // player would be off the map. The battle then runs on to second 2 before the camera is
        // used.
        run.Player.Position = new TSVector(6, 0, 8);
        run.RunTo(2);
        var camera = run.Battle.Context.battle.CameraMgr.GetBattleCameraEntity(run.Player.ActorID)!;
        var places = new LevelBronHelp(run.Logic);
        places.Init(TestMaps.OutOfSight, 200);
        var count = 0;
        for (var i = 0; i < 200; i++)
        {
            (var found, var pos) = GetNextSpawnPoint(run, places);
            // A request may fail, and its position means nothing then. The range checked at the
            // end limits such failures to 50 of 200, so the test can't pass without testing
            // points.
            if (!found)
                continue;

            count++;
            Assert.False(camera.CheckPosInBox(pos, false), pos.ToString());
            // Only Field is checked for edges; on Plain any place out of sight will do.
            Assert.True(level == TestMaps.Plain || (FP.Abs(pos.x) <= 9 && FP.Abs(pos.z) <= 14), pos.ToString());
        }

        Assert.InRange(count, 150, 200);
    }

    private static (bool Found, TSVector Pos) GetNextSpawnPoint(LevelRun run, LevelBronHelp places)
    {
        var pos = TSVector.zero;
        var center = TSVector.zero;
        return (places.GetBronVector(run.Player, ref pos, ref center, checkIsBox: true), pos);
    }
}
