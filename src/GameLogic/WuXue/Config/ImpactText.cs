using ResDef;

namespace Q9Game;

/// <summary>Tells in words what arts, cards and pills add to the hero.</summary>
public static class ImpactText
{
    public static string Name(ResAttrImpactData impact) => AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(impact.DataType)?.AttrName ?? "";

    /// <summary>A whole amount, or a percentage.</summary>
    public static string Value(ResAttrImpactData impact) => AttrHelper.GetAttrDisplayInfo(impact)?.strVal ?? "";

    public static string Signed(ResAttrImpactData impact) => (impact.Value < 0 ? "" : "+") + Value(impact);

    /// <summary>Those that do something, each with its name and its amount in green.</summary>
    public static string Lines(IEnumerable<ResAttrImpactData>? impacts, string separator = "\n") => string.Join(separator, (impacts ?? [])
        .Where(static impact => impact.DataType != 0 && impact.Value != 0)
        .Select(Line));

    public static string Line(ResAttrImpactData impact) => G.R(TextDefine.ID_LABEL_WUXUE_PROPERTY_RGB_GREEN, Name(impact), " " + Signed(impact));

    /// <summary>As <see cref="Lines"/>, but says so when there is nothing.</summary>
    public static string Sums(IEnumerable<ResAttrImpactData> impacts, string separator) =>
        Lines(impacts, separator) is { Length: > 0 } text ? text : G.R(TextDefine.ID_LABEL_COMM_NONE);

    /// <summary>How many the player has of how many, in red when they are too few.</summary>
    public static string Owned(long owned, long need) =>
        G.R(owned >= need ? TextDefine.ID_LABEL_WUXUE_ITEM_ENOUGH_RGB : TextDefine.ID_LABEL_WUXUE_ITEM_NOT_ENOUGH_RGB, owned, need);

    /// <summary>Sums by attribute; the first amount of each says how it is added.</summary>
    public static void AddTo(this ResAttrImpactData impact, Dictionary<int, ResAttrImpactData> sums, float value)
    {
        if (sums.TryGetValue(impact.DataType, out var sum)) sum.Value += value;
        else sums.Add(impact.DataType, impact.WithValue(value));
    }
}
