namespace BattleCore;

/// <summary>Who hits whom, and with what. Whoever hits keeps one and uses it again.</summary>
public sealed class HitInfo
{
    public uint skillID;
    public ActorEntity? sourceActor;
    public ActorEntity? targetActor;
    public SkillHitDamageType hitType;
}

public enum SkillHitDamageType
{
    Bullet,
    BodyCollider,
    Machine,
}
