namespace BattleCore;

/// <summary>What actors, their skills and their bullets ask of the level.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The waves of monsters; missing in modes without them.</summary>
    public LevelMonsterMgr? m_monsterMgr { get; protected set; }

    /// <summary>Only in modes whose map is divided into areas.</summary>
    protected AreaPathFindHelper? m_areaPathFindHelper { get; set; }

    /// <summary>Whether an actor may choose to stand there.</summary>
    public virtual bool CheckPosIsValid(FP x, FP z) => true;

    /// <summary>True when the level gives the players another weapon skill.</summary>
    public virtual bool IsReplacePlayerMainSkill(out uint skillId)
    {
        skillId = 0;
        return false;
    }

    /// <summary>A buff that every player gets; 0 for none.</summary>
    public virtual int GetAddDamageBuffID() => 0;

    /// <inheritdoc cref="GetAddDamageBuffID"/>
    public virtual int GetAddDamageReduceBuffID() => 0;

    /// <summary>The figure that every player wears; 0 for their own.</summary>
    public virtual uint GetPlayerModelID() => 0;

    /// <summary>Adds what the floor gives its monsters (type 1) or its players (type 2).</summary>
    public virtual bool GetLevelEffectBuff(int effectType, List<uint> buffIdList) => false;

    /// <summary>What the floor adds to its monsters, as fractions; false for nothing.</summary>
    public virtual bool GetLevelAttr(out FP atkAddRadio, out FP hpAddRadio, out FP atkDamageReduceRadio)
    {
        atkAddRadio = hpAddRadio = atkDamageReduceRadio = FP.Zero;
        return false;
    }

    /// <summary>By what the monsters' HP is multiplied for so many players; 0 for nothing.</summary>
    public virtual FP GetMonsterHpRatio() => FP.Zero;

    /// <summary>The fight value that the level's monsters are made for.</summary>
    public virtual int GetFightValue() => 0;

    /// <summary>Where to walk next towards a target; false when the level has no areas to find a way through.</summary>
    public bool FindNextGridFromAreaPath(in TSVector own, in TSVector target, bool moveToTargetOk, ref TSVector result) =>
        m_areaPathFindHelper?.FindNextGrid(own, target, moveToTargetOk, ref result) ?? false;

    public virtual bool HasMoveToTargetPos(in TSVector own, in TSVector target) => true;

    /// <summary>Tells the mode which phase its boss is in.</summary>
    public virtual void OnBossPhaseChange(int bossPhase)
    {
    }

    /// <summary>Whether the player who fired the bullet still sees it.</summary>
    public virtual bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) => false;

    /// <summary>Whether the way from one point to the other leaves what the caster's player sees, and the border's normal there.</summary>
    public virtual bool GetIntersectionPoint(in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal)
    {
        reflectNormal = TSVector.zero;
        return false;
    }

    /// <summary>The range within which bullets bounce.</summary>
    public virtual TSVector2 GetRangeConfig() => TSVector2.zero;

    /// <summary>Hears of every cast.</summary>
    public virtual void TriggerSkillEvent(ActorEntity actor, uint skill)
    {
    }

    /// <summary>A fraction that the level adds to the hit's damage.</summary>
    public virtual FP AddActorElementalDamageAddition(ActorEntity? own, DamageInfo? damageInfo) => FP.Zero;

    /// <summary>The level's own way to lower a hit's damage, for hits that ask for it.</summary>
    public virtual void CalculateDamageReduction(ref FP damage, FP ratio, FP damageReduceVal, FP targetDamageReduce, FP hurtThrough)
    {
    }

    /// <summary>Seconds that a hit at least holds a player up.</summary>
    public virtual FP GetMinImpactDurTime() => ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.PlayerMinImpactDurTime);
}
