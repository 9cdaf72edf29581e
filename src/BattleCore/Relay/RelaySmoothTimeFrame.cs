using ZorGame;

namespace BattleCore;

/// <summary>
/// Smooths the frame rate of a battle on a relay. It runs frames at the nominal interval and keeps a window: the number of queued
/// frames that is considered jitter, before two frames run at once. Calculated in single precision.
/// </summary>
public sealed class RelaySmoothTimeFrame
{
    /// <summary>Maximum size of the window in seconds.</summary>
    private const float c_maxWindowTime = 0.3f;

    /// <summary>A due time below this means that no frame is scheduled.</summary>
    private const float c_noSchedule = 1f;

    /// <summary>Frames by which the window shrinks at a time.</summary>
    private const int c_windowReduceStep = 1;

    /// <summary>Number of checks after an observation period before the next one begins.</summary>
    private const int c_windowReduceMaxSeq = 2;

    private RelayFrameDataSet m_source = null!;
    private uint m_vexaFrameCount;
    private float m_nextRunFrameTime;

    // The current observation period; none is running while the smallest queue is 0.
    private float m_startStatDeltaFrameTime;
    private int m_minFrameCountInQueue;
    private int m_maxFrameCountInQueue;
    private int m_seqDecFrameCount;

    public float FrameDeltaTime { get; private set; }

    /// <summary>Delay in seconds after which the schedule restarts from the current time.</summary>
    public float MaxTimePreciseDelta { get; private set; }

    /// <summary>Length of an observation period in seconds.</summary>
    public float WindowReduceDurTime { get; private set; }

    public int MaxWindowCount { get; private set; }

    public int SmoothWindowCount { get; private set; } = 1;

    public void BindSource(int fps, RelayFrameDataSet frameSet)
    {
        FrameDeltaTime = 1f / fps;
        MaxTimePreciseDelta = 3 * FrameDeltaTime;
        WindowReduceDurTime = 6 * FrameDeltaTime;
        MaxWindowCount = (int)(c_maxWindowTime / FrameDeltaTime);
        BLogger.Info(
            "Smooth Fps:{0}, TimePrecise:{1}, ReduceDur:{2}, WindowCount:{3}",
            fps, MaxTimePreciseDelta, WindowReduceDurTime, MaxWindowCount);
        m_source = frameSet;
        ResetWindow();
    }

    public void ResetWindow()
    {
        m_nextRunFrameTime = 0;
        m_startStatDeltaFrameTime = 0;
        m_vexaFrameCount = 0;
        SmoothWindowCount = 1;
        ResetObservation();
    }

    /// <summary>Whether the next frame should run now. Also updates the window and the schedule.</summary>
    /// <param name="vexaFrameCount">The host's frame number. A second call in the same frame returns true only if the window is full.</param>
    /// <param name="reduceWindow">Whether this call reduced the window.</param>
    public bool CanRunNextFrame(uint frameId, uint vexaFrameCount, out bool reduceWindow)
    {
        reduceWindow = false;
        if (vexaFrameCount == m_vexaFrameCount)
            return m_source.CanRunNextFrame(frameId) && m_source.FrameCountInQueue >= SmoothWindowCount;

        m_vexaFrameCount = vexaFrameCount;
        var now = BattleContext.Driver.GetVexaRealTime();
        if (now < m_nextRunFrameTime)
            return false;

        CheckRefreshWindowCount(now, out var expandWindow, out reduceWindow);
        if (!m_source.CanRunNextFrame(frameId))
            return false;

        var restart = m_nextRunFrameTime <= c_noSchedule || expandWindow || m_nextRunFrameTime + MaxTimePreciseDelta < now;
        m_nextRunFrameTime = (restart ? now : m_nextRunFrameTime) + FrameDeltaTime;
        return true;
    }

    /// <summary>Enlarges the window immediately when the backlog grows, and reduces it slowly.</summary>
    private void CheckRefreshWindowCount(float now, out bool expandWindow, out bool reduceWindow)
    {
        expandWindow = false;
        reduceWindow = false;
        var window = SmoothWindowCount;
        var queued = m_source.FrameCountInQueue;
        if (queued > window)
        {
            SmoothWindowCount = Math.Min(MaxWindowCount, queued);
            expandWindow = SmoothWindowCount > window;
            return;
        }

        m_maxFrameCountInQueue = Math.Max(m_maxFrameCountInQueue, queued);
        if (m_minFrameCountInQueue < 1)
        {
            m_startStatDeltaFrameTime = now;
            m_minFrameCountInQueue = queued;
        }
        else
        {
            m_minFrameCountInQueue = Math.Min(m_minFrameCountInQueue, queued);
        }

        if (now <= m_startStatDeltaFrameTime + WindowReduceDurTime)
            return;

        var spread = Math.Max(1, Math.Min(window, m_maxFrameCountInQueue) - m_minFrameCountInQueue + 1);
        if (window - c_windowReduceStep >= spread)
        {
            SmoothWindowCount = window - c_windowReduceStep;
            reduceWindow = true;
        }

        if (++m_seqDecFrameCount >= c_windowReduceMaxSeq)
            ResetObservation();
    }

    private void ResetObservation()
    {
        m_minFrameCountInQueue = 0;
        m_maxFrameCountInQueue = 0;
        m_seqDecFrameCount = 0;
    }
}
