using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The desktop window: it runs the frame loop, forwards input events and shows what is drawn.</summary>
public sealed unsafe partial class GameWindow : IDisposable
{
    /// <summary>Vertical syncs of the display from one frame to the next.</summary>
    public const int SwapInterval = 1;

    private const int c_defaultWidth = 540;
    private const int c_defaultHeight = 960;

    /// <summary>The smallest size that the player can give the window. Below it the smaller Chinese words can't be read.</summary>
    private const int c_leastWidth = 320, c_leastHeight = 569;

    /// <summary>Error message without OpenGL, in both languages. It isn't in the text tables, because these aren't loaded yet.</summary>
    private const string
        c_noPicture = "The game needs OpenGL 3.3. Install the newest driver of your graphics card.\nRemote desktops and virtual machines often lack it.",
        c_noPictureInChinese = "游戏需要 OpenGL 3.3。请安装显卡的最新驱动程序。\n远程桌面和虚拟机往往不支持。";

    /// <summary>Longest time step of a frame, in seconds: after a longer halt the game goes on where it was.</summary>
    private const float c_longestFrame = 1f / 3;

    /// <summary>Frames per second while the window is hidden, when no display slows them down.</summary>
    private const int c_hiddenFrameRate = 30;

    /// <summary>Seconds without the focus until the game is paused. Where the focus follows the mouse, it often comes right back.</summary>
    private const double c_focusGrace = 1;

    private static GameWindow? s_current;

    private readonly SDL_Window* m_window;
    private readonly SDL_GLContextState* m_context;
    private readonly GlDevice m_device;
    private readonly WindowInput m_input;
    private readonly Stopwatch m_clock = Stopwatch.StartNew();
    private SoundDevice? m_sound;

    /// <summary>Time of the last frame on m_clock, in seconds.</summary>
    private double m_lastFrame;

    /// <summary>Time at which another window got the focus, on m_clock, in seconds; infinite while this one has it.</summary>
    private double m_focusLost = double.PositiveInfinity;

    /// <summary>Time until which battles and the focus don't open the sound device again, on m_clock, in seconds.</summary>
    private double m_nextSound;

    private bool m_isHidden, m_isPaused;

    /// <summary>Width in pixels of the dark bar at each side of the picture.</summary>
    private int m_left;

    private GameWindow(SDL_Window* window, SDL_GLContextState* context)
    {
        m_window = window;
        m_context = context;
        m_input = new WindowInput(window);
        FollowSize();
        s_current = this;
        App.RequestAttention = static () => s_current?.Flash();
        SDL_AddEventWatch(&WatchSizing, 0);
        SDL_GL_SetSwapInterval(SwapInterval);
        m_device = new GlDevice(static name => SDL_GL_GetProcAddress(name));
        Rendering.Start(m_device);
    }

    /// <summary>Called when the player closes the window; false keeps it open. The system isn't held up when it ends the program.</summary>
    public Func<bool>? Closing { get; set; }

    /// <summary>Largest width / height of the picture. A wider window gets dark bars at both sides.</summary>
    public float MaxAspect
    {
        get;
        set
        {
            field = value;
            FollowSize();
        }
    } = float.MaxValue;

    /// <summary>Whether frames run but aren't drawn, for automated runs that take a picture only now and then.</summary>
    public bool SkipsDrawing
    {
        get;
        set
        {
            field = value;
            UpdateDrawing();
        }
    }

    /// <summary>
    /// Whether the game is also paused, but still drawn, while another window has the focus. Off in automated runs, because several of them share a screen.
    /// </summary>
    public bool PausesWithoutFocus { get; set; }

    public bool IsOpen { get; private set; } = true;

    /// <summary>How much larger than usual everything is drawn on a high-density display.</summary>
    private static float DisplayScale => Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));

    /// <summary>Opens the window, by default in a size that suits the display.</summary>
    /// <returns>Null when there is no display or no OpenGL. The reason is logged and shown in a message box, because players have no console.</returns>
    public static GameWindow? Open(string title, int width = 0, int height = 0, bool isVisible = true)
    {
        // The system's volume mixer, task bar and window class take the game's name from here.
        SDL_SetAppMetadata(title, null, title);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);

        // Fields show the word that is being composed. In a window of the input method's own, a click on Send would lose the last syllable of a Korean one.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!StartVideo())
            return Fail("no window can be opened", isVisible ? title : null);

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        (width, height) = width > 0 && height > 0 ? (width, height) : FitDisplay();
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow(title, width, height, flags | (isVisible ? 0 : SDL_WindowFlags.SDL_WINDOW_HIDDEN));
        if (window is null)
            return Fail("no window can be opened", isVisible ? title : null);

        SDL_SetWindowMinimumSize(window, Math.Min(width, (int)(c_leastWidth * DisplayScale)), Math.Min(height, (int)(c_leastHeight * DisplayScale)));
        var context = SDL_GL_CreateContext(window);
        if (context is null)
        {
            SDL_DestroyWindow(window);
            return Fail("the window can't be drawn to: OpenGL 3.3 is missing", isVisible ? title : null);
        }

        DisplayErrors.InstallHandler();
        SDL_DisableScreenSaver();
        App.Language = ReadLanguage();
        var opened = new GameWindow(window, context);
        if (isVisible)
        {
            App.RestoreSound = static isWanted => s_current?.RestoreSound(isWanted);
            App.RestoreSound(false);
        }

        return opened;
    }

    /// <summary>Shows a message box of the system and waits until it is closed.</summary>
    public static void ShowError(string title, string text) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);

    /// <summary>Sets the icon in the title bar and the task bar.</summary>
    public void SetIcon(ReadOnlySpan<byte> picture)
    {
        if (!PictureCodec.TryDecode(picture, out var width, out var height, out var pixels))
            return;

        fixed (Color32* colours = pixels)
        {
            var icon = SDL_CreateSurfaceFrom(width, height, SDL_PIXELFORMAT_RGBA32, (nint)colours, width * sizeof(Color32));
            SDL_SetWindowIcon(m_window, icon);
            SDL_DestroySurface(icon);
        }
    }

    /// <summary>Runs frames until the window closes.</summary>
    public void Run()
    {
        while (IsOpen && !App.IsQuitting)
            RunFrame();
    }

    public void RunFrame()
    {
        WaitForFrame();

        // Before the next keys are read, as the last ones may have led to another field.
        m_input.Refresh();
        ReadEvents();
        UpdatePause();
        StepAndShow();
    }

    public void Dispose()
    {
        IsOpen = false;
        s_current = null;
        SDL_RemoveEventWatch(&WatchSizing, 0);
        Rendering.Stop();
        CloseSound();
        m_input.Dispose();
        m_device.Dispose();
        SDL_GL_DestroyContext(m_context);
        SDL_DestroyWindow(m_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Closes the sound device. A sound server that hangs never releases it, so the game doesn't wait for that any longer than a second.</summary>
    private void CloseSound()
    {
        if (m_sound is { } sound)
            Task.Run(sound.Dispose).Wait(TimeSpan.FromSeconds(1));
    }

    private void Flash() => SDL_FlashWindow(m_window, SDL_FlashOperation.SDL_FLASH_BRIEFLY);

    /// <summary>Starts SDL. On Linux it gets a locale in which an input method can write Chinese.</summary>
    private static bool StartVideo()
    {
        if (!OperatingSystem.IsLinux())
            return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);

        // Under X11 SDL opens the input method in the locale of LANG. If the system lacks that one, it stays in this one: only characters depend on it.
        const int characterType = 0;
        SetLocale(characterType, "C.UTF-8");
        var isStarted = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SetLocale(characterType, "C");
        return isStarted;
    }

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SetLocale(int category, string name);

    private static string ReadLanguage()
    {
        using var locales = SDL_GetPreferredLocales();
        return locales is { Count: > 0 } ? $"{Marshal.PtrToStringUTF8((nint)locales[0].language)}-{Marshal.PtrToStringUTF8((nint)locales[0].country)}" : "";
    }

    /// <summary>Logs why the window can't be opened, and tells the player in a message box.</summary>
    /// <param name="title">Title of the message box; null shows none.</param>
    private static GameWindow? Fail(string message, string? title)
    {
        Log.Error($"{message}: {SDL_GetError()}");
        if (title is not null)
            ShowError(title, ReadLanguage().StartsWith("zh", StringComparison.Ordinal) ? c_noPictureInChinese : c_noPicture);

        return null;
    }

    /// <summary>The standard size, or a smaller one of the same shape on a small display.</summary>
    private static (int Width, int Height) FitDisplay()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room))
            return (c_defaultWidth, c_defaultHeight);

        // The title bar needs a part of the height.
        var scale = Math.Min(DisplayScale, Math.Min(room.w / (float)c_defaultWidth, room.h * 0.95f / c_defaultHeight));
        return ((int)(c_defaultWidth * scale), (int)(c_defaultHeight * scale));
    }

    /// <summary>Waits for the next frame where the display's own rate doesn't limit it: for a lower target rate, or when the window isn't shown.</summary>
    private void WaitForFrame()
    {
        var rate = m_isHidden && EngineLoop.TargetFrameRate <= 0 ? c_hiddenFrameRate : EngineLoop.TargetFrameRate;
        if (rate <= 0)
            return;

        // The swap may return a little early, and the wait end a little late. Neither must delay the frame by a whole refresh.
        var left = m_lastFrame + (0.97 / rate) - m_clock.Elapsed.TotalSeconds;
        if (left > 0)
            SDL_DelayNS((ulong)(left * 1e9));
    }

    private void StepAndShow()
    {
        var now = m_clock.Elapsed.TotalSeconds;
        var seconds = (float)Math.Min(now - m_lastFrame, c_longestFrame);
        m_lastFrame = now;
        EngineLoop.Step(seconds);
        if (!m_isHidden && !SkipsDrawing)
        {
            int width, height;
            SDL_GetWindowSizeInPixels(m_window, &width, &height);
            m_device.Present(width, height, m_left);
            SDL_GL_SwapWindow(m_window);
        }
    }

    private void ReadEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch ((SDL_EventType)e.type)
            {
                // The system ends the program. Only on macOS it is also the player, with Command+Q or from the Dock.
                case SDL_EventType.SDL_EVENT_QUIT when !OperatingSystem.IsMacOS():
                    IsOpen = false;
                    break;
                case SDL_EventType.SDL_EVENT_QUIT:
                case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    if (Closing is null || Closing())
                        IsOpen = false;
                    else
                        ComeToFront();

                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    FollowSize();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    SetHidden(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    SetHidden(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    m_focusLost = m_clock.Elapsed.TotalSeconds;
                    m_input.ReleaseMouse();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    m_focusLost = double.PositiveInfinity;
                    m_input.RestartTextInput();
                    RestoreSound(isWanted: false);
                    break;
                default:
                    m_input.HandleEvent(e);
                    break;
            }
        }
    }

    /// <summary>
    /// Draws while the player resizes the window: some systems don't return from reading events until the border is released, and send expose events
    /// meanwhile.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool WatchSizing(nint data, SDL_Event* e)
    {
        const int whileSizing = 1;
        if ((SDL_EventType)e->type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == whileSizing && s_current is { } window)
        {
            Guard.Run(window, static w =>
            {
                w.FollowSize();
                w.StepAndShow();
            });
        }

        return true;
    }

    /// <summary>Shows the player, who may have closed the window from the task bar, what he is asked.</summary>
    private void ComeToFront()
    {
        // This would also shrink a maximised window.
        if (m_isHidden)
            SDL_RestoreWindow(m_window);

        SDL_RaiseWindow(m_window);
    }

    /// <summary>
    /// Opens the sound device again if its sound server was restarted, or if there was none before. Takes up to 0.1 s. A server that hangs halts the game for
    /// half a minute, so it isn't asked again at every battle: the longer an attempt took in vain, the later comes the next.
    /// </summary>
    /// <param name="isWanted">Whether the player looks for the sound. Then it is tried at once.</param>
    private void RestoreSound(bool isWanted)
    {
        const int pause = 20;
        var start = m_clock.Elapsed.TotalSeconds;
        if ((start < m_nextSound && !isWanted) || m_sound is { IsLost: false })
            return;

        m_sound?.Dispose();
        m_sound = SoundDevice.Open();
        var end = m_clock.Elapsed.TotalSeconds;
        m_nextSound = m_sound is null ? end + (pause * (end - start)) : 0;
    }

    private void SetHidden(bool hidden)
    {
        m_isHidden = hidden;
        AudioListener.IsOff = hidden;
        UpdateDrawing();
    }

    private void UpdatePause()
    {
        var isPaused = m_isHidden || (PausesWithoutFocus && m_clock.Elapsed.TotalSeconds - m_focusLost > c_focusGrace);
        if (m_isPaused == isPaused)
            return;

        m_isPaused = isPaused;
        EngineLoop.Pause(isPaused);
    }

    /// <summary>Stops drawing while nobody sees it, to save processor time and battery.</summary>
    private void UpdateDrawing() => Rendering.IsPaused = m_isHidden || SkipsDrawing;

    /// <summary>Adapts the picture and its dark bars to the size of the window.</summary>
    private void FollowSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(m_window, &width, &height);
        var shown = (int)Math.Min(width, Math.Max(1, height * MaxAspect));
        m_input.Left = m_left = (width - shown) / 2;
        Screen.Resize(width - (2 * m_left), height);
    }
}
