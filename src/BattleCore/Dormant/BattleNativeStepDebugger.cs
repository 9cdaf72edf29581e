using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>
/// Runs a second, invisible battle (the shadow battle) with copied start parameters and the same commands, and compares both
/// after every frame. For developers: it finds code that isn't deterministic while they play.
/// </summary>
public sealed class BattleNativeStepDebugger(IStepDebugHost host)
{
    /// <summary>Enough for the maximum number of commands in a frame, including long texts.</summary>
    private const int c_stepInputSize = 8192;

    private readonly PbWriteBuf m_writeBuf = new(c_stepInputSize);
    private readonly PbReadBuf m_readBuf = new();
    private readonly BattleStepInput m_stepInput = new();
    private Battle? m_debugBattle;
    private bool m_haveSaveRecord;
    private bool m_stepLastFrame;

    /// <summary>Starts the shadow battle. Call it before the first frame of the real one. False when it fails.</summary>
    public bool Init(Battle battle)
    {
        if (!host.CopyStartParam(battle, out var startParam, out var randomSeed))
            return false;

        var ownParam = battle.Context.logic!.m_startParam;
        startParam.m_needRecordInputSet = ownParam.m_needRecordInputSet;
        if (!ZorObjectCompare.Compare(ownParam, startParam, out var error))
        {
            BLogger.EditorFatal("start param copy failed: {0}", error);
            return false;
        }

        startParam.m_needRecordInputSet = false;
        var context = BattleCoreMgr.CreateContext(battle.Context.fps, randomSeed, battle.Context.skipFrameMode);
        context.IsSupportJob = battle.Context.IsSupportJob;
        context.isStepDebugBattle = true;
        context.levelLogicFactory.CopyFrom(battle.Context.levelLogicFactory);
        var shadow = BattleCoreMgr.CreateBattle(context);
        if (shadow is null)
            return false;

        if (!shadow.StartLevel(startParam, m_stepInput, new BattleStep()))
        {
            BLogger.EditorAssert(false, "StartLevel failed");
            BattleCoreMgr.DestroyBattle(shadow);
            return false;
        }

        m_debugBattle = shadow;
        battle.BattleStep!.SetLateStepAction(frameId => StepNext(battle, frameId), () => JobStep(battle));
        return true;
    }

    /// <summary>Destroys the shadow battle. Call it after the real battle has been destroyed, whose job accesses this one.</summary>
    public void Destroy()
    {
        if (m_debugBattle is not null)
            BattleCoreMgr.DestroyBattle(m_debugBattle);

        m_debugBattle = null;
    }

    /// <summary>Called after every frame of the real battle: runs the same frame here.</summary>
    private void StepNext(Battle mainBattle, uint frameId)
    {
        var step = m_debugBattle?.BattleStep;
        if (m_stepLastFrame || step is null || frameId != step.CurrFrameId + 1)
            return;

        m_stepLastFrame = mainBattle.Context.IsBattleFinish;

        m_writeBuf.clearUsedData();
        if (!mainBattle.InputSet.GetCurrStepSerilizeData(frameId, m_writeBuf))
        {
            BLogger.EditorFatal("step input of frame {0} doesn't fit, the check ends", frameId);
            m_stepLastFrame = true;
            return;
        }

        m_readBuf.set(m_writeBuf.getBeginPtr(), m_writeBuf.getUsedSize());
        m_stepInput.SetFrameInputData(m_readBuf);
        step.StepNext();
    }

    /// <summary>Called after every job of the real battle, on the job's thread.</summary>
    private void JobStep(Battle mainBattle)
    {
        var step = m_debugBattle?.BattleStep;
        if (step is null || step.CurrFrameId != mainBattle.m_currFrameId)
            return;

        step.SchedureFrameJob(needJob: false);

        var result = BattleDebugerCheck.CheckBattleSync(mainBattle, m_debugBattle!);
        if (result == BattleDebugerCheckResult.CheckOK)
            return;

        if (!m_haveSaveRecord)
            host.SaveCurBattleRecord();

        m_haveSaveRecord = true;
        BLogger.EditorFatal("check battle failed: {0}", result);
    }
}
