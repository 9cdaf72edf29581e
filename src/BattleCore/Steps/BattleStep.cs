using ZorGame;

namespace BattleCore;

/// <summary>
/// Decides when the next frame is due and runs it, then hands the frame's job to a worker. The next frame waits for the job,
/// so the simulation and its job never run at the same time.
/// </summary>
public class BattleStep : IThreadPoolWorkItem
{
    /// <summary>Frames as short as this are not paced: every call runs one.</summary>
    private const float UnpacedFrameTime = 0.01f;
    private const float DestroyTimeout = 1f;

    private readonly Lock m_jobLock = new();
    private Battle m_ownBattle = null!;
    private float m_lastFrameTime;
    private uint m_currFrame;
    private Action<uint>? m_lateStep;
    private Action? m_jobStepAction;
    private bool m_haveLogJobError;

    // Guarded by the lock.
    private int m_currJobFrameId = -1;
    private BattleJobStatus m_currJobStatus;

    public BattleContext Context => m_ownBattle.Context;

    /// <summary>Frames really stepped per second, where a step measures it.</summary>
    public virtual int RealFps => 0;

    /// <summary>The last simulated frame; 0 before the first.</summary>
    public uint CurrFrameId => m_currFrame;

    protected Battle OwnBattle => m_ownBattle;

    public void Init(Battle battle)
    {
        m_ownBattle = battle;
        m_currJobFrameId = -1;
        m_currJobStatus = BattleJobStatus.StatusInit;
        OnInit();
    }

    /// <summary>Hooks of the host: one after every frame, one at the end of every frame's job, on the job's thread.</summary>
    public void SetLateStepAction(Action<uint> updateAction, Action jobAction)
    {
        m_lateStep = updateAction;
        m_jobStepAction = jobAction;
    }

    /// <summary>Called once per host frame; runs at most one frame, on the host's clock.</summary>
    public virtual void UpdateStep()
    {
        if (!m_ownBattle.IsStartBattle)
            return;

        float now = BattleContext.Driver.GetVexaTime();
        float dt = Context.deltaTime.AsFloat();
        if (dt <= UnpacedFrameTime || m_currFrame == 0)
        {
            StepNext();
            SchedureFrameJob(false);
            m_lastFrameTime = now;
            return;
        }

        float due = m_lastFrameTime + dt;
        if (now < due || IsNeedWaitPrevFrameJob())
            return;

        StepNext();

        // More than two frames late, the backlog is dropped; else one frame per call catches up.
        m_lastFrameTime = due + 2 * dt < now ? now : due;
        SchedureFrameJob(true);
    }

    /// <summary>Simulates the next frame. Its job must be scheduled before the one after it.</summary>
    public void StepNext()
    {
        if (m_currJobFrameId >= 1 && m_currJobFrameId != m_currFrame)
        {
            ReportJobError();
            return;
        }

        m_currFrame++;
        Context.IsJobStatus = false;
        Simulate(m_currFrame);
    }

    /// <summary>Starts the job of the frame just simulated: on a worker, or at once when that isn't wanted or not possible.</summary>
    public void SchedureFrameJob(bool needJob)
    {
        BattleContext context = Context;
        lock (m_jobLock)
        {
            bool idle = m_currJobStatus is BattleJobStatus.StatusInit or BattleJobStatus.StatusFin;
            bool next = m_currJobFrameId < 0 || m_currJobFrameId + 1 == m_currFrame;
            if (m_currFrame == 0 || !idle || !next)
                return;

            m_currJobFrameId = (int)m_currFrame;
            if (context.IsBattleFinish)
            {
                m_currJobStatus = BattleJobStatus.StatusFin;
                return;
            }

            m_currJobStatus = BattleJobStatus.StatusWaitRun;
            if (context.IsSupportJob && needJob)
            {
                context.IsJobStatus = true;
                ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
            }
            else
            {
                RunJobTask();
            }
        }
    }

    public bool IsNeedWaitJobTask(uint frameId)
    {
        lock (m_jobLock)
        {
            return frameId != 0
                && frameId == m_currJobFrameId
                && m_currJobStatus is BattleJobStatus.StatusWaitRun or BattleJobStatus.StatusRunning;
        }
    }

    public bool IsNeedWaitPrevFrameJob() => IsNeedWaitJobTask(m_currFrame);

    /// <summary>Waits up to a second for the job. False, and a report, when it still runs then.</summary>
    public bool SyncWaitForDestroy()
    {
        var watcher = new FTickWatcher();
        while (IsNeedWaitPrevFrameJob())
        {
            if (watcher.ElapseTime() > DestroyTimeout)
            {
                const string error = "Destory Battle failed, SyncWaitForDestroy timeout";
                BattleContext.Driver.OnFatalError(error);
                BLogger.EditorFatal(error);
                return false;
            }

            Thread.Sleep(1);
        }

        return true;
    }

    void IThreadPoolWorkItem.Execute() => RunJobTask();

    protected virtual void OnInit()
    {
    }

    private void Simulate(uint frameId)
    {
        BattleContext context = Context;
        context.time = context.deltaTime * frameId;
        BattleInput input = context.input;
        input.BeginFrame(frameId);
        input.RunCmd(frameId);
        m_ownBattle.FixedUpdate(frameId);
        input.EndFrame(frameId);
        m_lateStep?.Invoke(frameId);
    }

    private void RunJobTask()
    {
        lock (m_jobLock)
        {
            if (m_currJobStatus != BattleJobStatus.StatusWaitRun)
            {
                BLogger.Warning("invalid job status: {0}", m_currJobStatus);
                return;
            }

            m_currJobStatus = BattleJobStatus.StatusRunning;
        }

        try
        {
            if (!Context.IsBattleFinish)
                m_ownBattle.JobUpdate((uint)m_currJobFrameId);
            m_jobStepAction?.Invoke();
        }
        catch (Exception e)
        {
            // A job that never finishes would hold the battle on its frame for ever.
            BattleContext.Driver.ReportException("[Exception]BattleStep.RunJobTask", e.ToString());
            BLogger.Warning("{0}||{1}", "[Exception]BattleStep.RunJobTask", e);
        }
        finally
        {
            lock (m_jobLock)
            {
                m_currJobStatus = BattleJobStatus.StatusFin;
                Context.IsJobStatus = false;
            }
        }
    }

    private void ReportJobError()
    {
        if (m_haveLogJobError)
            return;
        m_haveLogJobError = true;
        string error = string.Format(
            "invalid job frameId: {0}, Current frameId :{1}, JobStatus: {2}, BattleFin:{3}",
            m_currJobFrameId, m_currFrame, m_currJobStatus, Context.IsBattleFinish);
        BattleContext.Driver.OnFatalError(error);
        BLogger.Fatal("{0}", error);
    }
}
