using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Keeps the keys of different fields apart under X11, where an input method gets each key as soon as it is read, but answers a little later. The keys that
/// follow Tab are delayed until the next field has the focus: the method would take the first letters of a password for a word of the last field.
/// </summary>
internal static unsafe partial class InputMethodKeys
{
    /// <summary>Frames without an answer of the input method after which the keys go on. It may have used Tab itself, to choose a word.</summary>
    private const int c_longestDelay = 10;

    /// <summary>Numbers of X11.</summary>
    private const int c_press = 2, c_release = 3, c_tab = 23;

    /// <summary>Code of the event by which an input method writes a text.</summary>
    private const int c_writtenText = 0;

    private static readonly Stack<KeyEvent> s_delayed = [];
    private static SDL_Window* s_window;
    private static nint s_display;
    private static ulong s_tabTime;
    private static int s_framesLeft;

    /// <summary>Frame in which the last key came.</summary>
    private static int s_keyFrame;

    /// <summary>Whether the input method may still have to answer a key.</summary>
    public static bool IsAnswerDue => Clock.FrameCount - s_keyFrame < c_longestDelay;

    public static void Start(SDL_Window* window)
    {
        s_window = window;
        s_display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        SDL_SetX11EventHook(&FilterEvent, 0);
    }

    /// <summary>Called when Tab has arrived. It moves the focus in this frame, so the keys go on in the next one.</summary>
    public static void HandleTab() => s_framesLeft = Math.Min(s_framesLeft, 1);

    /// <summary>Called once a frame, when the text input has followed the focus.</summary>
    public static void Refresh()
    {
        if (s_framesLeft == 0 || --s_framesLeft > 0)
            return;

        // The last one first, as each is put before the others.
        while (s_delayed.TryPop(out var key))
            PutBack(s_display, &key);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XPutBackEvent")]
    private static partial int PutBack(nint display, KeyEvent* key);

    [LibraryImport("libX11.so.6", EntryPoint = "XFilterEvent")]
    private static partial int FilterByMethod(KeyEvent* key, ulong window);

    /// <summary>Returns whether SDL gets an event now.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool FilterEvent(nint data, nint e)
    {
        var key = (KeyEvent*)e;
        if (key->Type is not (c_press or c_release))
            return true;

        if (key->Code == c_writtenText && !SDL_TextInputActive(s_window))
        {
            // The word was still being composed when its field lost the focus, and the field has written it. SDL ignores it now, but Xlib waits for it: it
            // would let the next field's first key through without the input method.
            FilterByMethod(key, 0);
            return false;
        }

        s_keyFrame = Clock.FrameCount;
        if (key->Time <= s_tabTime)
        {
            // The input method gives back an older key, and Tab may be next.
            if (s_framesLeft > 0)
                s_framesLeft = c_longestDelay;

            return true;
        }

        if (s_framesLeft > 0)
        {
            s_delayed.Push(*key);
            return false;
        }

        if (key->Type == c_press && key->Code == c_tab)
            (s_tabTime, s_framesLeft) = (key->Time, c_longestDelay);

        return true;
    }

    /// <summary>A key's event, as large as X11's events can be.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct KeyEvent
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(56)]
        public ulong Time;

        [FieldOffset(84)]
        public uint Code;
    }
}
