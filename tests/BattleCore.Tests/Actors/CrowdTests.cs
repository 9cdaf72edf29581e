/*
 * Measures the memory allocated by a large battle that is already running. Run advances the clock
 * and the simulation frame by frame, and Allocated compares the thread's allocation counter before
 * and after such a run.
 */
namespace BattleCore.Tests.Actors;

public class CrowdTests
{
    /// <summary>Garbage collections would make the game stutter.</summary>
    [Fact]
    public void A_running_battle_of_200_actors_allocates_nothing()
    {
        using var battle = new TestBattle(record: false);
        battle.Context.IsSupportJob = false;
        var player = battle.AddPlayer();
        for (var i = 0; i < 200; i++)
            battle.AddMonster(TestTables.Wolf, new TSVector(i % 20 - 10, 0, i / 20 + 3));

        // These 20 seconds let lists and caches grow before anything is measured.
        Run(600);

        // Lists may still grow, but two seconds without any allocation must follow soon.
        Assert.Contains(Enumerable.Range(0, 20), _ => Allocated(60) == 0);
        // Shows that wolves were still moving, so the result doesn't come from an idle crowd.
        Assert.Contains(battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef), wolf => wolf.CurrState == ActorStateID.Move);

        long Allocated(int frames)
        {
            // This counter covers the current thread alone; work on other threads would go
            // unnoticed.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Run(frames);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                battle.Input.SetInputMoveCmd(player, true, 3000);
                TestDriver.Instance.Time += TestBattle.FrameTime;
                battle.Step.UpdateStep();
            }
        }
    }
}
