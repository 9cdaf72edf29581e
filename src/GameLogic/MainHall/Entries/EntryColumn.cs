using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Column of buttons at a side of the screen. It scrolls if they don't fit, and an arrow shows that there are more below.</summary>
public sealed class EntryColumn : UIWindowWidget
{
    /// <summary>Number of buttons that fit.</summary>
    private const int c_buttons = 6;

    private float m_height;
    private ScrollView m_scroll;
    private RectTransform m_tfContent;
    private SceneObject m_goMore;

    public Transform Content => m_tfContent;

    protected override void BindMemberProperty() => m_height = transform.Height;

    protected override void OnUpdate()
    {
        // Countdowns make buttons higher. The column then grows by less than a button, so that as many fit as usual.
        var needed = m_tfContent.Rect.Height;
        var height = needed < m_height + (m_height / c_buttons) ? Math.Max(m_height, needed) : m_height;
        if (transform.Height != height)
            transform.Height = height;

        m_scroll.Vertical = needed > height + 1;
        m_goMore.SetActive(needed - height - m_tfContent.AnchoredPosition.Y > 1);
        if (!m_scroll.Vertical && m_tfContent.AnchoredPosition != Vector2.Zero)
            m_tfContent.AnchoredPosition = Vector2.Zero;
    }
}
