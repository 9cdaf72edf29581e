using ResDef;

namespace Q9Game;

/// <summary>A bonus to an attribute: an amount, or a percentage where 0.05 is 5%.</summary>
public sealed class ActorAttrImpactData : IMemPoolObject
{
    public ActorAttrAddType m_addType;
    public ActorAttrDataType m_dataType;
    public float m_value;

    /// <summary>Bonuses are sorted by it, the lowest first.</summary>
    public int m_priority;

    /// <summary>Resets value and priority.</summary>
    public void Init() => (m_value, m_priority) = (0, 0);

    public void UpdateData(ActorAttrDataType dataType, ActorAttrAddType addType, float value)
    {
        m_dataType = dataType;
        m_addType = addType;
        m_value = value;
    }

    public bool CanMerge(ActorAttrImpactData other) => m_addType == other.m_addType && m_dataType == other.m_dataType;

    public void Merge(ActorAttrImpactData other) => m_value += other.m_value;

    public ActorAttrImpactData Clone()
    {
        var clone = GameMemPool<ActorAttrImpactData>.Instance.Alloc();
        clone.UpdateData(m_dataType, m_addType, m_value);
        clone.m_priority = m_priority;
        return clone;
    }

    public void InitFromPool()
    {
    }

    public void Destroy()
    {
    }
}
