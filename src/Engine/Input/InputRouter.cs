/*
 * Empties the queue of InputEvents and turns each event into a call on the pointer with its id or
 * on the focused control. Run brings the polled state in Input up to date before it routes an
 * event, and refreshes the pointers once the queue is empty. Pointers stay in a dictionary from
 * their first event until Reset.
 */
namespace Engine;

/// <summary>Dispatches the window's events to the controls, at the start of each frame.</summary>
internal static class InputRouter
{
    private static readonly Dictionary<int, Pointer> s_pointers = [];

    public static void Run()
    {
        Input.BeginFrame();
        // An event that a handler adds during this loop is still taken in the same frame.
        while (InputEvents.TryTake(out var e))
        {
            // Comes before Route, so that a handler that polls Input already finds this event
            // there.
            Input.HandleEvent(e);
            Route(e);
        }

        foreach (var pointer in s_pointers.Values)
            pointer.Refresh();
    }

    public static void Reset()
    {
        InputEvents.Clear();
        Input.Reset();
        // The focused control gets no OnFocusLost from this.
        Focus.Clear();
        HastyClicks.Reset();
        s_pointers.Clear();
    }

    /// <summary>Sends an event to its pointer, or a key to the focused control.</summary>
    private static void Route(in InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.PointerMove:
                PointerOf(e).MoveTo(e.Position);
                break;
            case InputKind.PointerDown:
                PointerOf(e).Press(e.Position);
                break;
            case InputKind.PointerUp:
                PointerOf(e).Release(e.Position);
                break;
            case InputKind.PointerCancel:
                PointerOf(e).Cancel();
                break;
            case InputKind.PointerLeave:
                PointerOf(e).Leave();
                break;
            case InputKind.Wheel:
                PointerOf(e).Scroll(e.Position);
                break;
            // Keys, text and compositions end here; without a live focused control, Send drops
            // them.
            default:
                Focus.Send(e);
                break;
        }
    }

    private static Pointer PointerOf(in InputEvent e)
    {
        if (!s_pointers.TryGetValue(e.Pointer, out var pointer))
            s_pointers[e.Pointer] = pointer = new Pointer(e.Pointer);

        return pointer;
    }
}
