using Engine;

namespace Q9Game;

/// <summary>Scales the items of a scroll view by their distance from its middle. Its owner calls <see cref="Update"/>.</summary>
public sealed class UIScrollScale
{
    private ScrollView m_view = null!;
    private float m_centerScale, m_borderScale, m_borderRange;
    private Action<RectTransform, float>? m_callback;

    /// <param name="borderRange">Distance from the middle at which the scale is <paramref name="borderScale"/>.</param>
    public void Init(ScrollView view, float centerScale, float borderScale, float borderRange)
    {
        m_view = view;
        m_centerScale = centerScale;
        m_borderScale = borderScale;
        m_borderRange = borderRange;
        Update();
    }

    /// <summary>Sets the callback that applies the scale to each child.</summary>
    public void SetCallback(Action<RectTransform, float> callback) => m_callback = callback;

    public void Update()
    {
        if (m_callback is null || m_view.Content is not { } root)
            return;

        foreach (var child in root.Children)
        {
            if (child is not RectTransform rect)
                continue;

            var distance = MathF.Min(MathF.Abs(m_view.FromMiddle(rect).X), m_borderRange);
            m_callback(rect, m_centerScale + ((m_borderScale - m_centerScale) * distance / m_borderRange));
        }

        Layout.RebuildNow(root);
    }
}
