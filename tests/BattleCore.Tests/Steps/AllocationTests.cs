namespace BattleCore.Tests;

public class AllocationTests
{
    [Fact]
    public void A_frame_of_a_running_battle_allocates_nothing()
    {
        using var battle = new TestBattle();
        battle.Context.IsSupportJob = false;
        PlayerEntity hero = battle.AddPlayer();
        Run(600);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(300);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.InRange(battle.Step.CurrFrameId, 890u, 900u);

        void Run(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                battle.Input.SetInputMoveCmd(hero, true, 3000);
                TestDriver.Instance.Time += TestBattle.FrameTime;
                battle.Step.UpdateStep();
            }
        }
    }
}
