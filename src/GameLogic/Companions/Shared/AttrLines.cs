using ResDef;

namespace Q9Game;

/// <summary>Creates lines for an <see cref="AttrChangeList"/> that name the owner of the attributes.</summary>
public static class AttrLines
{
    /// <param name="ownerText">Text with the owner. Its argument is the attribute's name.</param>
    /// <param name="next">Attributes of the next level, whose gain is shown in brackets.</param>
    public static IEnumerable<(string Name, string Now, string? Next)> Create(TextDefine ownerText, ResAttrImpactData[] now, ResAttrImpactData[]? next)
    {
        return now.Where(static attr => attr.DataType != 0).Select(CreateLine);

        (string, string, string?) CreateLine(ResAttrImpactData attr) => (
            G.R(ownerText, AttrHelper.GetAttributeNameByAttrId(attr.DataType)),
            AttrHelper.GetAttrDisplayInfo(attr)?.strVal ?? "",
            FormatGain(attr, next?.FirstOrDefault(other => other.DataType == attr.DataType)));
    }

    private static string? FormatGain(ResAttrImpactData now, ResAttrImpactData? next) =>
        next is null ? null : $"({AttrHelper.GetGain(now.DataType, now.AddType, now.Value, next.Value)})";
}
