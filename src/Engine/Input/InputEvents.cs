using System.Numerics;

namespace Engine;

/// <summary>What happened in an input event.</summary>
public enum InputKind
{
    PointerMove,
    PointerDown,
    PointerUp,

    /// <summary>The system cancelled the touch: it ends without a click.</summary>
    PointerCancel,

    /// <summary>The finger was lifted, or the mouse has left the window: it no longer points at anything.</summary>
    PointerLeave,
    Wheel,
    KeyDown,
    KeyUp,

    /// <summary>Finished text, from keys or an input method.</summary>
    Text,

    /// <summary>Text that an input method is still composing; empty when it ends.</summary>
    Composition,

    /// <summary>The input method has forgotten the text that it was composing, because another window got the focus.</summary>
    CompositionLost,
}

/// <summary>One raw event of the window.</summary>
/// <param name="Pointer">0 for the first touch and the left mouse button; further touches have their own ids.</param>
/// <param name="Position">In pixels from the lower left corner; for the wheel, how far it turned.</param>
public readonly record struct InputEvent(InputKind Kind, int Pointer = 0, Vector2 Position = default, Key Key = Key.None, string Text = "")
{
    /// <summary>The key at the same place of an English keyboard. Only letters and digits may differ from <see cref="Key"/>.</summary>
    public Key Place { get; init; } = Key;
}

/// <summary>The window's events since the last frame. Tests and automated runs add their own.</summary>
public static class InputEvents
{
    private static readonly Queue<InputEvent> s_waiting = new();

    static InputEvents() => EngineLoop.AddSystem(Phase.Input, InputRouter.Run);

    public static void Add(InputEvent e) => s_waiting.Enqueue(e);

    /// <summary>Takes the next event. Of several moves of a pointer in a row it returns only the last, because a fast mouse sends many per frame.</summary>
    internal static bool TryTake(out InputEvent e)
    {
        while (s_waiting.TryDequeue(out e))
        {
            var isOvertaken = e.Kind == InputKind.PointerMove && s_waiting.TryPeek(out var next) && (next.Kind, next.Pointer) == (e.Kind, e.Pointer);
            if (!isOvertaken)
                return true;
        }

        return false;
    }

    internal static void Clear() => s_waiting.Clear();
}
