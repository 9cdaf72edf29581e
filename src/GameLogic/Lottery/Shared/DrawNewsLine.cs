namespace Q9Game;

/// <summary>Tells who has won what.</summary>
public sealed class DrawNewsLine : UIWindowWidget
{
    private RichTextItem m_richTextLine;

    public void ShowLine(string line) => m_richTextLine.UpdateLabel(line);
}
