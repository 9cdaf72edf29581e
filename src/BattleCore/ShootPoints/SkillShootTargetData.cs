namespace BattleCore;

/// <summary>One struck actor, as triggered skills hear of it.</summary>
/// <param name="m_inDir">The way that the hit came.</param>
public readonly record struct SkillShootTargetData(
    ActorEntity m_target, bool m_isMiss, bool m_isDead, TSVector m_inDir, FP m_damageRatio, FP m_fiveEleDamageRatio);
