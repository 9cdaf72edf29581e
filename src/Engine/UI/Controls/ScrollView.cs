using System.Numerics;

namespace Engine;

/// <summary>What happens when a content is dragged beyond its ends.</summary>
public enum ScrollLimit
{
    /// <summary>The content can be dragged beyond its ends and springs back.</summary>
    Elastic,

    /// <summary>The content stops at its ends.</summary>
    Fixed,

    /// <summary>The content can be dragged anywhere.</summary>
    None,
}

/// <summary>
/// Scrolls a content that is larger than the view. By default the node "Viewport" is the view and its first child the content. A drag or a turn of
/// the wheel is passed on to the scroll view above when this one doesn't scroll that way, or has nothing out of view there; a turn also at its end.
/// </summary>
[Element("Scroll", typeof(EmptyGraphic))]
public class ScrollView : Component, IPrepareDrag, IBeginDrag, IDrag, IEndDrag, IScrollWheel
{
    /// <summary>Share of the speed that is left after a second of inertia.</summary>
    private const float c_speedKept = 0.135f;

    private const float c_springBackTime = 0.1f;

    /// <summary>Share of a drag that the content follows just beyond its end.</summary>
    private const float c_elasticity = 0.55f;

    /// <summary>Smallest movement by a turn of the wheel, in units. With a smaller one the content has reached its end.</summary>
    private const float c_leastTurn = 0.5f;

    /// <summary>Units before the upper and lower edge over which a content fades out that goes on beyond it.</summary>
    private const float c_edgeFade = 36;

    /// <summary>Distance in units that nobody sees.</summary>
    private const float c_tolerance = 0.5f;

    /// <summary>Units per second below which the content stops.</summary>
    private const float c_leastSpeed = 1;

    [Transient] private Vector2 m_velocity;

    /// <summary>Where the pointer was when the drag began, and where the content was.</summary>
    [Transient] private Vector2 m_grabbed, m_contentAtGrab;

    /// <summary>Position of the content in the last frame, and the one for which <see cref="Moved"/> was last raised.</summary>
    [Transient] private Vector2 m_lastPosition, m_lastRaised;

    [Transient] private bool m_isHeld;

    /// <summary>The scroll view above that gets the current drag.</summary>
    [Transient] private SceneObject? m_passedTo;

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    public ScrollLimit Limit { get; set; }

    /// <summary>Whether the content keeps moving after a drag.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Whether the content fades out at the upper and lower edge where it goes on beyond them. Not for rows that fill the view exactly.</summary>
    public bool FadesEdges { get; set; } = true;

    /// <summary>Units that one notch of the wheel moves.</summary>
    public float WheelStep { get; set; } = 60;

    public RectTransform? Content { get; set; }

    public RectTransform? Viewport { get; set; }

    public ScrollBar? HorizontalBar { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Raised with the normalised position whenever the content has moved.</summary>
    public Signal<Vector2> Moved { get; } = new();

    /// <summary>Speed of the content in units per second.</summary>
    public Vector2 Velocity
    {
        get => m_velocity;
        set => m_velocity = value;
    }

    /// <summary>Whether the player is dragging the content.</summary>
    public bool IsHeld => m_isHeld;

    /// <summary>The part of the content in view, from 0 (left) to 1 (right); less or more while the content is dragged beyond its ends.</summary>
    public float HorizontalPosition
    {
        get => GetPart(0);
        set => SetPart(0, value);
    }

    /// <summary>The part of the content in view, from 0 (bottom) to 1 (top); less or more while the content is dragged beyond its ends.</summary>
    public float VerticalPosition
    {
        get => GetPart(1);
        set => SetPart(1, value);
    }

    internal RectTransform View => Viewport.OrNull() ?? Rect;

    public void Stop() => m_velocity = Vector2.Zero;

    /// <summary>Finds the viewport and the content. Called early by lists, which may be filled before they are first shown.</summary>
    internal void FindParts()
    {
        Viewport ??= Transform.Find("Viewport") as RectTransform;
        Content ??= (Viewport?.Children.FirstOrDefault() ?? Transform.Children.FirstOrDefault()) as RectTransform;
    }

    /// <summary>Moves the content without a visible jump, when its children are moved back by the same amount. A drag goes on.</summary>
    internal void Shift(Vector2 movement)
    {
        Content!.AnchoredPosition += movement;
        m_contentAtGrab += movement;
        m_lastPosition += movement;
        m_lastRaised += movement;
    }

    void IPrepareDrag.OnPrepareDrag(PointerEvent e) => Stop();

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        // The first movement decides the direction.
        var movement = e.Position - e.PressPosition;
        var isAcross = MathF.Abs(movement.X) > MathF.Abs(movement.Y);
        if (!CanScroll(isAcross ? 0 : 1) && PointerSender.FindHandler(Transform.Parent?.SceneObject, PointerKind.Drag) is { } above)
        {
            m_passedTo = above;
            PointerSender.Send(above, PointerKind.BeginDrag, e);
            return;
        }

        if (Content.OrNull() is { } content && PixelRay.Through(e.Position, e.PressCamera).Hits(View, out m_grabbed))
        {
            m_isHeld = true;
            m_contentAtGrab = content.AnchoredPosition;
        }
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (m_passedTo is not null)
        {
            PointerSender.Send(m_passedTo, PointerKind.Drag, e);
            return;
        }

        if (!m_isHeld || Content.OrNull() is not { } content || !PixelRay.Through(e.Position, e.PressCamera).Hits(View, out var at))
            return;

        var target = content.AnchoredPosition + KeepScrollingAxes(m_contentAtGrab + at - m_grabbed - content.AnchoredPosition);
        var over = Overshoot(target - content.AnchoredPosition);
        content.AnchoredPosition = Limit switch
        {
            ScrollLimit.Elastic => target - over + new Vector2(Resist(over.X, View.Width), Resist(over.Y, View.Height)),
            ScrollLimit.Fixed => target - over,
            _ => target,
        };
    }

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        m_isHeld = false;
        if (m_passedTo is { } above)
        {
            m_passedTo = null;
            PointerSender.Send(above, PointerKind.EndDrag, e);
        }
    }

    void IScrollWheel.OnScroll(PointerEvent e)
    {
        if (Content.OrNull() is not { } content)
            return;

        var turn = e.ScrollDelta;

        // The wheel also moves a row that only scrolls sideways: down is to the right.
        var movement = KeepScrollingAxes(WheelStep * (Vertical ? -turn : new Vector2(turn.Y - turn.X, 0)));
        if (Limit != ScrollLimit.None)
            movement -= Overshoot(movement);

        if (!CanScroll(Vertical ? 1 : 0) || movement.Length() < c_leastTurn)
        {
            if (PointerSender.FindHandler(Transform.Parent?.SceneObject, PointerKind.Scroll) is { } above)
                PointerSender.Send(above, PointerKind.Scroll, e);

            return;
        }

        Stop();
        content.AnchoredPosition += movement;
    }

    protected internal override void Awake()
    {
        FindParts();
        if (!View.SceneObject.Components.Any(static c => c is RectMask or ShapeMask))
            View.SceneObject.Add<RectMask>();

        m_lastRaised = Content?.AnchoredPosition ?? default;
        HorizontalBar?.Changed.Add(value => HorizontalPosition = value);
        VerticalBar?.Changed.Add(value => VerticalPosition = value);
    }

    protected internal override void OnDisable()
    {
        m_isHeld = false;
        m_passedTo = null;
        Stop();
    }

    protected internal override void LateUpdate()
    {
        if (Content.OrNull() is not { } content)
            return;

        var delta = Clock.UnscaledDeltaTime;
        if (m_isHeld)
        {
            var speed = delta > 0 ? (content.AnchoredPosition - m_lastPosition) / delta : default;

            // Smoothed over about a tenth of a second, so that the last frame before the release doesn't decide alone.
            m_velocity = Inertia ? Vector2.Lerp(m_velocity, speed, Math.Min(1, delta * 10)) : Vector2.Zero;
        }
        else if (delta > 0)
        {
            MoveFreely(content, delta);
        }

        m_lastPosition = content.AnchoredPosition;
        ShowBars();
        FadeEdges();
        if (content.AnchoredPosition != m_lastRaised)
        {
            m_lastRaised = content.AnchoredPosition;
            Moved.Raise(new Vector2(HorizontalPosition, VerticalPosition));
        }
    }

    private void FadeEdges()
    {
        if (!Vertical || !FadesEdges || View.SceneObject.Get<RectMask>() is not { } mask)
            return;

        var (view, area) = (View.Rect, ContentArea());
        mask.Fades = (Math.Clamp(view.YMin - area.YMin, 0, c_edgeFade), Math.Clamp(area.YMax - view.YMax, 0, c_edgeFade));
    }

    /// <summary>Moves a content that isn't dragged: it goes on with its speed, or springs back from beyond its end.</summary>
    private void MoveFreely(RectTransform content, float delta)
    {
        var over = Limit == ScrollLimit.None ? Vector2.Zero : Overshoot(Vector2.Zero);
        if (over == Vector2.Zero && m_velocity == Vector2.Zero)
            return;

        var position = content.AnchoredPosition;
        for (var axis = 0; axis < 2; axis++)
        {
            var speed = m_velocity[axis];
            if (over[axis] != 0)
            {
                position[axis] = Limit == ScrollLimit.Elastic
                    ? Smooth.Damp(position[axis], position[axis] - over[axis], ref speed, c_springBackTime, delta)
                    : position[axis] - over[axis];
                if (MathF.Abs(over[axis]) < c_tolerance && MathF.Abs(speed) < c_leastSpeed)
                {
                    position[axis] = content.AnchoredPosition[axis] - over[axis];
                    speed = 0;
                }
            }
            else
            {
                speed *= Inertia ? MathF.Pow(c_speedKept, delta) : 0;
                speed = MathF.Abs(speed) < c_leastSpeed ? 0 : speed;
                position[axis] += speed * delta;
            }

            m_velocity[axis] = speed;
        }

        content.AnchoredPosition = position;
        if (Limit == ScrollLimit.Fixed)
            content.AnchoredPosition -= Overshoot(Vector2.Zero);
    }

    private bool CanScroll(int axis) =>
        (axis == 0 ? Horizontal : Vertical)
        && (Limit == ScrollLimit.None || Content.OrNull() is null || ContentArea().Size[axis] > View.Size[axis] + c_tolerance);

    /// <summary>Returns the part of a movement along the axes on which the view scrolls.</summary>
    private Vector2 KeepScrollingAxes(Vector2 movement) => new(Horizontal ? movement.X : 0, Vertical ? movement.Y : 0);

    /// <summary>Returns how far the content would be beyond its ends after a movement.</summary>
    private Vector2 Overshoot(Vector2 moved)
    {
        var (view, content) = (View.Rect, ContentArea());
        var over = Vector2.Zero;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!(axis == 0 ? Horizontal : Vertical))
                continue;

            // A content that is shorter than the view is placed by its pivot: a list at its start, a centred row in the middle.
            var low = content.Min[axis] + moved[axis] - view.Min[axis];
            var room = view.Size[axis] - content.Size[axis];
            over[axis] = room >= 0 ? low - (room * Content!.Pivot[axis]) : Math.Max(0, low) + Math.Min(0, low - room);
        }

        return over;
    }

    /// <summary>The content's rectangle in the space of the view.</summary>
    internal Rect ContentArea()
    {
        var content = Content!;
        var scale = new Vector2(content.LocalScale.X, content.LocalScale.Y);
        var position = content.LocalPosition;
        return new Rect(new Vector2(position.X, position.Y) + (content.Rect.Min * scale), content.Size * scale);
    }

    /// <summary>How far a content moves that is dragged beyond its end: the farther, the less it follows, and never by a whole view.</summary>
    private static float Resist(float over, float view) =>
        view <= 0 ? 0 : (1 - (1 / ((MathF.Abs(over) * c_elasticity / view) + 1))) * view * MathF.Sign(over);

    private float GetPart(int axis)
    {
        if (Content.OrNull() is null)
            return 0;

        var (view, content) = (View.Rect, ContentArea());
        var room = content.Size[axis] - view.Size[axis];

        // A content without anything out of view is at its start: 0 is left, and 1 is the top.
        return room > 0.01f ? (view.Min[axis] - content.Min[axis]) / room : axis;
    }

    /// <summary>Scrolls to a position, from 0 to 1.</summary>
    private void SetPart(int axis, float part)
    {
        if (Content.OrNull() is not { } content || float.IsNaN(part))
            return;

        var (view, area) = (View.Rect, ContentArea());
        var position = content.AnchoredPosition;
        position[axis] += view.Min[axis] - (part * (area.Size[axis] - view.Size[axis])) - area.Min[axis];
        content.AnchoredPosition = position;
        m_velocity[axis] = 0;
    }

    private void ShowBars()
    {
        ShowBar(HorizontalBar, axis: 0);
        ShowBar(VerticalBar, axis: 1);
    }

    private void ShowBar(ScrollBar? bar, int axis)
    {
        if (bar.OrNull() is null)
            return;

        var length = ContentArea().Size[axis];
        bar!.Size = length > 0 ? View.Size[axis] / length : 1;
        bar.SetSilently(GetPart(axis));
    }
}
