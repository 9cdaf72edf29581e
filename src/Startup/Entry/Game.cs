using Engine;

namespace Q9Game;

/// <summary>The whole game in its window.</summary>
public static class Game
{
    /// <summary>All screens are drawn for phones that are held upright.</summary>
    private const float c_shape = 9f / 16;

    private static string Icon => Path.Combine(App.StreamingPath, "icon.png");

    /// <param name="width">In points; 0 takes what fits the display.</param>
    /// <returns>Null, with a line in the log, when it can't be shown.</returns>
    public static GameWindow? Open(int width = 0, int height = 0)
    {
        Elements.Add(typeof(UIManager).Assembly);
        SceneEntries.Register();
        var window = GameWindow.Open("Wandering Swordsmen", width, height);
        if (window is null) return null;
        window.WidestShape = c_shape;
        if (File.Exists(Icon)) window.SetIcon(File.ReadAllBytes(Icon));
        if (Scene.Load("SceneRelease")) return window;
        window.Dispose();
        return null;
    }

    /// <summary>Ends the scene, so that every system hears that the game closes.</summary>
    public static void Close()
    {
        EngineLoop.Reset();
        OwnServer.Stop();
    }
}
