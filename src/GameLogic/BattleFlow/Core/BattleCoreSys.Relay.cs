namespace Q9Game;

/// <summary>Measures the delay of multiplayer battles and mutes them while they catch up.</summary>
public sealed partial class BattleCoreSys
{
    /// <summary>Seconds between two samples of the ping.</summary>
    private const float c_pingGap = 5;

    /// <summary>Seconds without a new frame after which the relay is considered to hold the battle.</summary>
    private const float c_longestGap = 0.2f;

    private float m_lastPingTime, m_lastFrameTime;
    private uint m_lastFrameId;
    private int m_pingCnt, m_sumPing;
    private bool m_isCatchingUp;

    /// <summary>Milliseconds that the battle runs behind the relay, so that it stays smooth.</summary>
    public int BattlePing => m_battleStep is BattleCore.BattleRelayStep step ? (int)(step.SmoothWindowCount * BattleCoreUtil.FixedDeltaTime * 1000) : 0;

    /// <summary>0 before the first sample.</summary>
    public int AveragePing => m_pingCnt == 0 ? 0 : m_sumPing / m_pingCnt;

    private void UpdateRelayState()
    {
        MuteWhileCatchingUp();
        CheckHeldByRelay();
        if (m_relay is null || GameTime.time - m_lastPingTime <= c_pingGap)
            return;

        m_lastPingTime = GameTime.time;
        m_sumPing += BattlePing;
        m_pingCnt++;
    }

    private void CheckHeldByRelay()
    {
        var frameId = m_battleStep?.CurrFrameId ?? 0;
        if (frameId != m_lastFrameId)
        {
            m_lastFrameId = frameId;
            m_lastFrameTime = GameTime.unscaledTime;
        }

        BattleSys.Instance.IsHeldByRelay = m_relay is { m_client.IsReady: true } && GameTime.unscaledTime > m_lastFrameTime + c_longestGap;
    }

    /// <summary>Mutes sound effects while many simulation steps run in one frame, as their sounds would all play at once.</summary>
    private void MuteWhileCatchingUp()
    {
        var isCatchingUp = m_relay?.m_client.IsTraceReady ?? false;
        if (isCatchingUp == m_isCatchingUp)
            return;

        m_isCatchingUp = isCatchingUp;
        var isSilent = isCatchingUp || ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams[SystemSaveData.Sound] < 1;
        AudioSys.GameMgr.SetSoundEffectState(!isSilent);
        AudioSys.GameMgr.StopOrStartAllUIEffect(isSilent);
    }
}
