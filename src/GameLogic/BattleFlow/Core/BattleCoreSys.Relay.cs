namespace Q9Game;

/// <summary>Measures the delay of multiplayer battles and mutes them while they catch up.</summary>
public sealed partial class BattleCoreSys
{
    /// <summary>Seconds between two samples of the ping.</summary>
    private const float c_pingGap = 5;

    private float m_lastPingTime;
    private int m_pingCnt, m_sumPing;
    private bool m_isCatchingUp;

    /// <summary>Milliseconds that the battle runs behind the relay, so that it stays smooth.</summary>
    public int BattlePing => m_battleStep is BattleCore.BattleRelayStep step ? (int)(step.SmoothWindowCount * BattleCoreUtil.FixedDeltaTime * 1000) : 0;

    /// <summary>0 before the first sample.</summary>
    public int AveragePing => m_pingCnt == 0 ? 0 : m_sumPing / m_pingCnt;

    private void UpdateRelayState()
    {
        MuteWhileCatchingUp();
        if (m_relay is null || GameTime.time - m_lastPingTime <= c_pingGap)
            return;

        m_lastPingTime = GameTime.time;
        m_sumPing += BattlePing;
        m_pingCnt++;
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
