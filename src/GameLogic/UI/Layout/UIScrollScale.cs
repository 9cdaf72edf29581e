using Engine;

namespace Q9Game;

/// <summary>Shows what is in the middle of a scroll view larger than what is at its sides. Its owner calls <see cref="Update"/>.</summary>
public sealed class UIScrollScale
{
    private ScrollView m_view = null!;
    private float m_centerScale, m_borderScale, m_borderRange;
    private Action<RectTransform, float>? m_callback;

    /// <param name="borderRange">So far from the middle the scale is that of the border.</param>
    public void Init(ScrollView view, float centerScale, float borderScale, float borderRange)
    {
        m_view = view;
        m_centerScale = centerScale;
        m_borderScale = borderScale;
        m_borderRange = borderRange;
        Update();
    }

    /// <summary>Is told every child and its scale.</summary>
    public void SetCallback(Action<RectTransform, float> callback) => m_callback = callback;

    public void Update()
    {
        if (m_callback is null || m_view.Content is not { } root) return;
        foreach (var child in root.Children)
        {
            if (child is not RectTransform rect) continue;
            var distance = MathF.Min(MathF.Abs(m_view.FromMiddle(rect).X), m_borderRange);
            m_callback(rect, m_centerScale + ((m_borderScale - m_centerScale) * distance / m_borderRange));
        }

        Layout.RebuildNow(root);
    }
}
