using Engine;

namespace Q9Game;

/// <summary>Base class of windows that list names with values. Template element: <c>TreasureList</c>.</summary>
public abstract class FaBaoListUI : UIWindow
{
    private readonly List<FaBaoLineItem> m_lines = [];
    private RectTransform m_tfLines;
    private SceneObject m_itemLine;
    private ZorText m_textEmpty;

    /// <param name="empty">Text if there are no lines.</param>
    protected void ShowLines(IEnumerable<(string Name, string Value)> lines, TextDefine empty = TextDefine.ID_LABEL_FABAO_NONE)
    {
        var shown = lines.ToList();
        AdjustIconNum(m_lines, shown.Count, m_tfLines, m_itemLine);
        foreach (var (index, line) in shown.Index())
            m_lines[index].Init(line.Name, line.Value, index > 0);

        m_textEmpty.Text = shown.Count == 0 ? G.R(empty) : "";
    }
}

/// <summary>A line of a <see cref="FaBaoListUI"/>.</summary>
public sealed class FaBaoLineItem : UIWindowWidget
{
    private SceneObject m_goBg;
    private ZorText m_textName, m_textValue;

    public void Init(string name, string value, bool isBelowAnother)
    {
        m_textName.Text = name;
        m_textValue.Text = value;
        m_goBg.SetActive(isBelowAnother);
    }
}
