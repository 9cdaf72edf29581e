using System.Numerics;

namespace Engine;

/// <summary>
/// Tracks one pointer and sends its events. A press belongs to the control it began on; once the pointer leaves that control, or drags something
/// behind it, the release is no click. Whether a click is meant is up to <see cref="HastyClicks"/>.
/// </summary>
internal sealed class Pointer(int id)
{
    /// <summary>Pixels that a press may move before it counts as a drag.</summary>
    private const float c_dragThreshold = 10;

    /// <summary>Pixels within which the next press counts as one at the same place: a finger never hits quite the same spot.</summary>
    private const float c_samePlace = 16;

    /// <summary>Seconds without a turn of the wheel after which the next one counts as a new movement.</summary>
    private const float c_scrollPause = 0.5f;

    private readonly PointerEvent m_event = new() { PointerId = id };

    /// <summary>The object under the pointer, and those that get the press, its click and its drag.</summary>
    private SceneObject? m_hovered, m_pressed, m_clickable, m_draggable;

    /// <summary>What heard the last click at this place.</summary>
    private SceneObject? m_clicked;

    /// <summary>The hovered object and all above it: those that were entered and not left yet.</summary>
    private List<SceneObject> m_entered = [];

    private bool m_isDown, m_isSteering;

    /// <summary>Times of the last press and of the last one that was heard as a click; of a long one, shortly before its end.</summary>
    private float m_pressTime = float.NegativeInfinity, m_clickTime = float.NegativeInfinity;

    private float m_lastScrollTime = float.NegativeInfinity;

    /// <summary>Whether the hand has pressed here just before.</summary>
    private bool m_isTappingOn;

    /// <summary>Whether the pointer has stayed where it pressed last. What has covered the pressed object meanwhile doesn't matter.</summary>
    private bool m_isResting;

    /// <summary>
    /// Earliest time at which a press that is handled in this frame can have been made. The player hasn't seen what has changed since then, and a long frame
    /// mustn't make two quick presses look slow.
    /// </summary>
    internal static float EarliestPress => Clock.UnscaledTime - Clock.UnscaledDeltaTime;

    public void MoveTo(Vector2 position)
    {
        m_event.Delta = position - m_event.Position;
        m_event.Position = position;
        m_isResting &= Vector2.Distance(position, m_event.PressPosition) <= c_samePlace;
        Hover();
        if (!m_isDown || m_draggable is null)
            return;

        if (!m_event.IsDragging && Vector2.Distance(position, m_event.PressPosition) > c_dragThreshold)
            BeginDrag();

        if (m_event.IsDragging)
            PointerSender.Send(m_draggable, PointerKind.Drag, m_event);
    }

    public void Press(Vector2 position)
    {
        MoveTo(position);
        if (!m_isResting || EarliestPress - m_clickTime >= HastyClicks.DoubleClick)
        {
            Focus.HandlePress(m_hovered); // a double click must not take the focus from the field that it has opened
            m_event.ClickCount = 0;
        }

        if (!m_isResting)
            m_clicked = null;

        m_isTappingOn = m_isResting && EarliestPress - m_pressTime < HastyClicks.DoubleClick;
        m_isResting = true;
        m_pressTime = EarliestPress;
        m_isDown = true;
        m_event.PressPosition = position;
        m_event.PressCamera = m_event.Camera;
        m_event.IsDragging = false;
        m_clickable = PointerSender.FindHandler(m_hovered, PointerKind.Click);
        m_draggable = PointerSender.FindHandler(m_hovered, PointerKind.Drag);
        m_pressed = PointerSender.FindHandler(m_hovered, PointerKind.Down) ?? PointerSender.FindHandler(m_hovered, PointerKind.Up);

        // The rest of a double click may meet nothing.
        m_isSteering = m_clickable is null && (m_event.ClickCount == 0 || m_pressed is not null);
        if (m_isSteering)
            Arrival.BeginSteering();

        PointerSender.Send(m_pressed, PointerKind.Down, m_event);
        PointerSender.Send(m_draggable, PointerKind.PrepareDrag, m_event);
    }

    public void Release(Vector2 position)
    {
        // A resting pointer doesn't look again: what has opened under it since the press must not cancel the click.
        if (position != m_event.Position)
            MoveTo(position);

        if (!m_isDown)
            return;

        PointerSender.Send(m_pressed, PointerKind.Up, m_event);
        var press = m_pressTime;

        // What a long press does is seen only after its end.
        m_pressTime = Math.Max(press, EarliestPress - HastyClicks.DoubleClick + Arrival.SightTime);
        if (m_clickable is { ActiveInHierarchy: true } clicked && HastyClicks.Hear(clicked, press, m_clicked, m_event.ClickCount > 0, m_isTappingOn))
        {
            m_clickTime = m_pressTime;
            m_clicked = clicked;
            m_event.ClickCount++;
            Arrival.Click();
            PointerSender.Send(clicked, PointerKind.Click, m_event);
        }

        EndPress();
    }

    public void Cancel()
    {
        if (m_isDown)
        {
            PointerSender.Send(m_pressed, PointerKind.Up, m_event);
            EndPress();
        }
    }

    /// <summary>Ends the hovering, but for a pressed pointer: the mouse may leave the window while the first finger taps, and they share one.</summary>
    public void Leave()
    {
        if (!m_isDown)
            Hover(null);
    }

    public void Scroll(Vector2 delta)
    {
        // A window may have opened under the resting pointer. Within a movement nothing else takes the wheel, even if it is scrolled under the pointer.
        if (Clock.UnscaledTime - m_lastScrollTime > c_scrollPause)
            Hover();

        m_lastScrollTime = Clock.UnscaledTime;
        m_event.ScrollDelta = delta;
        PointerSender.Send(PointerSender.FindHandler(m_hovered, PointerKind.Scroll), PointerKind.Scroll, m_event);
        m_event.ScrollDelta = default;
    }

    /// <summary>Finds the hovered object again when the last one was switched off.</summary>
    public void Refresh()
    {
        if (m_hovered is { ActiveInHierarchy: false })
            Hover();
    }

    private void BeginDrag()
    {
        m_event.IsDragging = true;
        if (!ReferenceEquals(m_pressed, m_draggable))
        {
            PointerSender.Send(m_pressed, PointerKind.Up, m_event);
            m_pressed = null;
        }

        if (!ReferenceEquals(m_clickable, m_draggable))
            m_clickable = null;

        PointerSender.Send(m_draggable, PointerKind.BeginDrag, m_event);
    }

    private void EndPress()
    {
        m_isDown = false;
        if (m_isSteering)
            Arrival.EndSteering();

        if (m_event.IsDragging)
            PointerSender.Send(m_draggable, PointerKind.EndDrag, m_event);

        m_event.IsDragging = false;
        m_pressed = m_clickable = m_draggable = null;
    }

    /// <summary>Finds the object under the pointer.</summary>
    private void Hover()
    {
        var hit = HitTest.Find(m_event.Position, out var camera);
        m_event.Camera = camera;
        Hover(hit);
    }

    /// <summary>Sends the events for entering and leaving.</summary>
    private void Hover(SceneObject? hit)
    {
        if (ReferenceEquals(hit, m_hovered))
            return;

        m_hovered = hit;
        if (m_clickable is not null && !IsWithin(hit, m_clickable))
            m_clickable = null;

        var before = m_entered;
        m_entered = [];
        for (var at = hit; at is not null; at = at.Transform.Parent?.SceneObject)
            m_entered.Add(at);

        var now = m_entered;
        foreach (var left in before.Except(now))
            PointerSender.Send(left, PointerKind.Exit, m_event);

        foreach (var entered in now.Except(before))
            PointerSender.Send(entered, PointerKind.Enter, m_event);
    }

    private static bool IsWithin(SceneObject? inner, SceneObject outer) => inner is { IsDestroyed: false } && inner.Transform.IsChildOf(outer.Transform);
}
