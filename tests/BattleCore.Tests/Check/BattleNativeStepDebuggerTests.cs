/*
 * Runs a battle beside the debugger's parallel simulation, with and without job support. The test
 * class is itself the debugger's host: it supplies the start data and counts requests to save a
 * record. The count must stay at zero until the hero is moved by hand.
 */
using System.Diagnostics.CodeAnalysis;

namespace BattleCore.Tests;

public sealed class BattleNativeStepDebuggerTests : IStepDebugHost
{
    private int m_saved;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_parallel_simulation_matches_until_the_battle_is_manipulated(bool supportJob)
    {
        var input = new BattleRuntimeInput();
        var step = new BattleStep();
        var battle = ArenaLevel.Start(input, step, 2, supportJob);
        var debugger = new BattleNativeStepDebugger(this);
        Assert.True(debugger.Init(battle));

        var hero = battle.Context.actorMgr.GetPlayerEntityList()[0];
        Run(300);
        Assert.Equal(0, m_saved);
        // This bypasses the input commands, so the parallel simulation can't reproduce it and the
        // two must differ.
        hero.Position += TSVector.right;
        Run(320);
        Assert.Equal(1, m_saved);
        BattleCoreMgr.DestroyBattle(battle);
        debugger.Destroy();

        void Run(uint lastFrame)
        {
            while (step.CurrFrameId < lastFrame)
            {
                input.SetInputMoveCmd(hero, true, (ushort)(step.CurrFrameId * 100));
                if (step.CurrFrameId % 20 == 0)
                    input.SendSkillCmd(hero, TestTables.Strike);

                TestDriver.Instance.Time += TestBattle.FrameTime;
                step.UpdateStep();
                // The previous frame's job must finish before the next input and step.
                Assert.True(SpinWait.SpinUntil(() => !step.IsNeedWaitPrevFrameJob(), Timeouts.Default));
            }
        }
    }

    bool IStepDebugHost.CopyStartParam(Battle battle, [NotNullWhen(true)] out StartLevelParam? startParam, out int randomSeed)
    {
        // The 2 must match the one given to ArenaLevel.Start, or the simulations would start
        // differently.
        startParam = ArenaLevel.Param(2);
        randomSeed = ArenaLevel.Seed;
        return true;
    }

    void IStepDebugHost.SaveCurBattleRecord() => m_saved++;
}
