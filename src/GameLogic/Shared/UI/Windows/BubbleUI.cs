using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A speech bubble beside the touched object; the next touch closes it. Its template has an <c>m_tfBubble</c>.</summary>
public abstract class BubbleUI : UIWindow
{
    /// <summary>Distance between the touched point and the bubble, and between the bubble and the edge of the screen.</summary>
    private const float c_gap = 56, c_edge = 8;

    private RectTransform m_tfBubble;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected RectTransform Bubble => m_tfBubble;

    protected static Vector3 GetWorldCenter(RectTransform place) => place.LocalToWorld(new Vector3(place.Rect.Center, 0));

    /// <summary>Moves the bubble beside the point, towards the middle of the screen, and keeps it on the screen.</summary>
    /// <param name="reach">Half the width of the touched object, which puts the bubble to its left or right. 0 puts it above or below.</param>
    protected void PlaceBeside(Vector3 place, float reach = 0)
    {
        m_tfBubble.Position = place with { Z = m_tfBubble.Position.Z };
        var at = m_tfBubble.AnchoredPosition;
        if (reach > 0)
            at.X += (at.X > 0 ? -1 : 1) * (reach + (m_tfBubble.Width / 2));
        else
            at.Y += (at.Y > 0 ? -1 : 1) * (c_gap + (m_tfBubble.Height / 2));

        var room = Vector2.Max(Vector2.Zero, ((transform.Size - m_tfBubble.Size) / 2) - new Vector2(c_edge));
        m_tfBubble.AnchoredPosition = Vector2.Clamp(at, -room, room);
    }
}
