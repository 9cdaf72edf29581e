using Engine;

namespace Q9Game;

/// <summary>A row of labels and images, from left to right.</summary>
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

    /// <param name="x">Left end of the row.</param>
    /// <param name="y">Top of the row.</param>
    /// <param name="iconOffset">Additional offset of icons.</param>
    public void PlaceElements(float x, float y, System.Numerics.Vector2 iconOffset)
    {
        foreach (var (type, rect, width) in m_elements)
        {
            var isIcon = type == TextFormatType.Icon;
            if (!isIcon)
                rect.Height = Height;

            rect.AnchoredPosition = isIcon ? new(x + iconOffset.X, y + ((rect.Height - Height) / 2) + iconOffset.Y) : new(x, y);
            x += width;
        }
    }
}
