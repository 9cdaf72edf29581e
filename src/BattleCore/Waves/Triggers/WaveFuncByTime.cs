namespace BattleCore;

public sealed class WaveFuncByTime : WaveFuncBase
{
    public override bool Trigger(FP time) => time >= m_cfg.TriggerTime;
}
