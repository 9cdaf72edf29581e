/*
 * Keeps attributes in one array indexed by ActorAttrDataType. SetAttr and CalImpact check the id
 * and round integer attributes down; the private accessors do neither, so their callers must pass
 * valid ids and whole numbers where needed.
 */
using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>An actor's attributes. Three of them are integers and always rounded down.</summary>
public sealed partial class ActorAttrData
{
    private readonly FP[] m_values = new FP[(int)ActorAttrDataType.Count];

    /// <summary>All values by id.</summary>
    public ReadOnlySpan<FP> Values => m_values;

    /// <summary>
    /// Copies the values, so later changes to one object don't affect the other.
    /// </summary>
    public void Set(ActorAttrData src) => src.m_values.CopyTo(m_values, 0);

    public void Clear() => Array.Clear(m_values);

    /// <summary>Does nothing for unknown ids.</summary>
    public void SetAttr(ActorAttrDataType type, FP val)
    {
        if (IsAttr(type))
            m_values[(int)type] = IsInt(type) ? FP.Floor(val) : val;
    }

    /// <summary>
    /// The new value depends on the current one, so the order of impacts can matter. Integer
    /// attributes are floored after each: a MaxHp result of 10.5 is stored as 10, and the next
    /// impact starts from 10.
    /// </summary>
    public void CalImpact(ActorAttrImpactData impact)
    {
        if (IsAttr(impact.m_dataType))
            SetAttr(impact.m_dataType, impact.CalAddVal(m_values[(int)impact.m_dataType]));
    }

    /// <summary>Whether the id has an attribute. 52 and 54 are unused.</summary>
    private static bool IsAttr(ActorAttrDataType type) =>
        type is > ActorAttrDataType.None and < ActorAttrDataType.Count && (int)type is not (52 or 54);

    private static bool IsInt(ActorAttrDataType type) =>
        type is ActorAttrDataType.MaxHp or ActorAttrDataType.InitSkillCount or ActorAttrDataType.HpCount;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private FP GetValue(ActorAttrDataType type) => m_values[(int)type];

    private void SetValue(ActorAttrDataType type, FP value) => m_values[(int)type] = value;

    private int GetInt(ActorAttrDataType type) => m_values[(int)type].AsInt();

    private void SetInt(ActorAttrDataType type, int value) => m_values[(int)type] = value;
}
