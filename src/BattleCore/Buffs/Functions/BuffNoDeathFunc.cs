namespace BattleCore;

/// <summary>Leaves its owner 1 HP where a hit would empty his bar.</summary>
public abstract class BuffNoDeathFunc : BuffBaseFunc
{
    protected override void OnCreate() => AddHitListener(ActorEntityEventType.ProcessDamage, OnProcessDamage);

    protected abstract bool CanHold();

    protected abstract void OnHeld(DamageRuntimeOption option);

    private void OnProcessDamage(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        int hp = m_owner.ActorData.HP;
        if (!CanHold() || m_owner.IsDied || hp < 1 || damage.damage < hp)
            return;
        damage.m_runtimeOption.m_noDeathBlock += damage.damage - hp + 1;
        damage.damage = hp - 1;
        OnHeld(damage.m_runtimeOption);
    }
}
