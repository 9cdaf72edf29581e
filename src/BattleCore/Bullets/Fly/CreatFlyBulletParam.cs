namespace BattleCore;

/// <summary>Start, direction and damage factors of a bullet.</summary>
public struct CreatFlyBulletParam
{
    public SkillElemBullet elemData;
    public TSVector initPos;
    public TSVector initForward;

    /// <summary>Whether <see cref="destPos"/> is set: the place where a bullet that flies in an arc lands.</summary>
    public bool hasDestPos;
    public TSVector destPos;
    public ActorEntity? target;
    public FP damageRatio;
    public FP fiveEleDamageRatio;
    public FP rangeRatio;

    /// <summary>The actor whose hit triggered the bullet; the bullet ignores it once.</summary>
    public ActorEntity? firstIgnorActor;

    /// <summary>Limits the hits on each actor by all bullets that share this object.</summary>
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
