using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Translates SDL events to the engine's, and applies the cursor, the clipboard and the text input to the window.</summary>
internal sealed unsafe partial class WindowInput : IDisposable
{
    private static readonly Dictionary<SDL_Keycode, Key> s_keys = new()
    {
        [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down, [SDL_Keycode.SDLK_LEFT] = Key.Left, [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_HOME] = Key.Home, [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp, [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape, [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter, [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_TAB] = Key.Tab, [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace, [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert, [SDL_Keycode.SDLK_LSHIFT] = Key.Shift, [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_LCTRL] = Key.Control, [SDL_Keycode.SDLK_RCTRL] = Key.Control, [SDL_Keycode.SDLK_LALT] = Key.Alt, [SDL_Keycode.SDLK_RALT] = Key.Alt,
        [SDL_Keycode.SDLK_LGUI] = Key.Command, [SDL_Keycode.SDLK_RGUI] = Key.Command,
    };

    private readonly SDL_Window* m_window;

    /// <summary>The finger of each pointer; 0 for one that is free.</summary>
    private readonly List<SDL_FingerID> m_fingers = [];
    private readonly SDL_Cursor*[] m_cursors;
    private CursorShape m_cursor;

    /// <summary>The field for which the system's text input is on.</summary>
    private InputField? m_field;

    /// <summary>Whether the field's characters are read from the keys, while the system's text input is off.</summary>
    private bool m_readsKeys;

    public WindowInput(SDL_Window* window)
    {
        m_window = window;
        m_cursors =
        [
            SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT),
            SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER),
            SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT),
        ];
        Clipboard.Read = static () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = static text => SDL_SetClipboardText(text);
        Input.NameOf = static key => SDL_GetKeyName(SDL_GetKeyFromScancode(SDL_Scancode.SDL_SCANCODE_A + (key - Key.A), SDL_Keymod.SDL_KMOD_NONE, true)) ?? "";
        if (IsMethodAlwaysOn && !OperatingSystem.IsMacOS())
            InputMethodKeys.Start(window);
    }

    /// <summary>Whether the system's text input always comes with an input method. Under X11 a variable names the method, if there is one.</summary>
    private static bool IsMethodAlwaysOn => SDL_GetCurrentVideoDriver() switch
    {
        "cocoa" => true,
        "x11" => Environment.GetEnvironmentVariable("XMODIFIERS") is { Length: > 0 },
        _ => false,
    };

    /// <summary>Width in pixels of the dark bar left of the picture.</summary>
    public int Left { get; set; }

    public void HandleEvent(in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Add(InputKind.PointerMove, 0, FromWindow(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == SDL_BUTTON_LEFT:
                Add(e.button.down ? InputKind.PointerDown : InputKind.PointerUp, 0, FromWindow(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                InputEvents.Add(new InputEvent(InputKind.PointerLeave));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var sign = e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
                Add(InputKind.Wheel, 0, new Vector2(e.wheel.x, e.wheel.y) * sign);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                HandleFinger(InputKind.PointerDown, e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                HandleFinger(InputKind.PointerMove, e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                HandleFinger(InputKind.PointerUp, e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                HandleFinger(InputKind.PointerCancel, e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                HandleKey(e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                InputEvents.Add(new InputEvent(InputKind.Text, Text: Read(e.text.text)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                InputEvents.Add(new InputEvent(InputKind.Composition, Text: Read(e.edit.text)));
                break;
        }
    }

    /// <summary>Ends a press of the mouse when another window gets the focus: the button may be released there, which isn't reported.</summary>
    public void ReleaseMouse()
    {
        if (SDL_GetMouseState(null, null).HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK))
            Add(InputKind.PointerCancel, 0, Input.PointerPosition);
    }

    /// <summary>Starts the text input anew when the window gets the focus. SDL does that, too, but with an input method for every field.</summary>
    public void RestartTextInput()
    {
        // Here, as no field may have the focus any more. FollowTextInput would then see no change, and leave it on.
        SDL_StopTextInput(m_window);
        m_field = null;

        InputEvents.Add(new InputEvent(InputKind.CompositionLost));
    }

    /// <summary>Applies changes of the cursor and the text input to the window. Called once a frame.</summary>
    public void Refresh()
    {
        if (m_cursor != Cursor.Shape)
        {
            m_cursor = Cursor.Shape;
            SDL_SetCursor(m_cursors[(int)m_cursor]);
        }

        FollowTextInput();
        InputMethodKeys.Refresh();
    }

    public void Dispose()
    {
        foreach (var cursor in m_cursors)
            SDL_DestroyCursor(cursor);
    }

    private static Key KeyOf(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.D0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        _ => s_keys.GetValueOrDefault(code),
    };

    /// <summary>Returns the letter or digit that an English keyboard has in a key's place, or else its meaning.</summary>
    private static Key PlaceOf(in SDL_KeyboardEvent e) => e.scancode switch
    {
        >= SDL_Scancode.SDL_SCANCODE_A and <= SDL_Scancode.SDL_SCANCODE_Z => Key.A + (int)(e.scancode - SDL_Scancode.SDL_SCANCODE_A),
        SDL_Scancode.SDL_SCANCODE_0 => Key.D0,
        >= SDL_Scancode.SDL_SCANCODE_1 and <= SDL_Scancode.SDL_SCANCODE_9 => Key.D1 + (int)(e.scancode - SDL_Scancode.SDL_SCANCODE_1),
        _ => KeyOf(e.key),
    };

    /// <summary>Returns what a pressed key writes; null for nothing, also for an accent that waits for its letter.</summary>
    private static string? CharacterOf(in SDL_KeyboardEvent e)
    {
        // On a Mac, Alt leads to further characters, as AltGr does elsewhere.
        var commands = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI | (OperatingSystem.IsMacOS() ? 0 : SDL_Keymod.SDL_KMOD_ALT);
        if ((e.mod & commands) != 0)
            return null;

        var code = SDL_GetKeyFromScancode(e.scancode, e.mod, false);
        if (code is >= SDL_Keycode.SDLK_KP_DIVIDE and <= SDL_Keycode.SDLK_KP_PERIOD)
            code = (SDL_Keycode)"/*-+\r1234567890."[(int)(code - SDL_Keycode.SDLK_KP_DIVIDE)];

        return Rune.TryCreate((uint)code, out var character) && !Rune.IsControl(character) ? $"{character}" : null;
    }

    /// <summary>Gives a window an input method, or none.</summary>
    [LibraryImport("imm32", EntryPoint = "ImmAssociateContext")]
    private static partial nint SetInputMethod(nint window, nint method);

    private static string Read(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";

    private static void Add(InputKind kind, int pointer, Vector2 position) => InputEvents.Add(new InputEvent(kind, pointer, position));

    private void HandleKey(in SDL_KeyboardEvent e)
    {
        var (key, place) = (KeyOf(e.key), PlaceOf(e));
        if (e.down && key == Key.Tab)
            InputMethodKeys.HandleTab();

        if ((key, place) is not (Key.None, Key.None))
            InputEvents.Add(new InputEvent(e.down ? InputKind.KeyDown : InputKind.KeyUp, Key: key) { Place = place });

        if (m_readsKeys && e.down && CharacterOf(e) is { } text)
            InputEvents.Add(new InputEvent(InputKind.Text, Text: text));
    }

    /// <summary>Passes a touch on as that of a pointer. The first finger is pointer 0; each keeps its number until it leaves.</summary>
    private void HandleFinger(InputKind kind, in SDL_TouchFingerEvent finger)
    {
        var pointer = m_fingers.IndexOf(finger.fingerID);
        if (pointer < 0)
        {
            // Takes the first number that no finger has.
            pointer = m_fingers.IndexOf(default);
            if (pointer < 0)
            {
                pointer = m_fingers.Count;
                m_fingers.Add(default);
            }

            m_fingers[pointer] = finger.fingerID;
        }

        Add(kind, pointer, new Vector2((finger.x * (Screen.Width + (2 * Left))) - Left, (1 - finger.y) * Screen.Height));
        if (kind is InputKind.PointerUp or InputKind.PointerCancel)
        {
            m_fingers[pointer] = default;
            InputEvents.Add(new InputEvent(InputKind.PointerLeave, pointer));
        }
    }

    /// <summary>Converts SDL's coordinates, in points from the upper left corner, to pixels from the lower left one.</summary>
    private Vector2 FromWindow(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(m_window);
        return new Vector2((x * density) - Left, Screen.Height - (y * density));
    }

    /// <summary>Switches the system's text input on for the focused field, and tells it where the caret is, so that its suggestions appear there.</summary>
    private void FollowTextInput()
    {
        // Under X11 SDL waits here until the input method has taken note. Syllables that it writes meanwhile would change places.
        var isSameField = ReferenceEquals(m_field, TextInput.Field);
        if (TextInput.IsActive && !(isSameField && InputMethodKeys.IsAnswerDue))
        {
            var density = SDL_GetWindowPixelDensity(m_window);
            var caret = TextInput.Caret;
            var area = new SDL_Rect
            {
                x = (int)((caret.XMin + Left) / density),
                y = (int)((Screen.Height - caret.YMax) / density),
                w = (int)(caret.Width / density),
                h = (int)(caret.Height / density),
            };
            SDL_SetTextInputArea(m_window, &area, 0);
        }

        if (isSameField)
            return;

        // Also between two fields, as a word that an input method is still composing would follow to the next one.
        SDL_StopTextInput(m_window);
        m_field = TextInput.Field;

        // Passwords and codes are what stands on the keys. An input method would make Chinese of them, which nobody sees behind a password's stars.
        var isPlain = m_field is { ContentType: not ContentType.Any };
        m_readsKeys = isPlain && IsMethodAlwaysOn;
        if (m_field is not null && !m_readsKeys)
            StartTextInput(isPlain);
    }

    /// <summary>Switches the system's text input on.</summary>
    /// <param name="isPlain">Whether input methods stay out of it.</param>
    private void StartTextInput(bool isPlain)
    {
        // Under Wayland they leave passwords alone. On Windows the window has none for that time; SDL gives it back for the next field.
        var properties = SDL_CreateProperties();
        if (isPlain)
            SDL_SetNumberProperty(properties, SDL_PROP_TEXTINPUT_TYPE_NUMBER, (long)SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN);

        SDL_StartTextInputWithProperties(m_window, properties);
        SDL_DestroyProperties(properties);
        if (isPlain && OperatingSystem.IsWindows())
            SetInputMethod(SDL_GetPointerProperty(SDL_GetWindowProperties(m_window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0), 0);
    }
}
