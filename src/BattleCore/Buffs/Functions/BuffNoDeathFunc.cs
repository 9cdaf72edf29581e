/*
 * Listens to damage before it is applied and cuts a deadly hit. Subclasses decide in
 * CanPreventDeath whether they may act and use up their count in OnDeathPrevented.
 */
namespace BattleCore;

/// <summary>Base of functions that prevent death: a deadly hit leaves 1 HP.</summary>
public abstract class BuffNoDeathFunc : BuffBaseFunc
{
    protected override void OnCreate() => AddHitListener(ActorEntityEventType.ProcessDamage, OnProcessDamage);

    protected abstract bool CanPreventDeath();

    protected abstract void OnDeathPrevented(DamageRuntimeOption option);

    private void OnProcessDamage(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        var hp = m_owner.ActorData.HP;
        if (!CanPreventDeath() || m_owner.IsDied || hp < 1 || damage.damage < hp)
            return;

        // With 10 HP and 25 damage, 16 are blocked and 9 remain.
        damage.m_runtimeOption.m_noDeathBlock += damage.damage - hp + 1;
        damage.damage = hp - 1;
        OnDeathPrevented(damage.m_runtimeOption);
    }
}
