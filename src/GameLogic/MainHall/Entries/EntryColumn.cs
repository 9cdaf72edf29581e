using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Entry buttons at a side of the screen. When more are shown than it has room for, it scrolls.</summary>
public sealed class EntryColumn : UIWindowWidget
{
    private const float c_glideTime = 0.25f;

    private ScrollView m_scroll;
    private RectTransform m_tfContent;
    private Button m_btnMore;
    private Transform m_tfArrow;

    public Transform Content => m_tfContent;

    private float Hidden => m_tfContent.Rect.Height - transform.Rect.Height;

    private bool IsAtEnd => m_tfContent.AnchoredPosition.Y >= Hidden - 1;

    protected override void BindMemberProperty() => m_btnMore.Clicked.Add(
        () => Tweens.MoveAnchored(m_tfContent, new(0, IsAtEnd ? 0 : Math.Min(Hidden, m_tfContent.AnchoredPosition.Y + transform.Rect.Height)), c_glideTime));

    protected override void OnUpdate()
    {
        var scrolls = Hidden > 1;
        m_scroll.Vertical = scrolls;
        m_btnMore.SceneObject.SetActive(scrolls);
        if (!scrolls && m_tfContent.AnchoredPosition != Vector2.Zero) m_tfContent.AnchoredPosition = Vector2.Zero;
        var arrow = new Vector3(IsAtEnd ? -1 : 1, 1, 1);
        if (m_tfArrow.LocalScale != arrow) m_tfArrow.LocalScale = arrow;
    }
}
