namespace BattleCore;

/// <summary>Something that a buff does while it is on its owner, beyond attributes and ticks.</summary>
public abstract class BuffBaseFunc
{
    protected BattleContext Context => m_owner.Context;

    protected BufferItem m_buffItem { get; private set; } = null!;

    /// <summary>The parameters of the buff's present level.</summary>
    protected BuffFuncData m_config { get; private set; } = null!;

    protected ActorEntity m_owner { get; private set; } = null!;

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

    public virtual void OnDestroy()
    {
    }

    /// <summary>Changes an attribute of one of the owner's skills.</summary>
    public virtual void CalNewAddSkillAttr(uint skillId, int attrDataType, ref FP value)
    {
    }

    /// <summary>Changes where the owner goes, and how fast; false when it doesn't.</summary>
    public virtual bool CheckSpeedChangeByScene(ref TSVector dir, ref FP speed) => false;

    public virtual void OnPosChanged()
    {
    }

    protected virtual void OnCreate()
    {
    }

    protected virtual void OnStackChanged()
    {
    }
}
