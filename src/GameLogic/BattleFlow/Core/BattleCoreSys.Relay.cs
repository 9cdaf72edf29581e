namespace Q9Game;

/// <summary>How the line to the relay is, in battles of several players.</summary>
public sealed partial class BattleCoreSys
{
    private const float c_pingGap = 5;

    private float m_lastPingTime;
    private int m_pingCnt, m_sumPing;
    private bool m_isCatchingUp;

    /// <summary>Milliseconds by which the battle runs behind the relay, to be smooth.</summary>
    public int BattlePing => m_battleStep is BattleCore.BattleRelayStep step ? (int)(step.SmoothWindowCount * BattleCoreUtil.FixedDeltaTime * 1000) : 0;

    /// <summary>0 before the first sample.</summary>
    public int AveragePing => m_pingCnt == 0 ? 0 : m_sumPing / m_pingCnt;

    private void WatchRelay()
    {
        MuteWhileCatchingUp();
        if (m_relay is null || GameTime.time - m_lastPingTime <= c_pingGap) return;
        m_lastPingTime = GameTime.time;
        m_sumPing += BattlePing;
        m_pingCnt++;
    }

    /// <summary>Many frames in one would sound like a crash.</summary>
    private void MuteWhileCatchingUp()
    {
        var isCatchingUp = m_relay?.m_client.IsTraceReady ?? false;
        if (isCatchingUp == m_isCatchingUp) return;
        m_isCatchingUp = isCatchingUp;
        var isSilent = isCatchingUp || ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams[SystemSaveData.Sound] < 1;
        AudioSys.GameMgr.SetSoundEffectState(!isSilent);
        AudioSys.GameMgr.StopOrStartAllUIEffect(isSilent);
    }
}
