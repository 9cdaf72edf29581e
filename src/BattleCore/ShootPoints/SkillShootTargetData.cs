namespace BattleCore;

/// <summary>A hit actor, as triggered skills receive it.</summary>
/// <param name="m_inDir">The direction of the hit.</param>
public readonly record struct SkillShootTargetData(
    ActorEntity m_target, bool m_isMiss, bool m_isDead, TSVector m_inDir, FP m_damageRatio, FP m_fiveEleDamageRatio);
