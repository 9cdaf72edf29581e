namespace BattleCore;

/// <summary>Where a bullet starts, where it flies and how strong it is.</summary>
public struct CreatFlyBulletParam
{
    public SkillElemBullet elemData;
    public TSVector initPos;
    public TSVector initForward;

    /// <summary>Where an arc comes down.</summary>
    public bool hasDestPos;
    public TSVector destPos;
    public ActorEntity? target;
    public FP damageRatio;
    public FP fiveEleDamageRatio;
    public FP rangeRatio;

    /// <summary>Whose hit set the bullet off: it passes him once.</summary>
    public ActorEntity? firstIgnorActor;

    /// <summary>How often each actor may be hit by all the bullets that share it.</summary>
    public SkillShootPointNumLimit? m_shardLimit;

    public static CreatFlyBulletParam CreateParam(SkillElemBullet elem, SkillShootPointNumLimit? limit) => new()
    {
        elemData = elem,
        initPos = TSVector.one,
        initForward = TSVector.one,
        destPos = TSVector.one,
        damageRatio = FP.One,
        fiveEleDamageRatio = FP.One,
        rangeRatio = FP.One,
        m_shardLimit = limit,
    };
}
