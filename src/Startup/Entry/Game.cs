using Engine;

namespace Q9Game;

/// <summary>Opens and closes the game in its window.</summary>
public static class Game
{
    private const string c_title = "Wandering Swordsmen";

    /// <summary>Error messages in code, because the text tables are among the missing files.</summary>
    private const string
        c_noFiles = "Some of the game's files are missing. Please install it again, with all that lies beside the program.",
        c_noFilesInChinese = "游戏文件不完整。请重新安装，并保留程序旁的所有文件。";

    /// <summary>Largest ratio of width to height: all screens are designed for phones in portrait orientation.</summary>
    private const float c_maxAspect = 9f / 16;

    /// <summary>Whether the player is being asked if he really closes the game.</summary>
    private static bool s_isAsked;

    private static string Icon => Path.Combine(App.StreamingPath, "icon.png");

    /// <param name="width">In points; 0: fits the display.</param>
    /// <returns>Null if it can't be opened; an error is then shown.</returns>
    public static GameWindow? Open(int width = 0, int height = 0)
    {
        HttpClient.DefaultProxy = new LoopbackBypassProxy(HttpClient.DefaultProxy);
        Elements.Add(typeof(UIManager).Assembly);
        SceneEntries.Register();
        var window = GameWindow.Open(c_title, width, height);
        if (window is null)
            return null;

        window.MaxAspect = c_maxAspect;
        window.Closing = MayClose;
        if (File.Exists(Icon))
            window.SetIcon(File.ReadAllBytes(Icon));

        if (Scene.Load("SceneRelease"))
            return window;

        window.Dispose();
        GameWindow.ShowError(c_title, App.Language.StartsWith("zh", StringComparison.Ordinal) ? c_noFilesInChinese : c_noFiles);
        return null;
    }

    /// <summary>Destroys the scene, so that all systems shut down, and stops the practice server.</summary>
    public static void Close()
    {
        EngineLoop.Reset();
        LocalPracticeServer.Stop();
    }

    /// <summary>Asks the player first if he would lose a battle or what couldn't be saved. While he is asked, closing the window again closes it.</summary>
    private static bool MayClose()
    {
        var isUnsaved = LocalPracticeServer.HasUnsavedChanges;
        var isFighting = BattleSys.Instance is { IsWithoutServer: false, m_levelMgr.Status: LevelStatus.StatusLoaded };
        if (s_isAsked || !(isUnsaved || isFighting))
            return true;

        BattleSys.Instance.TryShowPauseUI();
        MessageBox.Show(
            G.R(TextDefine.ID_LABEL_COMM_TIP),
            G.R(isUnsaved ? TextDefine.ID_LABEL_CLOSE_UNSAVED : TextDefine.ID_LABEL_CLOSE_IN_BATTLE),
            G.R(TextDefine.ID_LABEL_COMM_CONFIRM),
            G.R(TextDefine.ID_LABEL_COMM_CANCEL),
            ZorPlatform.QuitGame);
        s_isAsked = true;
        UISys.Mgr.GetWindow<MessageBoxUI>()?.RunOnClose(static () => s_isAsked = false);
        return false;
    }
}
