using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Column of buttons at a side of the screen. It scrolls if they don't fit.</summary>
public sealed class EntryColumn : UIWindowWidget
{
    private const float c_scrollTime = 0.25f;

    /// <summary>Number of buttons that fit, as long as none has a countdown.</summary>
    private const int c_buttons = 6;

    private float m_height;
    private ScrollView m_scroll;
    private RectTransform m_tfContent;
    private Button m_btnMore;
    private Transform m_tfArrow;

    public Transform Content => m_tfContent;

    private float HiddenHeight => m_tfContent.Rect.Height - transform.Rect.Height;

    private bool IsAtEnd => m_tfContent.AnchoredPosition.Y >= HiddenHeight - 1;

    protected override void BindMemberProperty()
    {
        m_height = transform.Height;
        m_btnMore.Clicked.Add(() =>
        {
            var next = GetEntryAt(m_tfContent.AnchoredPosition.Y + transform.Rect.Height).Top;
            Tweens.MoveAnchored(m_tfContent, new(0, IsAtEnd ? 0 : Math.Min(HiddenHeight, next)), c_scrollTime);
        });
    }

    protected override void OnUpdate()
    {
        FitHeight();
        AlignScrollEnd();
        var scrolls = HiddenHeight > 1;
        m_scroll.Vertical = scrolls;
        m_btnMore.SceneObject.SetActive(scrolls);
        if (!scrolls && m_tfContent.AnchoredPosition != Vector2.Zero)
            m_tfContent.AnchoredPosition = Vector2.Zero;

        var arrow = new Vector3(IsAtEnd ? -1 : 1, 1, 1);
        if (m_tfArrow.LocalScale != arrow)
            m_tfArrow.LocalScale = arrow;
    }

    /// <summary>Makes the column higher, by less than a button, so that the countdowns of the usual number of buttons fit without scrolling.</summary>
    private void FitHeight()
    {
        var needed = GetEntryAt(float.PositiveInfinity).Bottom;
        var height = needed < m_height + (m_height / c_buttons) ? Math.Max(m_height, needed) : m_height;
        if (transform.Height != height)
            transform.Height = height;
    }

    /// <summary>
    /// Adjusts the space below the last button, so that no part of a button shows at the top when the column is scrolled to its end. Buttons
    /// with a countdown are higher than others.
    /// </summary>
    private void AlignScrollEnd()
    {
        var column = m_tfContent.Get<ColumnLayout>()!;
        var hidden = Math.Max(0, HiddenHeight - column.Padding.Bottom);
        var (top, bottom) = GetEntryAt(hidden);
        var room = (hidden - top > 1 ? bottom : top) - hidden;
        if (MathF.Abs(column.Padding.Bottom - room) > 1)
            column.Padding = column.Padding with { Bottom = room };
    }

    /// <summary>Returns the edges of the button at a depth. All are distances from the top of the column.</summary>
    private (float Top, float Bottom) GetEntryAt(float depth)
    {
        var top = 0f;
        var bottom = 0f;
        for (var i = 0; i < m_tfContent.ChildCount && bottom <= depth + 1; i++)
        {
            if (m_tfContent.Children[i] is RectTransform { SceneObject.ActiveSelf: true } entry)
                (top, bottom) = (bottom, bottom + entry.Height);
        }

        return (top, bottom);
    }
}
