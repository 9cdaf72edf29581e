namespace BattleCore;

/// <summary>Runs the frames received from the relay at a smoothed rate. After an interruption it catches up with many frames at once.</summary>
public sealed class BattleRelayStep : BattleStep
{
    /// <summary>Maximum number of frames per host frame while catching up.</summary>
    private const int c_maxRunFrameOnTraceReady = 50;

    /// <summary>Maximum number of frames per host frame in normal play.</summary>
    private const int c_maxRunFrame = 2;

    private readonly RelaySmoothTimeFrame m_smoothFrame = new();
    private BattleClient m_client = null!;
    private RelayFrameDataSet m_relaySource = null!;
    private bool m_traceReady;

    private float m_statFpsDurTime;
    private int m_statFrameCnt;
    private int m_lastStatFps;
    private float m_statPrevFrameTime;

    public int SmoothWindowCount => m_smoothFrame.SmoothWindowCount;

    public override int RealFps
    {
        get
        {
            const float minSpan = 0.001f, fullSpan = 0.2f;
            if (m_statFpsDurTime <= minSpan)
                return m_lastStatFps;

            m_lastStatFps = (int)(m_statFrameCnt / m_statFpsDurTime);
            if (m_statFpsDurTime > fullSpan)
            {
                m_statFpsDurTime = 0;
                m_statFrameCnt = 0;
            }

            return m_lastStatFps;
        }
    }

    public void BindSource(BattleClient client, RelayFrameDataSet source)
    {
        m_client = client;
        m_relaySource = source;
    }

    public override void UpdateStep()
    {
        if (!OwnBattle.IsStartBattle || !m_client.IsConnected)
            return;

        var trace = m_client.IsTraceReady;
        if (m_traceReady && !trace)
            m_smoothFrame.ResetWindow();

        m_traceReady = trace;

        var vexaFrameCount = (uint)BattleContext.Driver.GetVexaFrameCount();
        for (var i = 0; !IsNeedWaitPrevFrameJob() && CanRunNextFrame(i, vexaFrameCount); i++)
        {
            if (i > 0)
                SchedureFrameJob(needJob: false);

            StepNext();
            CountFrame();
        }

        SchedureFrameJob(needJob: true);
    }

    protected override void OnInit() => m_smoothFrame.BindSource(Context.fps, m_relaySource);

    private bool CanRunNextFrame(int ranFrames, uint vexaFrameCount)
    {
        var next = CurrFrameId + 1;
        if (m_traceReady)
            return ranFrames < c_maxRunFrameOnTraceReady && m_relaySource.CanRunNextFrame(next);

        // Always call CanRunNextFrame, even if this host frame can't run more frames, because it updates the smoothing.
        return m_smoothFrame.CanRunNextFrame(next, vexaFrameCount, out _) && ranFrames < c_maxRunFrame;
    }

    private void CountFrame()
    {
        const float firstTime = 0.001f;
        var now = BattleContext.Driver.GetVexaRealTime();
        if (m_statPrevFrameTime > firstTime)
        {
            m_statFrameCnt++;
            m_statFpsDurTime += now - m_statPrevFrameTime;
        }

        m_statPrevFrameTime = now;
    }
}
