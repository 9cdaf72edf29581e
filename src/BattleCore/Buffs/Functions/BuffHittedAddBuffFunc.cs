namespace BattleCore;

/// <summary>Gives its owner another buff with every hit, beat or heal that he takes.</summary>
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
