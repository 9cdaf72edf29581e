using Engine;

namespace Q9Game;

/// <summary>The frames of an animated emoticon.</summary>
public sealed class ExpressionFrameData
{
    private readonly SortedList<int, string> m_icons = [];

    /// <param name="frameNo">Number of the frame. Frames may be added in any order.</param>
    public void AddOneFrameIcon(int frameNo, string iconName) => m_icons[frameNo] = iconName;

    public int Count => m_icons.Count;

    public string this[int index] => m_icons.Values[index];
}

/// <summary>An animated emoticon in a text.</summary>
public sealed class ExpressionRunData(Image image, ExpressionFrameData frames)
{
    private int m_index;

    public void NextFrame()
    {
        if (frames.Count == 0)
            return;

        UISpriteHelper.Instance.SetSprite(image, frames[m_index]);
        m_index = (m_index + 1) % frames.Count;
    }
}
