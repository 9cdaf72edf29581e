namespace BattleCore;

/// <summary>Now and then strikes harder at weak targets.</summary>
public sealed class BuffTargetHpBelowAddAtkPercentFunc : BuffBaseFunc
{
    private FP m_hpPercent;
    private FP m_rate;
    private FP m_addAtkPercent;
    private FP m_addAtkVal;

    protected override void OnCreate()
    {
        (m_hpPercent, m_rate, m_addAtkPercent, m_addAtkVal) = (Share(0), Share(1), Share(2), m_config.FuncParam[3]);
        BuffMgr.AddDamageAdjustFunc(ProcessDamage);
    }

    protected override void OnDestroy() => BuffMgr.RemoveDamageAdjustFunc(ProcessDamage);

    private int ProcessDamage(ActorEntity target) =>
        target.ActorData.HpPercent <= m_hpPercent && Context.random.Next01() < m_rate
            ? (m_owner.ActorData.AttrData.Damage * m_addAtkPercent + m_addAtkVal).AsInt()
            : 0;
}
