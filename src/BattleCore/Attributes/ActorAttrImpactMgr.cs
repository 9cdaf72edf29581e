namespace BattleCore;

/// <summary>
/// The modifiers from one source, for example from all buffs. Modifiers of the same type and attribute are summed first; those of
/// different sources are applied one after the other.
/// </summary>
public sealed class ActorAttrImpactMgr(string name)
{
    private static readonly ActorAttrAddType[] s_order =
        [ActorAttrAddType.ABSOLUTE_VAL, ActorAttrAddType.SUM_PERCENT_VAL, ActorAttrAddType.MUL_PERCENT_VAL];

    /// <summary>By ascending priority, then in the order of their addition.</summary>
    private readonly List<ActorAttrImpactData> m_listEffect = [];

    /// <summary>Called after a change. Set while the modifiers are registered with an actor.</summary>
    internal Action? m_changed;

    public string m_name { get; } = name;

    public void AddAttrImpact(ActorAttrDataType dataType, ActorAttrAddType addType, FP val)
    {
        if (dataType != ActorAttrDataType.None)
            MergeAttrImpact(new ActorAttrImpactData { m_dataType = dataType, m_addType = addType, m_value = val });
    }

    /// <summary>Adds a modifier. additiveVal is ignored for a row without a value.</summary>
    public void AddAttrImpact(ResAttrImpactData resData, FP additiveVal = default)
    {
        if (resData.Value != FP.Zero)
            AddAttrImpact((ActorAttrDataType)resData.DataType, (ActorAttrAddType)resData.AddType, resData.Value + additiveVal);
    }

    public void MergeAttrImpact(ActorAttrImpactData impactData)
    {
        var index = 0;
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

    /// <summary>Applies changes to the actor's attributes. Call it after changing modifiers.</summary>
    public void SetDirty() => m_changed?.Invoke();

    public void RefreshFinalAttr(ActorAttrData attrData)
    {
        foreach (var addType in s_order)
        {
            foreach (var impact in m_listEffect)
            {
                if (impact.m_addType == addType)
                    attrData.CalImpact(impact);
            }
        }
    }
}
