namespace BattleCore;

/// <summary>Attacker, target and skill of a hit. Attackers reuse their object for all hits.</summary>
public sealed class HitInfo
{
    public uint skillID;
    public ActorEntity? sourceActor;

    /// <summary>The caster's saved attributes, used when the caster no longer exists.</summary>
    public ActorSnapshot? sourceActorSnapshot;
    public ActorEntity? targetActor;
    public SkillHitDamageType hitType;

    public void Set(ActorEntity target, ActorEntity? source, ActorSnapshot? snapshot, SkillHitDamageType type, uint skillId)
    {
        targetActor = target;
        sourceActor = source;
        sourceActorSnapshot = snapshot;
        hitType = type;
        skillID = skillId;
    }
}

/// <summary>What kind of hit it is, which decides which of the target's damage reductions count.</summary>
public enum SkillHitDamageType
{
    Bullet,
    BodyCollider,
    Machine, // only the general ones
}
