using Engine;

namespace Q9Game;

/// <summary>A row of a <see cref="TextPairList"/>.</summary>
/// <param name="Count">Stands a little apart from the left text.</param>
public sealed record TextPair(string Left, string Right = "", string Count = "");

/// <summary>A table with two columns. Thin lines part its rows, and every second one is darker. Template element: <c>TextPairList</c>.</summary>
public sealed class TextPairList : UIWindowWidget
{
    private readonly List<TextPairLine> m_lines = [];
    private Transform m_tfLines;
    private SceneObject m_itemLine;

    /// <summary>Shows the rows; those without a left text are left out.</summary>
    public void ShowLines(IEnumerable<TextPair> lines)
    {
        var shown = lines.Where(static line => line.Left.Length > 0).ToList();
        AdjustIconNum(m_lines, shown.Count, m_tfLines, m_itemLine);
        for (var i = 0; i < shown.Count; i++)
            m_lines[i].ShowLine(shown[i], hasNext: i + 1 < shown.Count, isDark: i % 2 == 1);
    }
}

/// <inheritdoc cref="TextPair"/>
public sealed class TextPairLine : UIWindowWidget
{
    private SceneObject m_goRule, m_goStripe;
    private ZorText m_textLeft, m_textRight, m_textCount;

    public void ShowLine(TextPair line, bool hasNext, bool isDark)
    {
        m_goRule.SetActive(hasNext);
        m_goStripe.SetActive(isDark);
        m_textLeft.Text = line.Left;
        m_textRight.Text = line.Right;
        m_textCount.Text = line.Count;
        m_textCount.SetActive(line.Count.Length > 0);
    }
}
