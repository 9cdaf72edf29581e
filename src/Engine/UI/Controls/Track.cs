namespace Engine;

/// <summary>The direction in which a value grows.</summary>
public enum Direction
{
    Right,
    Left,
    Up,
    Down,
}

/// <summary>A control with a handle that the player moves along a line. Without a handle it only shows its value.</summary>
public abstract class Track : Selectable, IDrag
{
    private Direction m_direction;

    /// <summary>Distance from the handle's centre to the point where it was grabbed, as a fraction of the track.</summary>
    [Transient] private float m_grip;

    /// <summary>The direction in which the value grows.</summary>
    public Direction Direction
    {
        get => m_direction;
        set
        {
            m_direction = value;
            Show();
        }
    }

    /// <summary>The part that the player moves; by default the node "Handle".</summary>
    public RectTransform? Handle { get; set; }

    protected int Axis => m_direction is Direction.Left or Direction.Right ? 0 : 1;

    protected bool IsReversed => m_direction is Direction.Left or Direction.Down;

    void IDrag.OnDrag(PointerEvent e)
    {
        if (IsUsable && FindPart(e) is { } part)
            OnMoved(part - m_grip);
    }

    /// <summary>Handles a press. One on the handle starts a drag; one beside it moves the handle there.</summary>
    protected override void OnPress(PointerEvent e)
    {
        if (FindPart(e) is not { } part)
            return;

        m_grip = 0;
        if (PixelRay.Through(e.Position, e.PressCamera).Hits(Handle!, out var point) && Handle!.Rect.Contains(point))
            m_grip = part - Center;
        else
            OnMoved(part);
    }

    protected internal override void Awake()
    {
        Handle ??= Transform.FindDeep("Handle") as RectTransform;
        Show();
    }

    /// <summary>Updates the handle and other parts to the value.</summary>
    protected abstract void Show();

    /// <summary>Position of the handle's centre, from 0 to 1.</summary>
    protected abstract float Center { get; }

    /// <summary>Called when the player moves the handle's centre to this position; it may be below 0 or above 1.</summary>
    protected abstract void OnMoved(float part);

    /// <summary>Anchors a part between two positions, each from 0 to 1.</summary>
    protected void PutBetween(RectTransform part, float from, float to)
    {
        var (min, max) = (part.AnchorMin, part.AnchorMax);
        min[Axis] = IsReversed ? 1 - to : from;
        max[Axis] = IsReversed ? 1 - from : to;
        part.AnchorMin = min;
        part.AnchorMax = max;
    }

    /// <summary>The pointer's position along the track, from 0 to 1.</summary>
    private float? FindPart(PointerEvent e)
    {
        if (Handle.OrNull()?.ParentRect is not { } room || !PixelRay.Through(e.Position, e.PressCamera).Hits(room, out var point) || room.Size[Axis] <= 0)
            return null;

        var part = (point - room.Rect.Min)[Axis] / room.Size[Axis];
        return IsReversed ? 1 - part : part;
    }
}
