using Engine;
using Q9Game;

namespace Startup.Tests;

/// <summary>Base class of tests that start an installed game several times, without a window.</summary>
public abstract class LauncherTest : IClassFixture<TestContent>, IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    private FolderSource? m_files;

    protected LauncherTest(TestContent content)
    {
        App.SaveFolder = Path.Combine(m_folder, "player");

        // Without a network the game would ask before each download.
        App.NetworkSource = static () => NetworkKind.Local;
        Content = content;
        Server = new UpdateServer(content.Server);
        Log.Written += OnLogWritten;
        TestContent.Copy(content.Old, m_folder);
    }

    protected TestContent Content { get; }

    protected UpdateServer Server { get; }

    protected List<string> Lines { get; } = [];

    /// <summary>All texts that the status line has shown since the start.</summary>
    protected List<string> Shown { get; } = [];

    protected static bool IsInGame => BuiltInLogicApp.HasInstance;

    protected static ReleaseConfirmBehaviour? Question => Dialog("ConfirmUI")?.Get<ReleaseConfirmBehaviour>();

    private static SceneObject? Launcher => Scene.Find("SceneRelease");

    /// <returns>The dialog, or null while it is closed.</returns>
    protected static SceneObject? Dialog(string name) => Launcher?.Transform.Find(name)?.SceneObject is { ActiveSelf: true } dialog ? dialog : null;

    public void Dispose()
    {
        StopGame();
        Log.Written -= OnLogWritten;
        Server.Dispose();
        Directory.Delete(m_folder, true);
    }

    /// <summary>Deletes all files that the game has written.</summary>
    protected void Uninstall() => Directory.Delete(Path.Combine(m_folder, "data"), true);

    /// <param name="update">Reply of the update service, or null to use the practice server.</param>
    protected void StartGame(string? update = null)
    {
        StopGame();
        Shown.Clear();
        App.DataPath = Path.Combine(m_folder, "content");
        Server.Answer = update ?? "";
        var config = Path.Combine(App.StreamingPath, "Config.bytes");
        File.WriteAllText(config, File.ReadAllText(Path.Combine(Content.Old, "content/StreamingAssets/Config.bytes"))
            .Replace("\"verurl\":\"\"", $"\"verurl\":\"{(update is null ? "" : Server.Address + "/version")}\""));
        Assets.Library.AddSource(m_files = new FolderSource(App.DataPath));
        ZorLibUtil.SetZorLib(new DesktopLib());
        SceneEntries.Register();
        Assert.True(Scene.Load("SceneRelease"));
    }

    /// <summary>Ends the game without any cleanup, as a power failure does.</summary>
    protected void StopGame()
    {
        Game.Close();
        if (m_files is not null)
            Assets.Library.RemoveSource(m_files);

        Assets.Library.Clear();
    }

    /// <summary>Runs a single frame, and notes what the launcher shows in it.</summary>
    protected void RunFrame() => RunUntil(static () => true);

    protected void RunUntil(Func<bool> condition)
    {
        var isMet = SpinWait.SpinUntil(() =>
        {
            EngineLoop.Step(0.001f);
            if (Launcher?.Transform.Find("Title")?.Get<Label>() is { Text: var text } && text != Shown.LastOrDefault())
                Shown.Add(text);

            return condition();
        }, Timeouts.Default);
        Assert.True(isMet, string.Join('\n', Shown.Concat(Lines)));
    }

    /// <summary>Reads a text file of the content as the game does.</summary>
    protected static string? ReadNote(string name) => DResources.LoadTextResource("Notes/" + name);

    private void OnLogWritten(LogLevel level, string line)
    {
        lock (Lines)
            Lines.Add(line);
    }
}
