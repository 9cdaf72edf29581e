namespace BattleCore;

/// <summary>Triggers when a monster's HP are at or below a percentage.</summary>
public sealed class WaveFuncByMonsterHP : WaveFuncBase
{
    public override bool Trigger(FP time)
    {
        (var monsterId, var percent) = (m_cfg.TriggerParams[0], m_cfg.TriggerParams[1]);
        return monsterId > 0 && percent > 0
            && m_ownerCtr.m_ownerMgr.GetMonsterByCfgID((uint)monsterId) is { } monster
            && monster.ActorData.HpPercent <= (FP)percent / 100;
    }
}
