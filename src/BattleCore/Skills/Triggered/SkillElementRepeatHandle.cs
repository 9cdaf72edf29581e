namespace BattleCore;

/// <summary>Base of triggered elements. They react to events each time they occur, as long as the actor has the skill.</summary>
public abstract class SkillElementRepeatHandle
{
    /// <summary>Null when the element has been destroyed.</summary>
    public SkillRepeatPlayData? m_ownPlayData { get; private set; }

    // Set by Init.
    public SkillRepeatMgr m_repeatMgr { get; private set; } = null!;

    public virtual BattleContext Context => m_repeatMgr.Context;

    public ActorEntity OwnActor => m_repeatMgr.m_ownActor;

    public uint m_skillId { get; internal set; }

    public SkillAttrDamageData[] m_damageAttr { get; private set; } = [];

    /// <summary>Unique within the battle; the view identifies the element by it.</summary>
    public uint m_handleGID { get; private set; }

    public virtual SkillElemTriggerType GetTriggerType() => SkillElemTriggerType.TriggerTypeRepeat;

    public virtual SkillRepeatTriggleParam? GetRepeatTriggleParam() => null;

    /// <inheritdoc cref="SkillElementHandle.CheckElementConfig"/>
    public virtual string? CheckElementConfig(out string? errField)
    {
        errField = null;
        return null;
    }

    public virtual void OnInit()
    {
    }

    public virtual void OnDestroy()
    {
    }

    public virtual void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
    }

    public virtual void OnKillTarget(ActorEntity caster, ActorEntity target)
    {
    }

    public virtual void OnKilled(ActorEntity owner)
    {
    }

    public virtual void OnTranslateStart(ActorEntity caster, int transId)
    {
    }

    public virtual void OnTranslateFinish(ActorEntity caster, int transId)
    {
    }

    public virtual void OnHitScene(ActorEntity caster, HitWallTriggerData hitData)
    {
    }

    public virtual void OnSelfTrigger(ActorEntity caster)
    {
    }

    public virtual void OnPlaySkill(ActorEntity caster, SkillPlayData playData)
    {
    }

    public virtual void OnHitted(ActorEntity owner)
    {
    }

    public void Init(SkillRepeatPlayData playData, SkillBaseConfg skillBaseConfig)
    {
        m_ownPlayData = playData;
        m_repeatMgr = playData.m_repeatMgr;
        m_handleGID = Context.AllocNextHandleGID();
        m_damageAttr = skillBaseConfig.AttrDamageData;
        OnInit();
    }

    public void Destroy()
    {
        m_ownPlayData = null;
        OnDestroy();
    }

    public bool IsInGCD() => m_ownPlayData?.IsInGCD() ?? false;
}

/// <summary>Base of triggered elements with data of one class.</summary>
public abstract class SkillTemplateRepeatHandle<T>(T elemData) : SkillElementRepeatHandle where T : SkillElemData
{
    public T ElemData { get; } = elemData;

    public override SkillElemTriggerType GetTriggerType() => ElemData.m_triggerType;

    public override SkillRepeatTriggleParam GetRepeatTriggleParam() => ElemData.m_triggleRepeat;

    /// <summary>Checks that the element isn't triggered by its own shots, which would never end.</summary>
    protected string? CheckOwnShootId(int ownShootId, params ReadOnlySpan<SkillRepeatTriggleEvent> events)
    {
        var param = GetRepeatTriggleParam();
        return events.Contains(param.m_eventType) && param.m_shootId == ownShootId ? "无效的shootid, 触发的shootid和产生的shootid不能一样" : null;
    }
}
