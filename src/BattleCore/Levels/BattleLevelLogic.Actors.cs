namespace BattleCore;

/// <summary>Called by actors, skills and bullets.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The monster waves; null in modes without them.</summary>
    public LevelMonsterMgr? m_monsterMgr { get; protected set; }

    /// <summary>Null in modes whose map isn't divided into areas.</summary>
    protected AreaPathFindHelper? m_areaPathFindHelper { get; set; }

    /// <summary>Whether AI tasks and jumps can lead to this position. All levels allow all positions so far.</summary>
    public virtual bool CheckPosIsValid(FP x, FP z) => true;

    /// <summary>Whether the level replaces the players' weapon skill.</summary>
    public virtual bool IsReplacePlayerMainSkill(out uint skillId)
    {
        skillId = 0;
        return false;
    }

    /// <summary>Id of a buff that every player gets; 0: none.</summary>
    public virtual int GetAddDamageBuffID() => 0;

    /// <inheritdoc cref="GetAddDamageBuffID"/>
    public virtual int GetAddDamageReduceBuffID() => 0;

    /// <summary>Id of the model that all players get; 0: their own.</summary>
    public virtual uint GetPlayerModelID() => 0;

    /// <summary>Adds the ids of the buffs that the floor gives its monsters (type 1) or its players (type 2).</summary>
    public virtual bool GetLevelEffectBuff(int effectType, List<uint> buffIdList) => false;

    /// <summary>Returns the factors that the floor adds to its monsters' attributes. False if there are none.</summary>
    public virtual bool GetLevelAttr(out FP atkAddRadio, out FP hpAddRadio, out FP atkDamageReduceRadio)
    {
        atkAddRadio = hpAddRadio = atkDamageReduceRadio = FP.Zero;
        return false;
    }

    /// <summary>Factor on the monsters' HP for the number of players; 0: none.</summary>
    public virtual FP GetMonsterHpRatio() => FP.Zero;

    /// <summary>The fight value for which the level's monsters are balanced.</summary>
    public virtual int GetFightValue() => 0;

    /// <summary>Returns the next position on the path to a target. False when the level has no areas for finding a path.</summary>
    public bool FindNextGridFromAreaPath(in TSVector own, in TSVector target, bool moveToTargetOk, ref TSVector result) =>
        m_areaPathFindHelper?.FindNextGrid(own, target, moveToTargetOk, ref result) ?? false;

    /// <summary>Whether the actor has reached a position on its path.</summary>
    public virtual bool HasMoveToTargetPos(in TSVector own, in TSVector target) => true;

    /// <summary>Called when the boss enters a phase.</summary>
    public virtual void OnBossPhaseChange(int bossPhase)
    {
    }

    /// <summary>Whether a bullet is in the view of the player who fired it.</summary>
    public virtual bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) => false;

    /// <summary>Whether a movement crosses the border of the view of the caster's player. Also returns the border's normal there.</summary>
    public virtual bool GetIntersectionPoint(in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal)
    {
        reflectNormal = TSVector.zero;
        return false;
    }

    /// <summary>How far to the side of their caster and below him bullets of the type MoveDiagonal start; zero: at his position.</summary>
    public virtual TSVector2 GetRangeConfig() => TSVector2.zero;

    /// <summary>Called for every cast of a skill.</summary>
    public virtual void TriggerSkillEvent(ActorEntity actor, uint skill)
    {
    }

    /// <summary>Returns a fraction by which the level increases the hit's damage.</summary>
    public virtual FP AddActorElementalDamageAddition(ActorEntity? own, DamageInfo? damageInfo) => FP.Zero;

    /// <summary>Reduces a hit's damage further, by the game mode's own formula.</summary>
    public virtual void CalculateDamageReduction(ref FP damage, FP ratio, FP damageReduceVal, FP targetDamageReduce, FP hurtThrough)
    {
    }

    /// <summary>Minimum seconds between two hits that damage a player.</summary>
    public virtual FP GetMinImpactDurTime() => ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.PlayerMinImpactDurTime);
}
