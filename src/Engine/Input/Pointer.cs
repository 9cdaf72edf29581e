using System.Numerics;

namespace Engine;

/// <summary>
/// Tracks one pointer and sends its events. A press belongs to the control it began on; once the pointer leaves that control, or drags something
/// behind it, the release is no click.
/// </summary>
internal sealed class Pointer(int id)
{
    /// <summary>Pixels that a press may move before it counts as a drag.</summary>
    private const float c_dragThreshold = 10;

    /// <summary>Pixels within which the next press counts as one at the same place: a finger never hits quite the same spot.</summary>
    private const float c_samePlace = 16;

    /// <summary>Seconds without a press that end a series of presses at the same place.</summary>
    private const float c_seriesPause = 0.8f;

    /// <summary>Seconds without a turn of the wheel after which the next one counts as a new movement.</summary>
    private const float c_scrollPause = 0.5f;

    private readonly PointerEvent m_event = new() { PointerId = id };

    /// <summary>The object under the pointer, and those that get the press, its click, its drag, and the last click.</summary>
    private SceneObject? m_hovered, m_pressed, m_clickable, m_draggable, m_lastClicked;

    /// <summary>The hovered object and all above it: those that were entered and not left yet.</summary>
    private List<SceneObject> m_entered = [];

    /// <summary>What the last clicked button said when it was clicked.</summary>
    private string m_lastWords = "";

    private bool m_isDown;
    private float m_pressTime, m_lastClickTime, m_seriesStart, m_lastScrollTime = float.NegativeInfinity;

    /// <summary>Whether the pointer has stayed where it pressed last. What has covered the pressed object meanwhile doesn't matter.</summary>
    private bool m_isResting;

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
        var isSeries = m_isResting && Clock.UnscaledTime - m_pressTime < c_seriesPause;
        m_pressTime = Clock.UnscaledTime;
        if (!isSeries)
            m_seriesStart = m_pressTime;

        m_isResting = true;
        m_isDown = true;
        m_event.PressPosition = position;
        m_event.PressCamera = m_event.Camera;
        m_event.IsDragging = false;
        Focus.HandlePress(m_hovered);
        FindClickable(isSeries);
        m_draggable = PointerSender.FindHandler(m_hovered, PointerKind.Drag);
        m_pressed = PointerSender.FindHandler(m_hovered, PointerKind.Down) ?? PointerSender.FindHandler(m_hovered, PointerKind.Up);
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
        if (m_clickable is { ActiveInHierarchy: true } clicked)
            Click(clicked);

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

    /// <summary>Finds the object that gets the click if the press ends on it.</summary>
    private void FindClickable(bool isSeries)
    {
        m_clickable = PointerSender.FindHandler(m_hovered, PointerKind.Click);
        var isDouble = isSeries && m_pressTime - m_lastClickTime < PointerEvent.DoubleClickTime;
        var isSame = ReferenceEquals(m_clickable, m_lastClicked);
        m_event.ClickCount = isDouble && isSame ? m_event.ClickCount + 1 : 1;

        // The second click of a double click is not meant for what the first has opened or uncovered.
        if ((isDouble && !isSame) || (m_clickable is not null && !CanvasGroup.TakesClick(m_hovered!.Transform, m_seriesStart)))
            m_clickable = null;
    }

    /// <summary>Sends the click, unless the first one of a double click has changed what the button says: the second isn't meant for that.</summary>
    private void Click(SceneObject clicked)
    {
        var words = ReadWords(clicked);
        var isDouble = m_seriesStart <= m_lastClickTime && m_pressTime - m_lastClickTime < PointerEvent.SlowDoubleClickTime;
        if (isDouble && ReferenceEquals(clicked, m_lastClicked) && words != m_lastWords)
            return;

        m_lastClicked = clicked;
        m_lastClickTime = m_pressTime;
        m_lastWords = words;
        PointerSender.Send(clicked, PointerKind.Click, m_event);
    }

    /// <summary>
    /// Returns the letters on a button. Its digits may change with each click, as levels and prices do. What doesn't look like a button has none: a dialogue
    /// goes on at each click.
    /// </summary>
    private static string ReadWords(SceneObject clicked) => clicked.Get<Button>() is { Transition: not Transition.None }
        ? string.Concat(clicked.GetAllInChildren<Label>().SelectMany(static label => label.Text).Where(char.IsLetter))
        : "";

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
