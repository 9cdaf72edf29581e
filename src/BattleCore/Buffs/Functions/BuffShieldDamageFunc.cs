/*
 * Reduces the damage of a hit in place by what the shield can take, and records that amount in the
 * hit's runtime options.
 */
namespace BattleCore;

/// <summary>The owner's shield absorbs damage. Players lose the buff when the shield is used up.</summary>
public sealed class BuffShieldDamageFunc : BuffBaseFunc
{
    protected override void OnCreate() => AddHitListener(ActorEntityEventType.ProcessDamage, OnProcessDamage);

    private void OnProcessDamage(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        var data = m_owner.ActorData;
        // Shield 30 against damage 50 takes 30 and lets 20 through. An empty shield takes nothing.
        var taken = Math.Min(data.Shield, damage.damage);
        if (taken < 1 || m_owner.IsDied)
            return;

        data.Shield -= taken;
        damage.damage -= taken;
        damage.m_runtimeOption.m_hitShield += taken;
        if (data.Shield < 1 && m_owner.ActorType == ActorEntityType.eGamePlayer)
            m_buffItem.MarkToFree();
    }
}
