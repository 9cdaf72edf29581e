using ResDef;

namespace Q9Game;

/// <summary>Creates lines for an <see cref="AttrChangeList"/> that name the owner of the attributes.</summary>
public static class AttrLines
{
    /// <param name="ownerText">Text with the owner. Its argument is the attribute's name.</param>
    /// <param name="showsGain">Whether to show the gain of the next level in brackets, not its total.</param>
    public static IEnumerable<(string, string, string?)> Create(
        TextDefine ownerText, ResAttrImpactData[] now, ResAttrImpactData[]? next, bool showsGain = false)
    {
        return now.Where(static attr => attr.DataType != 0).Select(Line);

        (string, string, string?) Line(ResAttrImpactData attr)
        {
            var then = next?.FirstOrDefault(other => other.DataType == attr.DataType);
            var name = G.R(ownerText, AttrHelper.GetAttributeNameByAttrId(attr.DataType));
            return showsGain
                ? (name, AttrHelper.GetAttrDisplayInfo(attr)?.strVal ?? "", FormatGain(attr, then))
                : (name, FormatValue(attr) ?? "", FormatValue(then));
        }
    }

    private static string? FormatGain(ResAttrImpactData now, ResAttrImpactData? next) =>
        next is null ? null : $"({AttrHelper.GetGain(now.DataType, now.AddType, now.Value, next.Value)})";

    private static string? FormatValue(ResAttrImpactData? attr) => AttrHelper.GetAttrDisplayInfo(attr) is { } shown ? $"+{shown.strVal}" : null;
}
