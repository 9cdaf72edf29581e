using ZorGame;

namespace BattleCore;

/// <summary>
/// Runs callbacks by battle time and by frame. A callback can create and destroy timers, including its own. The order in which
/// timers run is part of the simulation.
/// </summary>
public sealed class FTimerMgr : BattleSystem
{
    private readonly FTimerList m_runningList = new();
    private readonly FTimerList m_frameUpdateList = new();
    private readonly FTimerList m_frameOnceUpdateList = new();

    /// <summary>Creates a timer that runs its action once.</summary>
    /// <param name="elapse">Seconds of battle time from now.</param>
    public FTimer CreateOnceTimer(string source, FP elapse, Action timerAction)
    {
        var timer = new FTimer(FTimerType.TimerTime, source, timerAction);
        m_runningList.AddSorted(timer, Context.time + elapse);
        return timer;
    }

    /// <summary>Creates a timer that runs its action again and again until it is destroyed.</summary>
    /// <param name="interval">Seconds of battle time, at least a thousandth.</param>
    public void CreateLoopTimer(ref FTimer? timer, string source, FP interval, Action timerAction)
    {
        if (!CheckFree(timer, "CreateLoopTimer failed, not destory loop timer: {0}", source))
            return;

        if (interval < FP.EN3)
            interval = FP.EN3;

        timer = new FTimer(FTimerType.TimerTime, source, timerAction) { m_loop = true, m_interval = interval };
        m_runningList.AddSorted(timer, Context.time + interval);
    }

    /// <summary>Creates a timer that runs its action in every frame until it is destroyed.</summary>
    public void CreateLoopFrameTimer(ref FTimer? timer, string source, Action timerAction)
    {
        if (!CheckFree(timer, "CreateLoopFrameTimer failed, not destory loop timer: {0}", source))
            return;

        timer = new FTimer(FTimerType.TimerFrameUpdate, source, timerAction);
        m_frameUpdateList.AddTail(timer);
    }

    public FTimer CreateOnceFrameTimer(string source, Action timerAction)
    {
        var timer = new FTimer(FTimerType.TimerFrameOnceUpdate, source, timerAction);
        m_frameOnceUpdateList.AddTail(timer);
        return timer;
    }

    public void DestroyTimer(ref FTimer? timer)
    {
        if (FTimer.IsNull(timer))
            return;

        timer.SetDestroyed();

        // A timer that is about to run is removed after its turn.
        if (!timer.m_inExeQueue)
            timer.m_ownList?.Remove(timer);

        timer = null;
    }

    public int GetAllLoopTimerCount() => m_frameUpdateList.m_count + m_runningList.m_count;

    public override void FixedUpdate()
    {
        UpdateTimeTimers();
        UpdateFrameTimers();
        UpdateFrameOnceTimers();
    }

    /// <summary>Whether no timer is running in the field that shall hold a new one. Otherwise logs an error.</summary>
    private static bool CheckFree(FTimer? timer, string error, string source)
    {
        if (FTimer.IsNull(timer))
            return true;

        BLogger.EditorFatal(error, source);
        return false;
    }

    private void UpdateTimeTimers()
    {
        var now = Context.time;
        var due = m_runningList.m_head;
        var node = due;
        var count = 0;
        for (; node is not null && node.m_triggerTime <= now; node = node.m_next)
        {
            node.m_inExeQueue = true;
            count++;
        }

        if (count == 0)
            return;

        m_runningList.CutHead(count, node);

        while (due is not null)
        {
            var timer = due;
            due = timer.m_next;
            FTimerList.Unlink(timer);
            if (timer.m_destroyed)
                continue;

            timer.m_callAction!();
            if (timer.m_loop && !timer.m_destroyed)
            {
                timer.m_inExeQueue = false;
                m_runningList.AddSorted(timer, now + timer.m_interval);
            }
            else
            {
                timer.SetDestroyed();
            }
        }
    }

    private void UpdateFrameTimers()
    {
        var timer = m_frameUpdateList.m_head;
        while (timer is not null)
        {
            timer.m_inExeQueue = true;
            timer.m_callAction!();

            // Read this after the callback, which may have added or removed timers.
            var next = timer.m_next;
            timer.m_inExeQueue = false;
            if (timer.m_destroyed)
                m_frameUpdateList.Remove(timer);

            timer = next;
        }
    }

    private void UpdateFrameOnceTimers()
    {
        var timer = m_frameOnceUpdateList.m_head;
        for (var node = timer; node is not null; node = node.m_next)
        {
            node.m_inExeQueue = true;
            node.m_ownList = null;
        }

        m_frameOnceUpdateList.CutHead(m_frameOnceUpdateList.m_count, null);

        while (timer is not null)
        {
            if (!timer.m_destroyed)
            {
                timer.m_callAction!();
                timer.SetDestroyed();
            }

            timer = timer.m_next;
        }
    }
}
