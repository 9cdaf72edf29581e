namespace BattleCore;

/// <summary>Who hits whom, and with what. Whoever hits keeps one and uses it again.</summary>
public sealed class HitInfo
{
    public uint skillID;
    public ActorEntity? sourceActor;

    /// <summary>Speaks for a caster that is gone.</summary>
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

public enum SkillHitDamageType
{
    Bullet,
    BodyCollider,
    Machine,
}
