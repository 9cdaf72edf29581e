/*
 * Plays through a download by the clock and transfers nothing. Begin stores the state and its
 * start time, and GetState works out the progress from the time passed, so the state advances only
 * when it is polled. The progress record is one object that is changed in place.
 */
using Engine;
using static Q9Game.ObbDownloadState;

namespace Q9Game;

/// <summary>Simulates the download of an expansion file, to show the download screen without a store.</summary>
public sealed class EditorObbImp : IObbInterface
{
    private const long c_total = 10000000;
    private const float c_connectTime = 5, c_downloadTime = 5;

    private readonly ObbDownloadProgress m_progress = new();
    private ObbDownloadState m_state;
    private float m_simStartTime;

    public int StartDownLoadObb()
    {
        const int downloadNeeded = 2;
        Begin(STATE_CONNECTING);
        return downloadNeeded;
    }

    /// <summary>
    /// Resuming starts the simulated download again from 0, because Begin resets time and progress.
    /// </summary>
    public void ContinueDownLoadObb(bool downOverCell) => Begin(STATE_DOWNLOADING);

    public void PauseDownload() => m_state = STATE_PAUSED_BY_REQUEST;

    /// <summary>Returns the state, which advances with time: first the connection, then the download.</summary>
    public ObbDownloadState GetState()
    {
        var seconds = Clock.Time - m_simStartTime;
        if (m_state == STATE_CONNECTING && seconds > c_connectTime)
            Begin(STATE_DOWNLOADING);

        if (m_state != STATE_DOWNLOADING)
            return m_state;

        // The time is read again because Begin may just have moved the start time. Each second
        // adds 2000000 bytes, so 2 seconds give 4000000; the cap makes the comparison with the
        // total below come true after 5 seconds.
        m_progress.mOverallProgress = Math.Min(c_total, (int)((Clock.Time - m_simStartTime) * (c_total / c_downloadTime)));
        return m_state = m_progress.mOverallProgress == c_total ? STATE_COMPLETED : m_state;
    }

    public string GetStateString(ObbDownloadState state) => state.ToString();

    public ObbDownloadProgress GetProgress() => m_progress;

    private void Begin(ObbDownloadState state)
    {
        m_state = state;
        m_simStartTime = Clock.Time;
        m_progress.mOverallTotal = c_total;
        m_progress.mOverallProgress = 0;
        m_progress.mCurrentSpeed = 100;
    }
}
