using System.Collections.Concurrent;
using Engine;

namespace EngineTests;

/// <summary>The hidden window of all picture tests. It has its own thread, because tests run on changing ones.</summary>
internal static class Stage
{
    private const int c_width = 200;
    private const int c_height = 300;

    private static readonly BlockingCollection<Action> s_work = [];
    private static readonly Lazy<GameWindow?> s_window = new(Open);
    private static GraphicsDevice s_device = null!;

    public static bool HasDisplay => s_window.Value is not null;

    /// <summary>Clears the scene, and sets the screen to the window's size.</summary>
    public static void Clear()
    {
        EngineLoop.Reset();
        Screen.Resize(c_width, c_height);
    }

    /// <summary>Renders a frame. The device is only set during that time, so that frames of other tests render nothing.</summary>
    /// <returns>The pixels of the screen or of the given texture, from the top row down.</returns>
    public static Color32[] Draw(RenderTexture? texture = null) => Run(() =>
    {
        Rendering.Start(s_device);
        s_window.Value!.RunFrame();
        var picture = texture is null ? ScreenCapture.Read() : ScreenCapture.Read(texture);
        Rendering.Stop();
        return picture;
    });

    /// <summary>Returns the colour of a pixel. Its coordinates start in the lower left corner.</summary>
    public static Color32 At(this Color32[] picture, int x, int y) => picture[((Screen.Height - 1 - y) * Screen.Width) + x];

    private static GameWindow? Open()
    {
        string[] displays = ["DISPLAY", "WAYLAND_DISPLAY"];
        var hasDisplay = !OperatingSystem.IsLinux() || displays.Any(n => Environment.GetEnvironmentVariable(n) is { Length: > 0 });
        if (!hasDisplay)
            return null;

        new Thread(static () =>
        {
            foreach (var work in s_work.GetConsumingEnumerable())
                work();
        }) { IsBackground = true }.Start();
        return Run(static () =>
        {
            // Tests use a clipboard of their own, to keep what the developer has copied.
            var (read, write) = (Clipboard.Read, Clipboard.Write);
            var window = GameWindow.Open("tests", c_width, c_height, false);
            (Clipboard.Read, Clipboard.Write) = (read, write);
            s_device = Rendering.Device!;
            Rendering.Stop();
            return window;
        });
    }

    private static T Run<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        s_work.Add(task.RunSynchronously);
        return task.GetAwaiter().GetResult();
    }
}
