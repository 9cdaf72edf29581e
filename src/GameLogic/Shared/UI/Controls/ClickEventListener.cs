/*
 * Turns the engine's pointer callbacks on an object into one replaceable handler per kind of
 * event, each of which receives the object. Get adds the component when it is missing, so callers
 * share one listener, and a later Set call replaces the earlier handler; null removes it.
 */
using Engine;

namespace Q9Game;

/// <summary>Reports clicks, double clicks and presses of any object.</summary>
public sealed class ClickEventListener : Component, IPointerClick, IPointerDown, IPointerUp
{
    private Action<SceneObject>? mClickedHandler, mDoubleClickedHandler, mOnPointerDownHandler, mOnPointerUpHandler;

    public bool IsPressd { get; private set; }

    public static ClickEventListener Get(SceneObject obj) => obj.GetOrAdd<ClickEventListener>();

    public void SetClickEventHandler(Action<SceneObject>? handler) => mClickedHandler = handler;

    public void SetDoubleClickEventHandler(Action<SceneObject>? handler) => mDoubleClickedHandler = handler;

    public void SetPointerDownHandler(Action<SceneObject>? handler) => mOnPointerDownHandler = handler;

    public void SetPointerUpHandler(Action<SceneObject>? handler) => mOnPointerUpHandler = handler;

    /// <summary>
    /// A count of exactly 2 goes to the double-click handler alone; other counts, such as 1 or 3,
    /// go to the click handler.
    /// </summary>
    void IPointerClick.OnPointerClick(PointerEvent e) => (e.ClickCount == 2 ? mDoubleClickedHandler : mClickedHandler)?.Invoke(SceneObject);

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        // Set before the handler runs, so that the handler already reads the new state.
        IsPressd = true;
        mOnPointerDownHandler?.Invoke(SceneObject);
    }

    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        IsPressd = false;
        mOnPointerUpHandler?.Invoke(SceneObject);
    }
}
