namespace BattleCore;

/// <summary>Methods that the kinds of actors override.</summary>
public abstract partial class ActorEntity
{
    public virtual uint GetSkillByIdx(uint idx) => 0;

    public virtual uint GetAITaskID() => 0;

    public virtual bool IsBoss() => false;

    public virtual bool IsWorldBoss() => false;

    /// <summary>Seconds that the actor's appear state lasts.</summary>
    public virtual FP GetEarlyWarningTime() => s_earlyWarningTime;

    /// <summary>The actor for which this one fights: itself, unless it was summoned.</summary>
    public virtual ActorEntity? GetOwnerEntity() => this;

    /// <summary>Called each time the share of HP left has been worked out anew.</summary>
    public virtual void OnCheckHpPercentChange()
    {
    }

    public virtual bool CanIgnoreBox() => BuffMgr?.CanWalkOnBox() ?? false;

    public virtual bool CanIgnoreWater() => BuffMgr?.CanWalkOnWater() ?? false;

    /// <summary>Whether the players' fences and some air walls let the actor through. The game mode decides whom they stop.</summary>
    public virtual bool CanIgnoreSpecialBlock() => false;

    /// <summary>Called when the position has changed.</summary>
    public virtual void EntityPosChg()
    {
    }

    /// <summary>Adds damage that the actor dealt to its statistics, by skill.</summary>
    public virtual void SumSkillDamage(SkillImpactSource? source, int damage)
    {
        RealTotalDamage += damage;
        RandomSkillCmpt?.AddSkillDamgeByDamageSource(source, damage);
    }

    public virtual void ActorAppearEnterState()
    {
    }

    public virtual void ActorAppearLeaveState()
    {
    }

    /// <summary>Sets a new actor's HP to the maximum, unless it was created with other HP.</summary>
    protected virtual void SetInitHP()
    {
        ActorData.HP = ActorData.AttrData.MaxHP;
        ActorData.HpCount = ActorData.AttrData.HpCount;
        InitElement();
    }

    protected virtual bool OnCreate(ActorEntityCreateData createData) => true;

    /// <summary>Fills the base attributes. Called before other components exist.</summary>
    protected virtual bool OnInitActorAttr() => true;

    /// <summary>Adds the kind's components.</summary>
    protected virtual bool OnEnterMap() => true;

    protected virtual void AfterCreated()
    {
    }

    protected virtual void OnDie()
    {
    }

    protected virtual void OnRelive()
    {
    }

    protected virtual void OnDestroy()
    {
    }
}
