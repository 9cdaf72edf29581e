/*
 * Listens to the impacts on the owner and answers a missed bullet with an impact on its caster, at
 * most once per cooldown. The damage comes from the owner's attack and passes through the damage
 * helper before it is sent. The data objects are reused for each counterattack.
 */
namespace BattleCore;

/// <summary>Damages an attacker whose bullet misses the owner.</summary>
public sealed class BuffMissAntiJuryFunc : BuffBaseFunc
{
    private readonly DamageInfo m_damageInfo = new() { sourceType = DamageSourceType.SourceBullet };
    private readonly SkillImpactData m_impactData = new() { m_ImpactType = SkillImpactType.HIT_NO_IMPACT };
    private readonly SkillImpactSource m_source = new();
    private FP m_atkRatio;
    private FP m_atkAdd;
    private FP m_coolTime;
    private FP m_lastTriggerTime;

    protected override void OnCreate()
    {
        m_atkRatio = GetFraction(0);
        m_atkAdd = m_config.FuncParam[1];
        m_coolTime = m_config.FuncParam[2];
        m_source.m_buffId = m_buffItem.BuffID;
        AddHitListener(ActorEntityEventType.SkillImpacted, OnHitted);
    }

    private void OnHitted(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        // With a cooldown of 3 and a last counterattack at 10, misses before 13 are ignored and
        // one at 13 counts.
        if (!damage.isMiss || damage.sourceType != DamageSourceType.SourceBullet || m_owner.IsDied || ActorEntityHelper.IsDied(caster)
            || m_lastTriggerTime + m_coolTime > Context.time)
        {
            return;
        }

        m_lastTriggerTime = Context.time;
        // Attack 200 with ratio 0.5 and addition 30 gives 130.
        var counterDamage = (m_owner.ActorData.AttrData.Damage * m_atkRatio + m_atkAdd).AsInt();
        Context.damageHelper.CalcBuffDamage(caster, SkillImpactType.HIT_NO_IMPACT, ref counterDamage);
        m_damageInfo.Reset();
        m_damageInfo.damage = counterDamage;
        ActorEntityEventHelper.SendSkillImpacted(caster, m_owner, m_damageInfo, m_impactData, m_source);
    }
}
