using ResDef;

namespace Q9Game;

/// <summary>Formats a list of attributes as one text.</summary>
public static class AttrWords
{
    /// <summary>"Attack +20", and so on; empty entries are left out.</summary>
    public static string Join(IEnumerable<ResAttrImpactData>? attrs, string separator) =>
        Join(attrs, separator, static attr => $"{attr.attrName} {(attr.strVal.StartsWith('-') ? "" : "+")}{attr.strVal}");

    /// <summary>"Attack 20", and so on.</summary>
    public static string JoinPlain(IEnumerable<ResAttrImpactData>? attrs, string separator) =>
        Join(attrs, separator, static attr => $"{attr.attrName} {attr.strVal}");

    public static string Join(IEnumerable<ResAttrImpactData>? attrs, string separator, Func<AttrDisplayInfo, string> format) => string.Join(
        separator,
        (attrs ?? []).Where(static attr => attr is { DataType: not 0, Value: not 0 })
            .Select(AttrHelper.GetAttrDisplayInfo).OfType<AttrDisplayInfo>().Select(format));
}
