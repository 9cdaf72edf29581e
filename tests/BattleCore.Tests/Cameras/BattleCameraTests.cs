/*
 * Runs a level to chosen times and reads the camera box of the player's actor. One test moves the
 * player and checks the delay and the clamping at the border, the other changes the view and
 * samples its width.
 */
namespace BattleCore.Tests.Cameras;

/// <summary>The level is 20 wide and 40 high, and the camera shows 7.5 by 13.34 of it.</summary>
public class BattleCameraTests
{
    [Fact]
    public void The_camera_follows_close_behind_and_stays_within_the_border()
    {
        using var run = new LevelRun(LevelRun.Param());
        var box = run.Battle.Battle.CameraMgr.GetBattleCameraEntity(run.Player.ActorID)!.m_cameraBox;
        run.RunTo(0.1f);
        run.Player.Position = new TSVector(3, 0, 2);
        run.RunTo(0.14f);
        Assert.Equal(new TSVector(3 - FP.Half, 0, 2 - FP.Half), box.m_centerPos, Near);
        run.RunTo(2);
        Assert.Equal(run.Player.Position, box.m_centerPos, Near);

        run.Player.Position = new TSVector(100, 0, -100);
        run.RunTo(2.1f);
        // The centre stops half a view inside the level: x at 10 - 3.75 = 6.25 and z at 6.67 - 20
        // = -13.33.
        Assert.Equal(new TSVector(10 - box.m_width / 2, 0, box.m_height / 2 - 20), box.m_centerPos, Near);
    }

    [Fact]
    public void A_wider_camera_view_is_interpolated_in_and_out()
    {
        using var run = new LevelRun(LevelRun.Param());
        run.RunTo(0.1f);
        var box = run.Battle.Battle.CameraMgr.GetBattleCameraEntity(run.Player.ActorID)!.m_cameraBox;
        run.Battle.Battle.CameraMgr.ChangeLevelView(1);
        Assert.Equal([12, 15, 11, 7], new[] { 0.7f, 1.6f, 2.5f, 3.4f }.Select(time =>
        {
            // Each sample advances the battle before reading the box, so the times must ascend.
            run.RunTo(time);
            return box.m_width.AsInt();
        }));
    }

    private static bool Near(TSVector a, TSVector b) => TSVector.Distance(a, b) < FP.EN2 * 5;
}
