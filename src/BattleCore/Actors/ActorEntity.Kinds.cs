namespace BattleCore;

/// <summary>What the kinds of actors do differently.</summary>
public abstract partial class ActorEntity
{
    public virtual uint GetSkillByIdx(uint idx) => 0;

    public virtual uint GetAITaskID() => 0;

    public virtual bool IsBoss() => false;

    public virtual bool IsWorldBoss() => false;

    /// <summary>Seconds that the actor's entrance lasts.</summary>
    public virtual FP GetEarlyWarningTime() => s_earlyWarningTime;

    /// <summary>Whom the actor fights for: itself, unless somebody called it.</summary>
    public virtual ActorEntity? GetOwnerEntity() => this;

    public virtual void OnCheckHpPercentChange()
    {
    }

    public virtual bool CanIgnoreBox() => BuffMgr?.m_walkOnBox ?? false;

    public virtual bool CanIgnoreWater() => BuffMgr?.m_walkOnWater ?? false;

    public virtual bool CanIgnoreSpecialBlock() => false;

    /// <summary>The actor stands somewhere else now.</summary>
    public virtual void EntityPosChg()
    {
    }

    /// <summary>Counts damage that the actor dealt, and for which of its skills.</summary>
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

    /// <summary>Fills a new actor's HP, unless it came with some.</summary>
    protected virtual void SetInitHP()
    {
        ActorData.HP = ActorData.AttrData.MaxHP;
        ActorData.HpCount = ActorData.AttrData.HpCount;
        InitElement();
    }

    protected virtual bool OnCreate(ActorEntityCreateData createData) => true;

    /// <summary>Fills the base attributes; no other component exists yet.</summary>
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
