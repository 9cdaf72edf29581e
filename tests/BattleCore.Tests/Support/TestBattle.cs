/*
 * Wraps the creation, running and destruction of a battle for tests and benchmarks. The
 * constructor creates the context, registers the level's rules, creates the battle and, if wanted,
 * starts the level. After that, RunTo moves the simulated clock and steps the battle, while
 * AddPlayer, AddMonster and Hit set up what happens in it. Time and reported errors live in
 * TestDriver.Instance, outside the battle.
 */
namespace BattleCore.Tests;

/// <summary>A battle in a level without rules, with a simulated clock.</summary>
public sealed class TestBattle : IDisposable
{
    public const int Fps = 30;
    public const float FrameTime = 1f / Fps;

    public readonly BattleContext Context;
    public readonly Battle Battle;
    public readonly BattleRuntimeInput Input = new();
    public readonly BattleStep Step;

    /// <param name="supportJob">Whether jobs run on a worker thread. On a busy machine, each frame then waits for both threads to get their turn.</param>
    public TestBattle(
        BattleStep? step = null, Func<BattleContext, BattleLevelLogic>? level = null, bool start = true, bool record = true, bool supportJob = false)
    {
        // Drops the errors of earlier battles. The clock isn't reset, so a test that needs a
        // certain time sets it before creating the battle.
        TestDriver.Instance.Errors.Clear();
        Context = BattleCoreMgr.CreateContext(Fps, 1234, 0);
        Context.IsSupportJob = supportJob;
        // Registered for the type that Param uses. A level passed in replaces the empty one.
        Context.levelLogicFactory.Reg(LevelLogicType.NormalLevelType, level ?? (context => new EmptyLevel(context)));
        Battle = BattleCoreMgr.CreateBattle(Context)!;
        Step = step ?? new BattleStep();
        if (start)
            Check(Battle.StartLevel(Param(record), Input, Step), "the level doesn't start");
    }

    public static StartLevelParam Param(bool record = true) =>
        new() { LevelType = LevelLogicType.NormalLevelType, m_levelID = 1, m_needRecordInputSet = record };

    /// <summary>Runs the battle until this frame and its job have ended.</summary>
    public void RunTo(uint frameId)
    {
        // Counts frames and not updates, because rounding of the clock can make an update start no
        // frame. The number is absolute: if it has been reached, nothing runs.
        while (Step.CurrFrameId < frameId)
        {
            TestDriver.Instance.Time += FrameTime;
            Step.UpdateStep();
            // The next frame can't start while the job of this one is running.
            WaitForJob();
        }
    }

    public PlayerEntity AddPlayer(
        ulong roleId = 1, TSVector position = default, Action<PlayerCreateParam>? more = null, ActorEntitySide side = ActorEntitySide.SideAtk)
    {
        var param = new PlayerCreateParam { roleId = roleId, weaponID = 1, HP = 200 };
        param.m_baseAttrData.MaxHP = 200;
        param.m_baseAttrData.HpCount = 1;
        param.m_baseAttrData.MaxMP = 10;
        param.m_baseAttrData.MoveSpeed = 3;
        // Comes last, so that the caller can change the defaults above.
        more?.Invoke(param);
        return (PlayerEntity)Add(ActorEntityCreateData.CreatePlayerCreateData(param, side), position)!;
    }

    public MonsterEntity AddMonster(uint id, TSVector position = default, MonsterCreateParam? param = null)
    {
        (param ??= new MonsterCreateParam()).m_monsterID = id;
        return (MonsterEntity)Add(ActorEntityCreateData.CreateMonsterCreateData(param, ActorEntitySide.SideDef), position)!;
    }

    /// <summary>
    /// Places the actor facing along positive z. The result is null if the manager creates no
    /// actor; AddPlayer and AddMonster expect that not to happen.
    /// </summary>
    public ActorEntity? Add(ActorEntityCreateData data, TSVector position)
    {
        data.SetBornPos(position, TSVector.forward);
        return Context.actorMgr.CreateActorEntity(data, isStartActor: false);
    }

    /// <summary>Damages the target like a skill does.</summary>
    public static void Hit(ActorEntity target, int damage, ActorEntity? caster = null) =>
        ActorEntityEventHelper.SendSkillImpacted(target, caster, new DamageInfo { damage = damage }, new SkillImpactData(), null);

    public void WaitForJob()
    {
        // The delegate is created only if there is a job to wait for, so a frame without one
        // allocates nothing here. A job that hangs fails after a minute instead of blocking the
        // run.
        if (Step.IsNeedWaitPrevFrameJob())
            Check(SpinWait.SpinUntil(() => !Step.IsNeedWaitPrevFrameJob(), TimeSpan.FromMinutes(1)), "the job doesn't end");
    }

    /// <summary>
    /// If a job is still running, the level is released later, as BattleStepTests shows.
    /// </summary>
    public void Dispose() => BattleCoreMgr.DestroyBattle(Battle);

    /// <summary>Replaces the test framework's assertions, because the benchmarks use this class, too.</summary>
    private static void Check(bool condition, string error)
    {
        if (!condition)
            throw new InvalidOperationException(error);
    }

    private sealed class EmptyLevel(BattleContext context) : BattleLevelLogic(context);
}
