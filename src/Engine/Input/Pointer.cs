using System.Numerics;

namespace Engine;

/// <summary>
/// Tracks one pointer and sends its events. A press belongs to the control it began on; once the pointer leaves that control, or drags something
/// behind it, the release is no click. Who clicks at one place too quickly to answer what his last click did still means what that was meant for: the click
/// counts only for that control, and only while it says the same.
/// </summary>
internal sealed class Pointer(int id)
{
    /// <summary>Pixels that a press may move before it counts as a drag.</summary>
    private const float c_dragThreshold = 10;

    /// <summary>Pixels within which the next press counts as one at the same place: a finger never hits quite the same spot.</summary>
    private const float c_samePlace = 16;

    /// <summary>Seconds in which nobody answers what he sees.</summary>
    internal const float SightTime = 0.3f;

    /// <summary>Seconds from press to press that a slow double click takes.</summary>
    private const float c_doubleClick = 0.46f;

    /// <summary>Seconds without a press after which a hand has stopped clicking. Who has clicked in vain for so long must wonder why.</summary>
    internal const float SeriesPause = 0.8f;

    /// <summary>Seconds without a turn of the wheel after which the next one counts as a new movement.</summary>
    private const float c_scrollPause = 0.5f;

    private readonly PointerEvent m_event = new() { PointerId = id };

    /// <summary>The object under the pointer, and those that get the press, its click and its drag.</summary>
    private SceneObject? m_hovered, m_pressed, m_clickable, m_draggable;

    /// <summary>What the first of the current quick clicks was meant for. Null for something that the player can't have seen yet.</summary>
    private SceneObject? m_meant;

    /// <summary>The words on it at that press.</summary>
    private string m_meantWords = "";

    /// <summary>The hovered object and all above it: those that were entered and not left yet.</summary>
    private List<SceneObject> m_entered = [];

    private bool m_isDown;
    private float m_pressTime, m_lastScrollTime = float.NegativeInfinity;

    /// <summary>Time since when the hand goes on clicking at the place where the pointer is.</summary>
    private float m_seriesStart;

    /// <summary>Time since when it goes on pressing there, whether anything reacts or not. Counts for buttons that pay.</summary>
    private float m_tapStart;

    /// <summary>Time of the last press, wherever it was; of a long one, shortly before its end.</summary>
    private float m_lastPress = float.NegativeInfinity;

    /// <summary>Time of the first ignored click since one was heard or the hand stopped.</summary>
    private float? m_firstIgnored;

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
        m_pressTime = EarliestPress;
        var pause = m_isResting ? m_pressTime - m_lastPress : float.PositiveInfinity;
        if (pause >= SeriesPause)
            (m_firstIgnored, m_tapStart) = (null, m_pressTime);

        // Who presses on nothing that reacts, as on a loading screen, means what he has pressed there before, or else what is to come.
        if (!m_isResting)
            m_seriesStart = float.PositiveInfinity;

        if ((PointerSender.FindHandler(m_hovered, PointerKind.Click) ?? PointerSender.FindHandler(m_hovered, PointerKind.Down)) is not null)
            m_seriesStart = pause >= SeriesPause ? Clock.UnscaledTime : Math.Min(m_seriesStart, Clock.UnscaledTime);

        m_isResting = true;
        m_isDown = true;
        m_event.PressPosition = position;
        m_event.PressCamera = m_event.Camera;
        m_event.IsDragging = false;
        var isQuick = pause < c_doubleClick;
        if (!isQuick)
            Focus.HandlePress(m_hovered); // a double click must not take the focus from the field that it has opened

        FindClickable(isQuick);
        m_lastPress = m_pressTime;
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

        // What a long press does is seen only after its end, and so is what has opened while it steered.
        m_lastPress = Math.Max(m_pressTime, EarliestPress - c_doubleClick + SightTime);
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

    /// <summary>Whether the object counts quick clicks as one, and was clicked, by whichever finger, shortly before the press or since.</summary>
    /// <param name="wasHeard">Whether one of the current quick clicks was heard already. The object may have been covered since then.</param>
    internal static bool IsRepeated(SceneObject? clickable, float pressTime, bool wasHeard = false) =>
        clickable?.Get<Button>() is { IsSingle: { } isSingle } button && (wasHeard || pressTime - button.LastClick < c_doubleClick) && isSingle();

    /// <summary>Finds the object that gets the click if the press ends on it.</summary>
    /// <param name="isQuick">Whether the press comes too quickly to answer what the last click did.</param>
    private void FindClickable(bool isQuick)
    {
        m_clickable = PointerSender.FindHandler(m_hovered, PointerKind.Click);
        var pays = m_clickable?.Get<Button>()?.IsSingle is not null;
        var takesClick = m_clickable is null ? null : CanvasGroup.TakesClick(m_clickable, m_pressTime, m_lastPress, pays ? m_tapStart : m_seriesStart);
        if (!isQuick || (takesClick == true && !pays))
        {
            m_meant = m_clickable;
            m_meantWords = ReadWords(m_clickable);
            m_event.ClickCount = 0;
        }

        // What has just opened hasn't been seen: the press is meant for what was there before, and so are those that follow it quickly.
        if (takesClick == false)
            m_meant = null;
    }

    /// <summary>Sends the click if it is meant for what the control is now.</summary>
    private void Click(SceneObject clicked)
    {
        var isRepeated = IsRepeated(clicked, m_pressTime, wasHeard: m_event.ClickCount > 0);
        clicked.Get<Button>()?.LastClick = m_lastPress;
        if (isRepeated || !ReferenceEquals(clicked, m_meant) || ReadWords(clicked) != m_meantWords)
        {
            m_firstIgnored ??= Clock.UnscaledTime;
            if (Clock.UnscaledTime - m_firstIgnored > SeriesPause)
                PointerSender.ClickedInVain?.Invoke();

            return;
        }

        m_firstIgnored = null;
        m_event.ClickCount++;
        PointerSender.Send(clicked, PointerKind.Click, m_event);
    }

    /// <summary>
    /// Returns the words on a button without those that contain digits, as levels and prices change with each click. What doesn't look like a button has none:
    /// a dialogue goes on at each click.
    /// </summary>
    private static string ReadWords(SceneObject? clickable) => clickable?.Get<Button>() is { Transition: not Transition.None }
        ? string.Join(' ', clickable.GetAllInChildren<Label>().SelectMany(static label => label.Text.Split(' ')).Where(static word => !word.Any(char.IsDigit)))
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
