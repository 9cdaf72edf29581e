using System.Collections.Concurrent;
using Engine;

namespace EngineTests;

/// <summary>The one hidden window of all picture tests. It lives on a thread of its own, since tests change theirs.</summary>
internal static class Stage
{
    private const int Width = 200;
    private const int Height = 300;

    private static readonly BlockingCollection<Action> s_work = [];
    private static readonly Lazy<GameWindow?> s_window = new(Open);
    private static GraphicsDevice s_device = null!;

    public static bool HasDisplay => s_window.Value is not null;

    /// <summary>An empty scene, and a screen of the window's size.</summary>
    public static void Clear()
    {
        EngineLoop.Reset();
        Screen.Resize(Width, Height);
    }

    /// <summary>Runs a frame. Only then is there a device, so that other tests' frames draw nothing.</summary>
    /// <returns>The screen or the given texture, rows from the top down.</returns>
    public static Color32[] Draw(RenderTexture? texture = null) => Run(() =>
    {
        Rendering.Start(s_device);
        s_window.Value!.RunFrame();
        var picture = texture is null ? ScreenCapture.Read() : ScreenCapture.Read(texture);
        Rendering.Stop();
        return picture;
    });

    /// <summary>The colour at a pixel, counted from the lower left corner.</summary>
    public static Color32 At(this Color32[] picture, int x, int y) => picture[((Screen.Height - 1 - y) * Screen.Width) + x];

    private static GameWindow? Open()
    {
        string[] displays = ["DISPLAY", "WAYLAND_DISPLAY"];
        var hasDisplay = !OperatingSystem.IsLinux() || displays.Any(n => Environment.GetEnvironmentVariable(n) is { Length: > 0 });
        if (!hasDisplay)
        {
            return null;
        }

        new Thread(static () =>
        {
            foreach (var work in s_work.GetConsumingEnumerable())
            {
                work();
            }
        }) { IsBackground = true }.Start();
        return Run(static () =>
        {
            var window = GameWindow.Open("tests", Width, Height, false);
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
