using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Attributes as they are, and as the next step would make them. Lives on an <c>AttrChangeList</c> of the template.</summary>
public sealed class AttrChangeList : UIWindowWidget
{
    private readonly List<AttrChangeLine> m_lines = [];
    private SceneObject m_itemAttrChange;

    /// <summary>Entries of one attribute are added up, empty ones left out.</summary>
    /// <param name="next">Null where there is no next step.</param>
    public void ShowAttrs(IEnumerable<ResAttrImpactData>? now, IEnumerable<ResAttrImpactData>? next = null)
    {
        var (before, after) = (Sum(now), Sum(next));
        ShowLines([.. before.Keys.Union(after.Keys).Select(key => (
            AttrHelper.GetAttributeNameByAttrId(key.Type), Value(before, key), next is null ? null : Value(after, key)))]);
    }

    public void ShowLines(params ReadOnlySpan<(string Name, string Now, string? Next)> lines)
    {
        AdjustIconNum(m_lines, lines.Length, transform, m_itemAttrChange);
        for (var i = 0; i < lines.Length; i++) m_lines[i].Init(lines[i].Name, lines[i].Now, lines[i].Next);
    }

    private static Dictionary<(int Type, byte Add), float> Sum(IEnumerable<ResAttrImpactData>? attrs) =>
        (attrs ?? []).Where(static attr => attr.DataType != 0).GroupBy(static attr => ((int)attr.DataType, attr.AddType))
            .ToDictionary(static same => same.Key, static same => same.Sum(static attr => attr.Value));

    private static string Value(Dictionary<(int Type, byte Add), float> sums, (int Type, byte Add) key) =>
        "+" + AttrHelper.GetAttrDisplayInfo(key.Type, key.Add, sums.GetValueOrDefault(key))?.strVal;
}

/// <summary>A line of an <see cref="AttrChangeList"/>.</summary>
public sealed class AttrChangeLine : UIWindowWidget
{
    private ZorText m_textChangeName, m_textChangeNow, m_textChangeNext;
    private SceneObject m_goChangeNext;

    public void Init(string name, string now, string? next)
    {
        (m_textChangeName.Text, m_textChangeNow.Text, m_textChangeNext.Text) = (name, now, next ?? "");
        m_goChangeNext.SetActive(next is not null);
    }
}
