using ResDef;

namespace Q9Game;

/// <summary>Lines for an <see cref="AttrChangeList"/> that say whose attributes they are.</summary>
public static class AttrLines
{
    /// <param name="whose">Takes the attribute's name.</param>
    public static IEnumerable<(string, string, string?)> Of(TextDefine whose, ResAttrImpactData[] now, ResAttrImpactData[]? next)
    {
        return now.Where(static attr => attr.DataType != 0).Select(Line);

        (string, string, string?) Line(ResAttrImpactData attr)
        {
            var then = next?.FirstOrDefault(other => other.DataType == attr.DataType);
            return (G.R(whose, AttrHelper.GetAttributeNameByAttrId(attr.DataType)), Value(attr) ?? "", Value(then));
        }
    }

    private static string? Value(ResAttrImpactData? attr) => AttrHelper.GetAttrDisplayInfo(attr) is { } shown ? $"+{shown.strVal}" : null;
}
