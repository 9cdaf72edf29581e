/*
 * Registers a callback with the buff manager that returns the attack to add against a target, and
 * unregisters it on destruction.
 */
namespace BattleCore;

/// <summary>Adds attack, with a given chance, against targets whose HP are at or below a percentage.</summary>
public sealed class BuffTargetHpBelowAddAtkPercentFunc : BuffBaseFunc
{
    private FP m_hpPercent;
    private FP m_rate;
    private FP m_addAtkPercent;
    private FP m_addAtkVal;

    protected override void OnCreate()
    {
        m_hpPercent = GetFraction(0);
        m_rate = GetFraction(1);
        m_addAtkPercent = GetFraction(2);
        m_addAtkVal = m_config.FuncParam[3];
        BuffMgr.AddDamageAdjustFunc(ProcessDamage);
    }

    protected override void OnDestroy() => BuffMgr.RemoveDamageAdjustFunc(ProcessDamage);

    /// <summary>
    /// The random number is drawn only if the HP condition holds, so swapping the conditions would
    /// change the battle's random sequence.
    /// </summary>
    private int ProcessDamage(ActorEntity target) =>
        target.ActorData.HpPercent <= m_hpPercent && Context.random.Next01() < m_rate
            ? (m_owner.ActorData.AttrData.Damage * m_addAtkPercent + m_addAtkVal).AsInt()
            : 0;
}
