using System.Collections.Concurrent;
using Engine;

namespace EngineTests;

/// <summary>The one hidden window of all picture tests. It lives on a thread of its own, since tests change theirs.</summary>
internal static class Stage
{
    private static readonly BlockingCollection<Action> s_work = [];
    private static readonly Lazy<GameWindow?> s_window = new(Open);

    public static bool HasDisplay => s_window.Value is not null;

    /// <summary>Runs a frame.</summary>
    /// <returns>The screen, rows from the top down.</returns>
    public static Color32[] Draw() => Run(static () =>
    {
        s_window.Value!.RunFrame();
        return ScreenCapture.Read();
    });

    /// <summary>The colour at a pixel, counted from the lower left corner.</summary>
    public static Color32 At(this Color32[] picture, int x, int y) => picture[((Screen.Height - 1 - y) * Screen.Width) + x];

    private static GameWindow? Open()
    {
        var hasDisplay = !OperatingSystem.IsLinux() || new[] { "DISPLAY", "WAYLAND_DISPLAY" }.Any(n => Environment.GetEnvironmentVariable(n) is { Length: > 0 });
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
        return Run(static () => GameWindow.Open("tests", 200, 300, false));
    }

    private static T Run<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        s_work.Add(task.RunSynchronously);
        return task.GetAwaiter().GetResult();
    }
}
