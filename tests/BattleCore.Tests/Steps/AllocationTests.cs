/*
 * Checks that frames of a battle that has warmed up allocate no managed memory. Each test runs
 * long enough for buffers and pools to grow, then compares the thread's allocation counter before
 * and after more frames. The counter covers the calling thread only, so both battles run without
 * job support.
 */
namespace BattleCore.Tests;

public class AllocationTests
{
    [Fact]
    public void A_frame_of_a_running_battle_allocates_nothing()
    {
        using var battle = new TestBattle();
        var hero = battle.AddPlayer();
        Run(600);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(300);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Proves that frames were really measured: of the 900 updates, at most 10 may have started
        // no frame.
        Assert.InRange(battle.Step.CurrFrameId, 890u, 900u);

        // Drives the step directly and sends a move command before each update, so that the input
        // path is measured, too.
        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                battle.Input.SetInputMoveCmd(hero, true, 3000);
                TestDriver.Instance.Time += TestBattle.FrameTime;
                battle.Step.UpdateStep();
            }
        }
    }

    /// <summary>Runs a level with two hundred wolves that push each other around a hero.</summary>
    [Fact]
    public void A_frame_of_a_crowded_level_allocates_nothing()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Crowd));
        run.RunTo(30);
        Assert.InRange(run.Battle.Context.actorMgr.GetAllActors().Count, 200, 210);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Runs from second 30 to second 35, which is 5 * 30 = 150 frames.
        run.RunTo(35);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
