using ZorGame;

namespace BattleCore;

/// <summary>
/// Runs the battle's frames when they are due and starts each frame's job on a worker thread. The next frame waits for the job,
/// so the simulation and its job never run at the same time.
/// </summary>
public class BattleStep : IThreadPoolWorkItem
{
    /// <summary>At this frame time or less, every call runs a frame, whatever the clock says.</summary>
    private const float c_unpacedFrameTime = 0.01f;
    private const float c_destroyTimeout = 1f; // seconds

    private readonly Lock m_jobLock = new();
    private Battle m_ownBattle = null!;
    private float m_lastFrameTime;
    private uint m_currFrame;
    private Action<uint>? m_lateStep;
    private Action? m_jobStepAction;
    private bool m_haveLogJobError;

    // Protected by m_jobLock.
    private int m_currJobFrameId = -1;
    private BattleJobStatus m_currJobStatus;

    public BattleContext Context => m_ownBattle.Context;

    /// <summary>Measured frames per second, for steps that measure them.</summary>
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

    /// <summary>Sets the host's callbacks: one after every frame, and one at the end of every frame's job, on the job's thread.</summary>
    public void SetLateStepAction(Action<uint> updateAction, Action jobAction)
    {
        m_lateStep = updateAction;
        m_jobStepAction = jobAction;
    }

    /// <summary>Called once per host frame. Runs at most one frame, by the host's clock.</summary>
    public virtual void UpdateStep()
    {
        if (!m_ownBattle.IsStartBattle)
            return;

        var now = BattleContext.Driver.GetVexaTime();
        var dt = Context.deltaTime.AsFloat();
        if (dt <= c_unpacedFrameTime || m_currFrame == 0)
        {
            StepNext();
            SchedureFrameJob(needJob: false);
            m_lastFrameTime = now;
            return;
        }

        var due = m_lastFrameTime + dt;
        if (now < due || IsNeedWaitPrevFrameJob())
            return;

        StepNext();

        // If the battle is more than two frames late, skip the delay; otherwise catch up with one frame per call.
        m_lastFrameTime = due + 2 * dt < now ? now : due;
        SchedureFrameJob(needJob: true);
    }

    /// <summary>Simulates the next frame. Schedule its job before simulating another one.</summary>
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

    /// <summary>Starts the job of the last frame: on a worker thread, or immediately if that isn't wanted or not possible.</summary>
    public void SchedureFrameJob(bool needJob)
    {
        var context = Context;
        lock (m_jobLock)
        {
            var idle = m_currJobStatus is BattleJobStatus.StatusInit or BattleJobStatus.StatusFin;
            var next = m_currJobFrameId < 0 || m_currJobFrameId + 1 == m_currFrame;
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

    /// <summary>Waits up to a second for the job. If it is still running then, logs an error and returns false.</summary>
    public bool SyncWaitForDestroy()
    {
        var watcher = new FTickWatcher();
        while (IsNeedWaitPrevFrameJob())
        {
            if (watcher.ElapseTime() > c_destroyTimeout)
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
        var context = Context;
        context.time = context.deltaTime * frameId;
        var input = context.input;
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
            // Otherwise a job that never finishes would block the battle forever.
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
        var error = string.Format(
            "invalid job frameId: {0}, Current frameId :{1}, JobStatus: {2}, BattleFin:{3}",
            m_currJobFrameId, m_currFrame, m_currJobStatus, Context.IsBattleFinish);
        BattleContext.Driver.OnFatalError(error);
        BLogger.Fatal("{0}", error);
    }
}
