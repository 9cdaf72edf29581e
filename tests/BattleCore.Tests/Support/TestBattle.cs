namespace BattleCore.Tests;

/// <summary>A battle in a level without rules, stepped by the test's clock.</summary>
public sealed class TestBattle : IDisposable
{
    public const int Fps = 30;
    public const float FrameTime = 1f / Fps;

    public readonly BattleContext Context;
    public readonly Battle Battle;
    public readonly BattleRuntimeInput Input = new();
    public readonly BattleStep Step;

    public TestBattle(BattleStep? step = null, Func<BattleContext, BattleLevelLogic>? level = null, bool start = true)
    {
        TestDriver.Instance.Errors.Clear();
        Context = BattleCoreMgr.CreateContext(Fps, 1234, 0);
        Context.levelLogicFactory.Reg(LevelLogicType.NormalLevelType, level ?? (context => new EmptyLevel(context)));
        Battle = BattleCoreMgr.CreateBattle(Context)!;
        Step = step ?? new BattleStep();
        if (start)
            Assert.True(Battle.StartLevel(Param(), Input, Step));
    }

    public static StartLevelParam Param() => new() { LevelType = LevelLogicType.NormalLevelType, m_needRecordInputSet = true };

    /// <summary>Steps until this frame has run and its job has ended.</summary>
    public void RunTo(uint frameId)
    {
        while (Step.CurrFrameId < frameId)
        {
            TestDriver.Instance.Time += FrameTime;
            Step.UpdateStep();
            WaitForJob();
        }
    }

    public void WaitForJob() => Assert.True(SpinWait.SpinUntil(() => !Step.IsNeedWaitPrevFrameJob(), 10000));

    public void Dispose() => BattleCoreMgr.DestroyBattle(Battle);

    private sealed class EmptyLevel(BattleContext context) : BattleLevelLogic(context);
}
