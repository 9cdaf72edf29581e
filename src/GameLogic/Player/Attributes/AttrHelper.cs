using ResDef;

namespace Q9Game;

/// <summary>Name and formatted value of an attribute.</summary>
public sealed record AttrDisplayInfo(string attrName, string strVal);

/// <summary>Formats attributes for display, copies them and adds them up.</summary>
public static class AttrHelper
{
    public static string GetAttributeNameByAttrId(int attrId) => AttrDataConfigMgr.Instance.GetAttributeNameByAttrId(attrId);

    public static AttrDisplayInfo? GetAttrDisplayInfo(ResAttrImpactData? attrImpactData) =>
        attrImpactData is null ? null : GetAttrDisplayInfo(attrImpactData.DataType, attrImpactData.AddType, attrImpactData.Value);

    /// <param name="isSum">Writes percentages with two decimals, so that those of a list of sums stand below each other: "5.00%".</param>
    /// <returns>Null for an unknown attribute.</returns>
    public static AttrDisplayInfo? GetAttrDisplayInfo(int attrType, byte addType, float value, bool isSum = false)
    {
        if (AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attrType) is not { } cfg)
            return null;

        var isPercent = addType != (byte)ActorAttrAddType.ABSOLUTE_VAL || cfg.IsShowPercent == 1;
        return new(cfg.AttrName, !isPercent ? ZorMath.FloorToInt(value).ToString() : isSum ? $"{value * 100:F2}%" : FormatPercent(value));
    }

    public static AttrDisplayInfo? GetSumDisplayInfo(ResAttrImpactData sum) => GetAttrDisplayInfo(sum.DataType, sum.AddType, sum.Value, isSum: true);

    public static string GetSignedValue(int attrType, byte addType, float value) =>
        (value < 0 ? "" : "+") + GetAttrDisplayInfo(attrType, addType, value)?.strVal;

    /// <summary>
    /// Formats the signed difference of two values. It is rounded, as scaled values may give 10.9999 instead of 11: to four decimals below 1, where it may be
    /// a percentage, otherwise to two.
    /// </summary>
    public static string GetGain(int attrType, byte addType, float now, float next) =>
        GetSignedValue(attrType, addType, MathF.Round(next - now, MathF.Abs(next - now) < 1 ? 4 : 2));

    public static ResAttrImpactData ToRecord(ActorAttrImpactData impact) =>
        new() { DataType = (short)impact.m_dataType, AddType = (byte)impact.m_addType, Value = impact.m_value };

    public static ResAttrImpactData WithValue(this ResAttrImpactData impact, float value) =>
        new() { DataType = impact.DataType, AddType = impact.AddType, Value = value };

    public static ResAttrImpactData? CopyAttrImpactData(ResAttrImpactData? origin, ref ResAttrImpactData? target)
    {
        if (origin is null)
            return null;

        target ??= new();
        target.AddType = origin.AddType;
        target.DataType = origin.DataType;
        target.Value = origin.Value;
        return target;
    }

    /// <summary>Adds the value to what the list has of the attribute, or appends it when it is above 0.</summary>
    public static void AddAttrToList(ResAttrImpactData impactData, List<ResAttrImpactData>? attrList)
    {
        if (attrList is null)
            return;

        if (attrList.FindAll(other => other.DataType == impactData.DataType) is { Count: > 0 } same)
        {
            same.ForEach(other => other.Value += impactData.Value);
        }
        else if (impactData.DataType != 0 && impactData.Value > 0)
        {
            ResAttrImpactData? added = null;
            attrList.Add(CopyAttrImpactData(impactData, ref added)!);
        }
    }

    /// <summary>0.125 is "12.5%".</summary>
    private static string FormatPercent(float value) => $"{(float)Math.Round((double)(value * 100), 4, MidpointRounding.AwayFromZero):G7}%";
}
