namespace BattleCore;

/// <summary>Triggers when a percentage of another wave's monsters are dead.</summary>
public sealed class WaveFuncByMonsterCount : WaveFuncBase
{
    public override bool Trigger(FP time)
    {
        (var waveId, var percent) = (m_cfg.TriggerParams[0], m_cfg.TriggerParams[1]);
        return waveId > 0 && percent > 0
            && m_ownerCtr.m_ownerMgr.GetWave((uint)waveId) is { } wave
            && wave.GetCurWaveDieMonstePercent() >= (FP)percent / 100;
    }
}
