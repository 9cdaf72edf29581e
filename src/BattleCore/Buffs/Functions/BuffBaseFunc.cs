namespace BattleCore;

/// <summary>Base class of buff functions: special effects beyond attribute changes and ticks.</summary>
public abstract class BuffBaseFunc
{
    private Action? m_removeListeners;

    protected BattleContext Context => m_owner.Context;

    protected BufferItem m_buffItem { get; private set; } = null!;

    /// <summary>The parameters of the buff's current stack level.</summary>
    protected BuffFuncData m_config { get; private set; } = null!;

    protected ActorEntity m_owner { get; private set; } = null!;

    protected BuffManger BuffMgr => m_buffItem.m_buffMgr;

    public void Create(BufferItem item, ActorEntity owner, BuffFuncData funcConfig)
    {
        m_buffItem = item;
        m_owner = owner;
        m_config = funcConfig;
        OnCreate();
    }

    public void UpdateAttrOnStackChanged(BuffFuncData funcConfig)
    {
        m_config = funcConfig;
        OnStackChanged();
    }

    public void Destroy()
    {
        m_removeListeners?.Invoke();
        OnDestroy();
    }

    /// <summary>Modifies an attribute of one of the owner's skills.</summary>
    public virtual void CalNewAddSkillAttr(uint skillId, int attrDataType, ref FP value)
    {
    }

    /// <summary>Modifies the owner's direction and speed. False if this function doesn't.</summary>
    public virtual bool CheckSpeedChangeByScene(ref TSVector dir, ref FP speed) => false;

    public virtual void OnPosChanged()
    {
    }

    protected virtual void OnCreate()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    protected virtual void OnStackChanged()
    {
    }

    // The listeners on the owner are removed with the buff.

    protected void AddEventListener(ActorEntityEventType type, Action callback)
    {
        m_owner.Event.AddEventListener(type, callback);
        m_removeListeners += () => m_owner.Event.RemoveEventListener(type, callback);
    }

    protected void AddEventListener<T>(ActorEntityEventType type, Action<T> callback)
    {
        m_owner.Event.AddEventListener(type, callback);
        m_removeListeners += () => m_owner.Event.RemoveEventListener(type, callback);
    }

    protected void AddEventListener<T, U>(ActorEntityEventType type, Action<T, U> callback)
    {
        m_owner.Event.AddEventListener(type, callback);
        m_removeListeners += () => m_owner.Event.RemoveEventListener(type, callback);
    }

    /// <param name="type">SkillImpacted, or ProcessDamage for a call before the damage is applied.</param>
    protected void AddHitListener(ActorEntityEventType type, Action<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?> callback)
    {
        m_owner.Event.AddEventListener(type, callback);
        m_removeListeners += () => m_owner.Event.RemoveEventListener(type, callback);
    }

    /// <summary>Adds a buff without a caster to the owner.</summary>
    protected void AddBuff(uint buffId) => BuffMgr.AddBuff((int)buffId, null);

    /// <summary>Returns a parameter, given in ten-thousandths, as a fraction.</summary>
    protected FP GetFraction(int param) => (FP)m_config.FuncParam[param] / 10000;
}
