using System.Numerics;

namespace Engine;

/// <summary>What a touch did in this frame.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Held,
    Ended,
}

/// <summary>A finger on the screen, or the mouse while its left button is down; the id is that of its pointer events.</summary>
public record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta);

/// <summary>
/// The keys, touches and wheel of this frame, for code that polls instead of handling events. Letters and digits go by their place on the keyboard, so that
/// the keys that steer lie beside each other on each.
/// </summary>
public static class Input
{
    private static readonly HashSet<Key> s_held = [], s_down = [];
    private static readonly List<Touch> s_touches = [];

    /// <summary>Ids of touches that ended in the frame in which they began. They are reported as ended in the next one.</summary>
    private static readonly List<int> s_endedAtOnce = [];

    /// <summary>Returns what the player's keyboard writes with a letter's key.</summary>
    public static Func<Key, string> NameOf { get; internal set; } = static key => $"{key}";

    /// <summary>Position of the mouse or the first finger, in pixels from the lower left corner.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>How far the wheel turned in this frame.</summary>
    public static Vector2 Wheel { get; private set; }

    /// <summary>The current touches, and those that ended in this frame.</summary>
    public static IReadOnlyList<Touch> Touches => s_touches;

    /// <summary>Whether the left mouse button or any finger is down.</summary>
    public static bool IsPressed => s_touches.Exists(static t => t.Phase != TouchPhase.Ended);

    /// <summary>Whether the left mouse button or a finger went down in this frame.</summary>
    public static bool WentDown => s_touches.Exists(static t => t.Phase == TouchPhase.Began);

    public static bool IsHeld(Key key) => s_held.Contains(key);

    public static bool KeyWentDown(Key key) => s_down.Contains(key);

    /// <summary>
    /// Returns the value of an axis: "Horizontal" and "Vertical" from -1 to 1, and "Mouse ScrollWheel"; 0 for any other name and while text is being written.
    /// </summary>
    public static float Axis(string name) => TextInput.IsActive ? 0 : name switch
    {
        "Horizontal" => Direction(Key.Left, Key.A, Key.Right, Key.D),
        "Vertical" => Direction(Key.Down, Key.S, Key.Up, Key.W),
        "Mouse ScrollWheel" => Wheel.Y,
        _ => 0,
    };

    /// <summary>Marks a key press as handled: KeyWentDown returns false for it for the rest of the frame.</summary>
    public static void Consume(Key key) => s_down.Remove(key);

    internal static void BeginFrame()
    {
        s_down.Clear();
        Wheel = default;
        s_touches.RemoveAll(static t => t.Phase == TouchPhase.Ended);
        for (var i = 0; i < s_touches.Count; i++)
        {
            var ends = s_endedAtOnce.Contains(s_touches[i].Id);
            s_touches[i] = s_touches[i] with { Phase = ends ? TouchPhase.Ended : TouchPhase.Held, Delta = default };
        }

        s_endedAtOnce.Clear();
    }

    /// <summary>Updates the held keys, touches and wheel from an event.</summary>
    internal static void HandleEvent(in InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp or InputKind.PointerCancel:
                HandlePointer(e);
                break;
            case InputKind.Wheel:
                Wheel += e.Position;
                break;
            case InputKind.KeyDown when s_held.Add(e.Place):
                s_down.Add(e.Place);
                break;
            case InputKind.KeyUp:
                s_held.Remove(e.Place);
                break;
        }
    }

    internal static void Reset()
    {
        s_held.Clear();
        s_touches.Clear();
        BeginFrame();
    }

    private static void HandlePointer(in InputEvent e)
    {
        if (e.Pointer == 0)
            PointerPosition = e.Position;

        var id = e.Pointer;
        if (e.Kind == InputKind.PointerDown)
        {
            // In a long frame the last touch may have ended just before.
            s_endedAtOnce.Remove(id);
            s_touches.RemoveAll(t => t.Id == id);
            s_touches.Add(new Touch(id, TouchPhase.Began, e.Position, default));
            return;
        }

        var at = s_touches.FindIndex(t => t.Id == id);
        if (at < 0)
            return;

        var touch = s_touches[at];
        var isOver = e.Kind is InputKind.PointerUp or InputKind.PointerCancel;
        if (isOver && touch.Phase == TouchPhase.Began)
        {
            // Code that polls once a frame must see the touch begin first.
            s_endedAtOnce.Add(id);
            return;
        }

        var phase = isOver ? TouchPhase.Ended : touch.Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved;
        s_touches[at] = new Touch(id, phase, e.Position, touch.Delta + e.Position - touch.Position);
    }

    private static float Direction(Key less, Key alsoLess, Key more, Key alsoMore) =>
        (IsHeld(more) || IsHeld(alsoMore) ? 1 : 0) - (IsHeld(less) || IsHeld(alsoLess) ? 1 : 0);
}
