using Engine;

namespace Q9Game;

/// <summary>The whole game in its window.</summary>
public static class Game
{
    private const string c_title = "Wandering Swordsmen";

    /// <summary>Error messages in code, because the text tables are among the missing files.</summary>
    private const string
        c_noFiles = "Some of the game's files are missing. Please install it again, with all that lies beside the program.",
        c_noFilesInChinese = "游戏文件不完整。请重新安装，并保留程序旁的所有文件。";

    /// <summary>All screens are drawn for phones that are held upright.</summary>
    private const float c_shape = 9f / 16;

    private static string Icon => Path.Combine(App.StreamingPath, "icon.png");

    /// <param name="width">In points; 0 takes what fits the display.</param>
    /// <returns>Null when it can't be shown; the player has been told.</returns>
    public static GameWindow? Open(int width = 0, int height = 0)
    {
        Elements.Add(typeof(UIManager).Assembly);
        SceneEntries.Register();
        var window = GameWindow.Open(c_title, width, height);
        if (window is null) return null;
        window.MaxAspect = c_shape;
        if (File.Exists(Icon)) window.SetIcon(File.ReadAllBytes(Icon));
        if (Scene.Load("SceneRelease")) return window;
        window.Dispose();
        GameWindow.ShowError(c_title, App.Language.StartsWith("zh", StringComparison.Ordinal) ? c_noFilesInChinese : c_noFiles);
        return null;
    }

    /// <summary>Ends the scene, so that every system hears that the game closes.</summary>
    public static void Close()
    {
        EngineLoop.Reset();
        OwnServer.Stop();
    }
}
