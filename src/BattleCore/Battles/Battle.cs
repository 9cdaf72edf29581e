using ZorGame;

namespace BattleCore;

/// <summary>One battle: its systems in their fixed order, its level, its recorded commands and its result.</summary>
public sealed class Battle(BattleContext context)
{
    private readonly BattleContext m_context = context;
    private readonly List<BattleSystem> m_listSystem = [];
    private readonly InputCmdDataSet m_inputSet = new();
    private readonly BattleRuntimeCheckSnap m_snap = new();
    private BattleStep? m_step;
    private BattleLevelLogic? m_logic;
    private BattleEndReason m_battleFinshReason;
    private FP m_endTime;
    private bool m_hasProcessBattleFin;
    private bool m_needRecordInputSet;

    public bool IsBattleWin { get; set; }

    public BattleGmMgr GmMgr { get; private set; } = null!;

    public BattleCameraMgr CameraMgr { get; private set; } = null!;

    /// <summary>The current frame; frames are counted from 1.</summary>
    public uint m_currFrameId { get; private set; }

    public BattleContext Context => m_context;

    public BattleStep? BattleStep => m_step;

    public InputCmdDataSet InputSet => m_inputSet;

    public BattleEndReason BattleEndReason => m_battleFinshReason;

    public bool IsStartBattle => m_logic is not null;

    /// <summary>Whether the last frame's job is still waiting or running.</summary>
    public bool IsJobPending => m_step is not null && m_step.IsNeedWaitPrevFrameJob();

    /// <summary>Creates and starts the systems. Their order is part of the simulation. False when one of them can't start.</summary>
    public bool Create()
    {
        m_context.battleStat = Add(new BattleStat());
        m_context.globalAttr = Add(new BattleContextGlobalAttr());
        m_context.timerMgr = Add(new FTimerMgr());
        m_context.battleLevel = Add(new BattleLevel());
        m_context.actorMgr = Add(new ActorEntityMgr());
        m_context.agentMgr = Add(new MoveAgentMgr());
        m_context.damageHelper = new SkillDamageHelper(m_context);
        m_context.shootUtil = new SkillShootUtil(m_context);
        m_context.bulletMgr = Add(new BulletMgr());
        m_context.levelMapGrid2dMgr = Add(new LevelMapGrid2dMgr());
        m_context.levelMapGridLinkMgr = Add(new LevelMapGridLinkMgr());
        GmMgr = Add(new BattleGmMgr());
        CameraMgr = Add(new BattleCameraMgr());
        m_context.actorSnapshotMgr = Add(new ActorSnapshotMgr());

        foreach (var system in m_listSystem)
        {
            if (system.Init(this))
                continue;

            Destroy();
            return false;
        }

        IsBattleWin = false;
        return true;
    }

    /// <summary>Starts the level given by the parameters. If it returns false, the host must destroy the battle.</summary>
    public bool StartLevel(StartLevelParam startParam, BattleInput input, BattleStep step)
    {
        input.Init(m_context);
        step.Init(this);
        m_context.input = input;
        m_step = step;
        return DoStartLevel(startParam);
    }

    /// <summary>Simulates one frame. Called by the step between BeginFrame and EndFrame of the input.</summary>
    public void FixedUpdate(uint frameId)
    {
        m_currFrameId = frameId;
        foreach (var system in m_listSystem)
            system.CallFixedUpdate();

        m_logic!.Update();

        if (m_hasProcessBattleFin)
            return;

        if (m_needRecordInputSet)
            m_context.input.CollectFrameInputSet(m_inputSet, frameId);

        if (m_context.IsBattleFinish)
            ProcessBattleFin();
    }

    /// <summary>Runs the frame's job, possibly on a worker thread.</summary>
    public void JobUpdate(uint frameId)
    {
        foreach (var system in m_listSystem)
            system.CallJobUpdate();
    }

    /// <summary>Ends the battle. Only the first call sets the reason.</summary>
    public void BattleFinsh(BattleEndReason reason)
    {
        if (m_context.IsBattleFinish)
            return;

        m_context.IsBattleFinish = true;
        m_endTime = m_context.time;
        m_battleFinshReason = reason;
        IsBattleWin = reason == BattleEndReason.Reason_KillAllMonster;
    }

    /// <summary>Returns the current result; after the end of the battle, the final one.</summary>
    public BattleRuntimeCheckSnap GetCurrSnap()
    {
        if (!m_hasProcessBattleFin)
            m_snap.Refresh(this);

        return m_snap;
    }

    /// <summary>Seconds since the battle began; after its end, how long it took. A team's battle runs on until the result arrives.</summary>
    public float TimeFloat() => (m_context.IsBattleFinish ? m_endTime : m_context.time).AsFloat();

    /// <summary>Casts a ray parallel to the ground at height <paramref name="h"/>. If nothing is hit, returns a zero point and the normal (0, 0, 1).</summary>
    public bool Raycast(
        in TSVector2 origin, FP h, in TSVector2 direction, FP maxDistance, int layerMask, out TSVector hitPoint, out TSVector hitNormal)
    {
        var hit = m_context.world.Raycast(origin, h, direction, maxDistance, layerMask, out var info);
        hitPoint = hit ? info.point : TSVector.zero;
        hitNormal = hit ? info.normal : TSVector.forward;
        return hit;
    }

    /// <summary>Destroys the battle. Returns false and changes nothing if the frame's job is still running after a second.</summary>
    public bool Destroy()
    {
        if (m_step is not null && !m_step.SyncWaitForDestroy())
            return false;

        m_logic?.Destroy();
        foreach (var system in m_listSystem)
            system.Destroy();

        SkillRepeatMgr.Clear(m_context);
        m_listSystem.Clear();
        m_context.world.Destroy();
        m_battleFinshReason = BattleEndReason.Reason_None;
        IsBattleWin = false;
        return true;
    }

    private T Add<T>(T system) where T : BattleSystem
    {
        m_listSystem.Add(system);
        return system;
    }

    /// <summary>Creates and starts the level. False when its type is unknown or it can't start.</summary>
    private bool DoStartLevel(StartLevelParam startParam)
    {
        m_needRecordInputSet = startParam.m_needRecordInputSet;
        if (startParam.LevelType == LevelLogicType.SkillEditorType)
            m_context.IsSkillEditor = true;

        var logic = m_context.levelLogicFactory.Create(startParam.LevelType, m_context);
        if (logic is null)
        {
            BLogger.Warning("no level logic for level type {0}", startParam.LevelType);
            return false;
        }

        if (!logic.Init(this) || !logic.Start(startParam.m_levelID, startParam))
        {
            logic.Destroy();
            return false;
        }

        m_context.logic = logic;
        m_logic = logic;
        logic.GameStart();
        return true;
    }

    private void ProcessBattleFin()
    {
        m_hasProcessBattleFin = true;
        m_snap.Refresh(this);
        m_logic!.GameEnd();
    }
}
