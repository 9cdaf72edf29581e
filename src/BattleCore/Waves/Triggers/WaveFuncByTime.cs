namespace BattleCore;

/// <summary>Triggers at the wave's start time.</summary>
public sealed class WaveFuncByTime : WaveFuncBase
{
    public override bool Trigger(FP time) => time >= m_cfg.TriggerTime;
}
