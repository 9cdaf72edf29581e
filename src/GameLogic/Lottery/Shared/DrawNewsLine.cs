namespace Q9Game;

/// <summary>A line that tells who has won what.</summary>
public sealed class DrawNewsLine : UIWindowWidget
{
    private RichTextItem m_richTextLine;

    public void ShowLine(string line) => m_richTextLine.UpdateLabel(line);
}
