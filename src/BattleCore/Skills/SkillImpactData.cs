/*
 * Pairs a damage type with a reaction, which starts as HIT_RECOVERY and not as the enum's zero
 * value.
 */
namespace BattleCore;

/// <summary>How a hit shows.</summary>
public sealed class SkillImpactData
{
    public SkillHitDamageType m_damageType;
    public SkillImpactType m_ImpactType = SkillImpactType.HIT_RECOVERY;
}

public enum SkillImpactType
{
    NORMAL_HIT,
    HIT_RECOVERY,
    HIT_BACKOFF,
    IMPACT_NONE,
    ADD_HP,
    ADD_MP,
    HIT_NO_IMPACT,
    HIT_MOVE,
}
