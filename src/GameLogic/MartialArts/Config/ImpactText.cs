using ResDef;

namespace Q9Game;

/// <summary>Formats the attribute bonuses of arts, cards and pills.</summary>
public static class ImpactText
{
    public static string GetName(ResAttrImpactData impact) => AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(impact.DataType)?.AttrName ?? "";

    /// <summary>Formats the value as a whole number or a percentage.</summary>
    public static string FormatValue(ResAttrImpactData impact) => AttrHelper.GetAttrDisplayInfo(impact)?.strVal ?? "";

    /// <summary>Formats all bonuses other than 0, each with its name and its value in green.</summary>
    /// <param name="isSum">Writes percentages with two decimals.</param>
    public static string FormatLines(IEnumerable<ResAttrImpactData>? impacts, string separator = "\n", bool isSum = false) => string.Join(
        separator, (impacts ?? []).Where(static impact => impact.DataType != 0 && impact.Value != 0).Select(impact => FormatLine(impact, isSum)));

    /// <inheritdoc cref="FormatLines"/>
    public static string FormatLine(ResAttrImpactData impact, bool isSum)
    {
        var value = isSum ? AttrHelper.GetSumDisplayInfo(impact)?.strVal : FormatValue(impact);
        return G.R(TextDefine.ID_LABEL_WUXUE_PROPERTY_RGB_GREEN, GetName(impact), impact.Value < 0 ? $" {value}" : $" +{value}");
    }

    /// <summary>As <see cref="FormatLines"/>, but with the text "none" if there are no bonuses.</summary>
    public static string FormatLinesOrNone(IEnumerable<ResAttrImpactData> impacts, string separator, bool isSum = false) =>
        FormatLines(impacts, separator, isSum) is { Length: > 0 } text ? text : G.R(TextDefine.ID_LABEL_COMM_NONE);

    /// <summary>Formats the owned and the required amount, in red if it isn't enough.</summary>
    public static string FormatOwned(long owned, long need) =>
        G.R(owned >= need ? TextDefine.ID_LABEL_WUXUE_ITEM_ENOUGH_RGB : TextDefine.ID_LABEL_WUXUE_ITEM_NOT_ENOUGH_RGB, owned, need);

    /// <summary>Adds the value to the sum of its attribute. The first bonus of an attribute decides whether the sum is an amount or a percentage.</summary>
    public static void AddTo(this ResAttrImpactData impact, Dictionary<int, ResAttrImpactData> sums, float value)
    {
        if (sums.TryGetValue(impact.DataType, out var sum))
            sum.Value += value;
        else
            sums.Add(impact.DataType, impact.WithValue(value));
    }
}
