/*
 * Holds an amount for one attribute, which CalAddVal adds as it is or as a share of the base: 0.2
 * turns 100 into 120.
 */
namespace BattleCore;

/// <summary>One modifier of one attribute.</summary>
public sealed class ActorAttrImpactData
{
    public ActorAttrAddType m_addType;
    public ActorAttrDataType m_dataType;
    public FP m_value;
    public int m_priority; // nothing sets it: all modifiers have the same

    public void UpdateData(ActorAttrDataType dataType, ActorAttrAddType addType, FP value)
    {
        m_dataType = dataType;
        m_addType = addType;
        m_value = value;
    }

    /// <summary>
    /// Merge adds values without checking, so the caller must test this first.
    /// </summary>
    public bool CanMerge(ActorAttrImpactData other) => m_addType == other.m_addType && m_dataType == other.m_dataType;

    public void Merge(ActorAttrImpactData other) => m_value += other.m_value;

    /// <summary>
    /// ActorAttrImpactMgr stores this copy, so later merges into its entry leave the caller's
    /// object unchanged.
    /// </summary>
    public ActorAttrImpactData Clone() =>
        new() { m_addType = m_addType, m_dataType = m_dataType, m_value = m_value, m_priority = m_priority };

    /// <summary>Returns the attribute after this modifier.</summary>
    public FP CalAddVal(FP baseVal) => m_addType switch
    {
        ActorAttrAddType.ABSOLUTE_VAL => baseVal + m_value,
        ActorAttrAddType.SUM_PERCENT_VAL or ActorAttrAddType.MUL_PERCENT_VAL => baseVal + baseVal * m_value,
        _ => baseVal,
    };
}
