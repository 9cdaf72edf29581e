namespace BattleCore;

/// <summary>One struck actor, as triggered skills hear of it.</summary>
public sealed class SkillShootTargetData(ActorEntity targetActor, bool isMiss, bool isDead, TSVector inDir, FP damageRatio, FP fiveEleDamageRatio)
{
    /// <summary>The way that the hit came.</summary>
    public TSVector m_inDir = inDir;
    public ActorEntity m_target = targetActor;
    public bool m_isMiss = isMiss;
    public bool m_isDead = isDead;
    public FP m_damageRatio = damageRatio;
    public FP m_fiveEleDamageRatio = fiveEleDamageRatio;
}
