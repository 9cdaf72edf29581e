using BattleCore;
using net;

namespace Q9Game;

/// <summary>Owns the running battle and steps it every frame.</summary>
public sealed partial class BattleCoreSys : BaseLogicSys<BattleCoreSys>
{
    /// <summary>Records with fewer frames per second than this were fought in slow mode.</summary>
    private const int c_slowFpsBelow = 16;

    /// <summary>Game time of the longest frame, in steps of the battle. A little more than the one that it runs, so that rounding skips none.</summary>
    private const float c_longestFrame = 1.02f;

    private BattleRuntimeInput? m_runtimeInput;
    private BattleStep? m_battleStep;
    private CSBattleLevelStartParam? m_startRecord;
    private RelayBattleStartParam? m_relay;
    private VisitStartParam? m_visit;
    private double m_startTime; // in exact game time

    /// <summary>Null outside battles.</summary>
    public Battle? CurrBattle { get; private set; }

    /// <summary>Game time since the battle was started. As a float, the time since the game's start gets too coarse for frames within hours.</summary>
    public float TimeSinceStart => (float)(Engine.Clock.ExactTime - m_startTime);

    /// <summary>Length of the battle's last pause in seconds, for the server.</summary>
    public uint PauseTime { get; set; }

    /// <summary>A recorded battle is being replayed.</summary>
    public bool IsVisitMode => m_visit is not null;

    /// <summary>How the last replay's end compares with the recorded one; null until it has ended.</summary>
    public CSBattleCheckResult? VisitResult { get; private set; }

    /// <summary>The worker thread hasn't finished the last frame yet; the next one waits for it.</summary>
    public bool IsFrameInWork => m_battleStep?.IsNeedWaitPrevFrameJob() == true;

    public bool IsInRelayBattle => m_relay is not null;

    /// <summary>The multiplayer battle is catching up with the other players.</summary>
    public bool IsTraceReadyStatus => m_relay is { m_client.IsTraceReady: true };

    /// <summary>Simulation steps per second; measured in relay battles, where the relay sets the pace.</summary>
    public int BattleFps => IsInRelayBattle ? m_battleStep!.RealFps : BattleCoreUtil.FixedFps;

    /// <summary>Debug text: frames behind the relay, queued frames, smoothing window and connection status. Null without a relay.</summary>
    public string? DescribeRelay() => m_relay is { m_relaySource: var frames, m_client: var client } && m_battleStep is BattleRelayStep step
        ? $"{(long)frames.SvrFrameId - frames.ClientRunFrameId}-{frames.FrameCountInQueue}-{step.SmoothWindowCount}[{(int)client.Status}]"
        : null;

    public override bool OnInit()
    {
        BattleCoreMgr.RegDriver(new BattleCoreDriver());
        BattleCoreUtil.RefreshFps(false, 1);
        ZorEntityVisualFactory.Init();
        return true;
    }

    public override void OnDestroy() => DestroyBattle();

    /// <summary>Ends the running battle and starts a new one. With both a relay and a replay, the relay provides the input.</summary>
    public bool InitBattle(StartLevelParam startParam, BattleParam battleParam, RelayBattleStartParam? relayParam, VisitStartParam? visitParam)
    {
        DestroyBattle();
        m_startTime = Engine.Clock.ExactTime;
        PauseTime = 0;
        m_lastPingTime = 0;
        m_pingCnt = 0;
        m_sumPing = 0;
        BattleSys.Instance.LogicVisual.m_isVisitMode = visitParam is not null;
        startParam.m_needRecordInputSet = true;
        var slowMode = relayParam?.m_slowMode ?? visitParam is { Fps: < c_slowFpsBelow };
        BattleCoreUtil.RefreshFps(slowMode, battleParam.skipFrameMode);

        var context = BattleCoreMgr.CreateContext(BattleCoreUtil.FixedFps, battleParam.randSeed, battleParam.skipFrameMode);
        ZorEntityVisualFactory.ApplyEntityVisualFactoru(context.visualFactory);
        context.IsSupportJob = !DPlatform.IsWebGLPlatform();
        if (BattleCoreMgr.CreateBattle(context) is not { } battle)
            return false;

        CurrBattle = battle;
        m_refusedCount = 0;
        m_startRecord = BattleHelper.StartParamToCs(startParam, context.fps, context.skipFrameMode, context.randomSeed);

        var input = BindInput(relayParam, visitParam);
        if (!battle.StartLevel(startParam, input, m_battleStep!))
            return false;

        relayParam?.m_client.SendReadyBattleData(0);
        return true;
    }

    public void DestroyBattle()
    {
        m_visit = null;
        Engine.Clock.LongestDelta = float.PositiveInfinity;
        if (CurrBattle is not { } battle)
            return;

        BattleCoreMgr.DestroyBattle(battle);
        CurrBattle = null;
        m_startRecord = null;
        m_relay = null;
        m_runtimeInput = null;
        m_battleStep = null;
        m_sentOrders.Clear();
    }

    public override void OnUpdate()
    {
        UpdateRelayState();
        if (CurrBattle is null)
            return;

        m_battleStep!.UpdateStep();
        CheckVisitResult();
        WarnIfRecordFull();
        EntityTransformBinderPool.Update();
    }

    public override void OnLateUpdate()
    {
        m_runtimeInput?.LateUpdate();
        BattleSys.Instance.OnAfterCoreUpdate();
    }

    public bool IsCurrBattleFinish() => CurrBattle is not { Context.IsBattleFinish: false };

    /// <summary>The local player's hero, or the actor on show in the skill editor; null without a battle.</summary>
    public ActorEntity? GetCurrCtrlEntity()
    {
        if (GameRuntime.IsSkillEditor)
            return ActorManager.Instance.CtrlActor?.BindEntity;

        return DataCenterSys.Instance.m_curPlayerData is { } player ? CurrBattle?.Context.actorMgr.FindPlayerEntityByRoleId(player.roleid) : null;
    }

    /// <summary>Seconds since the battle began.</summary>
    public float GetBattleTime() => CurrBattle?.TimeFloat() ?? 0;

    /// <summary>Compares the end of a replay with the recorded one, once.</summary>
    private void CheckVisitResult()
    {
        if (m_visit is not { } visit || VisitResult is not null)
            return;

        if (!IsCurrBattleFinish() && m_battleStep!.CurrFrameId < visit.visitCmdSet.TotalRunFrameCount)
            return;

        VisitResult = BattleHelper.CheckResult(CurrBattle!, visit.visitCmdSet, visit.runCheckData, visit.IsBattleFin);
        DLogger.Warning("check result ret: {0}", VisitResult);
    }

    /// <summary>Creates what steps the battle and what provides its input: a relay, a replay, or the local player.</summary>
    private BattleInput BindInput(RelayBattleStartParam? relayParam, VisitStartParam? visitParam)
    {
        if (relayParam is not null)
        {
            BattleRelayStep step = new();
            BattleRelayInput relayInput = new();
            step.BindSource(relayParam.m_client, relayParam.m_relaySource);
            relayInput.BindSource(relayParam.m_client, relayParam.m_relaySource);
            m_relay = relayParam;
            m_battleStep = step;
            m_runtimeInput = relayInput;
            return relayInput;
        }

        if (visitParam is not null)
        {
            BattleVisitStep step = new();
            BattleSimulateInput visitInput = new();
            step.BindSource(visitParam.visitCmdSet);
            visitInput.BindRelayData(visitParam.visitCmdSet);
            m_visit = visitParam;
            m_battleStep = step;
            VisitResult = null;
            return visitInput;
        }

        // On a slow machine the battle runs slower. Its effects must, too: else the mark on the ground is gone before the blow falls.
        Engine.Clock.LongestDelta = c_longestFrame * BattleCoreUtil.FixedDeltaTime;
        m_battleStep = new();
        m_runtimeInput = new();
        return m_runtimeInput;
    }
}
