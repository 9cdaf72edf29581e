using System.Numerics;

namespace Engine;

/// <summary>What happened with a pointer. Pointer 0 is the first touch or the left mouse button, further touches have their own ids.</summary>
public sealed class PointerEvent
{
    public int PointerId { get; internal set; }

    /// <summary>Position of the pointer in pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Movement since the last event of this pointer.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 ScrollDelta { get; internal set; }

    /// <summary>2 for the second click of a double click.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>The camera of the canvas under the pointer.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>The camera of the canvas where the pointer was pressed.</summary>
    public Camera? PressCamera { get; internal set; }

    public bool IsDragging { get; internal set; }
}

// Components implement the interfaces of the events that they handle. An event goes to the topmost hit object, or to the nearest of its parents
// that has a handler of that kind, and there to every component that handles it.
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent e);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent e);
}

public interface IPointerDown
{
    void OnPointerDown(PointerEvent e);
}

/// <summary>Sent to the object where the press began, wherever the pointer is now.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent e);
}

public interface IPointerClick
{
    void OnPointerClick(PointerEvent e);
}

/// <summary>Marks a component that handles pointer events before the object's other components. Those may take long, and a sound must not wait.</summary>
public interface IPointerFirst;

/// <summary>Handles a press that may become a drag, for example to stop a content that is still scrolling.</summary>
public interface IPrepareDrag
{
    void OnPrepareDrag(PointerEvent e);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent e);
}

public interface IDrag
{
    void OnDrag(PointerEvent e);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent e);
}

public interface IScrollWheel
{
    void OnScroll(PointerEvent e);
}
