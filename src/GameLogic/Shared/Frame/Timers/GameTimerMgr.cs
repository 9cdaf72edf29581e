using ZorGame;

namespace Q9Game;

/// <summary>
/// Runs callbacks after a delay, at an interval or every frame. A repeating timer is stored in a field of its owner, who must
/// destroy it. If a callback throws, the timer goes on.
/// </summary>
public sealed class GameTimerMgr : BehaviourSingleton<GameTimerMgr>
{
    private const float c_minInterval = 0.001f;

    private readonly GameTimerList m_runningList = new(), m_frameUpdateList = new(), m_frameLateUpdateList = new();
    private readonly GameTimerList m_frameOnceUpdateList = new(), m_unscaleRunningList = new();

    /// <summary>Calls the action once after a delay in game time, which stops while the game is paused.</summary>
    public GameTimer CreateOnceTimer(string source, float elapse, Action action) =>
        CreateOnce(m_runningList, source, GameTime.time + elapse, action);

    /// <summary>Calls the action at an interval in game time, which stops while the game is paused.</summary>
    public void CreateLoopTimer(ref GameTimer? timer, string source, float interval, Action action) =>
        CreateLoop(ref timer, m_runningList, "CreateLoopFrameTimer", source, GameTime.time, interval, action);

    /// <summary>Calls the action once after a delay in real time, which goes on while the game is paused.</summary>
    public GameTimer CreateUnscaleOnceTimer(string source, float elapse, Action action) =>
        CreateOnce(m_unscaleRunningList, source, GameTime.unscaledTime + elapse, action);

    /// <summary>Calls the action at an interval in real time, which goes on while the game is paused.</summary>
    public void CreateUnscaleLoopTimer(ref GameTimer? timer, string source, float interval, Action action) =>
        CreateLoop(ref timer, m_unscaleRunningList, "CreateUnscaleLoopTimer", source, GameTime.unscaledTime, interval, action);

    /// <summary>Calls the action in every frame.</summary>
    public void CreateLoopFrameTimer(ref GameTimer? timer, string source, Action action) =>
        CreateFrame(ref timer, m_frameUpdateList, source, action);

    /// <summary>Calls the action in every frame, after all updates.</summary>
    public void CreateLoopFrameLateTimer(ref GameTimer? timer, string source, Action action) =>
        CreateFrame(ref timer, m_frameLateUpdateList, source, action);

    /// <summary>Calls the action once: later in this frame if the timers haven't been updated yet, or else in the next frame.</summary>
    public GameTimer CreateOnceFrameTimer(string source, Action action)
    {
        var timer = new GameTimer(source, action);
        m_frameOnceUpdateList.AddTail(timer);
        return timer;
    }

    /// <summary>Cancels the timer and sets the field to null.</summary>
    public void DestroyTimer(ref GameTimer? timer)
    {
        if (!GameTimer.IsNull(timer))
        {
            DoDestroy(timer);
            if (!timer.m_inExeQueue)
                timer.m_ownList?.Remove(timer);
        }

        // Also if the timer has already run.
        timer = null;
    }

    /// <summary>Cancels a timer that runs once.</summary>
    public void DoDestroy(GameTimer timer)
    {
        timer.m_destroyed = true;
        timer.m_callAction = null;
    }

    public int GetAllLoopTimerCount() =>
        m_frameUpdateList.m_count + m_frameLateUpdateList.m_count + m_unscaleRunningList.m_count + m_runningList.m_count;

    public override bool IsHaveLateUpdate() => true;

    public override void Update()
    {
        UpdateTickTimer(m_runningList, GameTime.time);
        UpdateTickTimer(m_unscaleRunningList, GameTime.unscaledTime);
        UpdateFrameTimer(m_frameUpdateList);
        RunDueTimers(m_frameOnceUpdateList.RemoveUpTo(m_frameOnceUpdateList.m_tail), list: null, now: 0);
    }

    public override void LateUpdate() => UpdateFrameTimer(m_frameLateUpdateList);

    private static GameTimer CreateOnce(GameTimerList list, string source, float triggerTime, Action action)
    {
        var timer = new GameTimer(source, action);
        list.AddSorted(timer, triggerTime);
        return timer;
    }

    private static void CreateLoop(
        ref GameTimer? timer, GameTimerList list, string operation, string source, float now, float interval, Action action)
    {
        if (IsStillRunning(timer, operation, source))
            return;

        timer = new(source, action) { m_loop = true, m_interval = Math.Max(interval, c_minInterval) };
        list.AddSorted(timer, now + timer.m_interval);
    }

    private static void CreateFrame(ref GameTimer? timer, GameTimerList list, string source, Action action)
    {
        if (IsStillRunning(timer, "CreateLoopFrameTimer", source))
            return;

        timer = new(source, action) { m_loop = true };
        list.AddTail(timer);
    }

    private static bool IsStillRunning(GameTimer? timer, string operation, string source)
    {
        if (GameTimer.IsNull(timer))
            return false;

        DLogger.EditorFatal($"GameTimer {operation} failed, not destory loop timer: {{0}}", source);
        return true;
    }

    private void UpdateTickTimer(GameTimerList list, float now)
    {
        GameTimer? last = null;
        for (var at = list.m_head; at?.m_triggerTime <= now; at = at.m_next)
            last = at;

        RunDueTimers(list.RemoveUpTo(last), list, now);
    }

    /// <summary>Calls a chain of timers that are due. Those that don't repeat are then destroyed.</summary>
    /// <param name="list">The list to which repeating timers return.</param>
    private void RunDueTimers(GameTimer? first, GameTimerList? list, float now)
    {
        for (var timer = first; timer is not null;)
        {
            var next = timer.m_next;
            timer.m_next = timer.m_prev = null;
            InvokeCallback(timer);

            // From now, not from when it was due: missed calls aren't made up for.
            if (timer.m_loop && !timer.m_destroyed)
                list?.AddSorted(timer, now + timer.m_interval);
            else
                DoDestroy(timer);

            timer = next;
        }
    }

    private static void UpdateFrameTimer(GameTimerList list)
    {
        for (var timer = list.m_head; timer is not null;)
        {
            timer.m_inExeQueue = true;
            InvokeCallback(timer);
            timer.m_inExeQueue = false;
            var next = timer.m_next;
            if (timer.m_destroyed)
                list.Remove(timer);

            timer = next;
        }
    }

    private static void InvokeCallback(GameTimer timer)
    {
        try
        {
            timer.m_callAction?.Invoke();
        }
        catch (Exception e)
        {
            BLogger.Warning("UpdateTickTimer node call fail node name is {0} ,error is {1}", timer.m_sourceName, e);
            DCrashReport.ReportException("UpdateTickTimer node call fail", "node name is " + timer.m_sourceName, "error is :" + e);
        }
    }
}
