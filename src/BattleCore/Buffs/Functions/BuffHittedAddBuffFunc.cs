namespace BattleCore;

/// <summary>Adds another buff to the owner with every hit, tick or heal that it receives.</summary>
public sealed class BuffHittedAddBuffFunc : BuffBaseFunc
{
    private uint m_buffID;

    protected override void OnCreate()
    {
        m_buffID = m_config.FuncParam[0];
        AddHitListener(ActorEntityEventType.SkillImpacted, OnHitted);
    }

    private void OnHitted(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (!m_owner.IsDied)
            AddBuff(m_buffID);
    }
}
