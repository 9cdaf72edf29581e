using Engine;

namespace Q9Game;

/// <summary>A row of labels and pictures, from left to right.</summary>
internal sealed class TextRowData
{
    private readonly List<(TextFormatType Type, RectTransform Rect, float Width)> m_elements = [];

    public float Width { get; private set; }

    public float Height { get; private set; }

    public void Add(TextFormatType type, RectTransform rect, float width, float height)
    {
        m_elements.Add((type, rect, width));
        Width += width;
        Height = Math.Max(Height, height);
    }

    /// <param name="x">Where the row begins.</param>
    /// <param name="y">Its top.</param>
    /// <param name="iconOffset">Moves icons besides.</param>
    public void Place(float x, float y, System.Numerics.Vector2 iconOffset)
    {
        foreach (var (type, rect, width) in m_elements)
        {
            var isIcon = type == TextFormatType.Icon;
            if (!isIcon) rect.Height = Height;
            rect.AnchoredPosition = isIcon ? new(x + iconOffset.X, y + ((rect.Height - Height) / 2) + iconOffset.Y) : new(x, y);
            x += width;
        }
    }
}
