namespace BattleCore;

/// <summary>What actors ask of their level.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The waves of monsters; missing in modes without them.</summary>
    public LevelMonsterMgr? m_monsterMgr { get; protected set; }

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
    public virtual bool FindNextGridFromAreaPath(in TSVector own, in TSVector target, bool moveToTargetOk, ref TSVector result) => false;

    public virtual bool HasMoveToTargetPos(in TSVector own, in TSVector target) => true;

    /// <summary>Tells the mode which phase its boss is in.</summary>
    public virtual void OnBossPhaseChange(int bossPhase)
    {
    }
}
