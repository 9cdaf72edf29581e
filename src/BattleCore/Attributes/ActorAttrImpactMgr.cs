namespace BattleCore;

/// <summary>
/// The modifiers of one cause. Modifiers of the same kind and attribute add up here before they count; those of different
/// causes count one after the other.
/// </summary>
public sealed class ActorAttrImpactMgr(string name)
{
    private static readonly ActorAttrAddType[] s_order =
        [ActorAttrAddType.ABSOLUTE_VAL, ActorAttrAddType.SUM_PERCENT_VAL, ActorAttrAddType.MUL_PERCENT_VAL];

    /// <summary>By rising priority, equal ones in the order they came.</summary>
    private readonly List<ActorAttrImpactData> m_listEffect = [];

    /// <summary>Set by the actor's data while these modifiers are registered there.</summary>
    internal Action? m_changed;

    public string m_name { get; } = name;

    public void AddAttrImpact(ActorAttrDataType dataType, ActorAttrAddType addType, FP val)
    {
        if (dataType != ActorAttrDataType.None)
            MergeAttrImpact(new ActorAttrImpactData { m_dataType = dataType, m_addType = addType, m_value = val });
    }

    /// <summary>A row without a value stays without one, whatever is to be added to it.</summary>
    public void AddAttrImpact(ResAttrImpactData resData, FP additiveVal = default)
    {
        if (resData.Value != FP.Zero)
            AddAttrImpact((ActorAttrDataType)resData.DataType, (ActorAttrAddType)resData.AddType, resData.Value + additiveVal);
    }

    public void MergeAttrImpact(ActorAttrImpactData impactData)
    {
        int index = 0;
        for (; index < m_listEffect.Count && m_listEffect[index].m_priority <= impactData.m_priority; index++)
        {
            if (!m_listEffect[index].CanMerge(impactData))
                continue;
            m_listEffect[index].Merge(impactData);
            return;
        }

        m_listEffect.Insert(index, impactData.Clone());
    }

    public void ClearImpact() => m_listEffect.Clear();

    /// <summary>Call it after a change; the actor's attributes follow at once.</summary>
    public void SetDirty() => m_changed?.Invoke();

    public void RefreshFinalAttr(ActorAttrData attrData)
    {
        foreach (ActorAttrAddType addType in s_order)
        {
            foreach (ActorAttrImpactData impact in m_listEffect)
            {
                if (impact.m_addType == addType)
                    attrData.CalImpact(impact);
            }
        }
    }
}
