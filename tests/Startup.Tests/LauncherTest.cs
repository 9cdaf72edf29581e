using Engine;
using Q9Game;

namespace Startup.Tests;

/// <summary>An installed game that is started again and again, without a window.</summary>
public abstract class LauncherTest : IClassFixture<TestContent>, IDisposable
{
    private readonly string m_program = Directory.CreateTempSubdirectory().FullName;
    private FolderSource? m_files;

    protected LauncherTest(TestContent content)
    {
        App.SaveFolder = Path.Combine(m_program, "player");
        Content = content;
        Server = new UpdateServer(content.Server);
        Log.Written += Take;
        TestContent.Copy(content.Old, m_program);
    }

    protected TestContent Content { get; }

    protected UpdateServer Server { get; }

    protected List<string> Lines { get; } = [];

    /// <summary>All words that the status line has shown since the start.</summary>
    protected List<string> Shown { get; } = [];

    protected static bool IsInGame => BuiltInLogicApp.HasInstance;

    protected static ReleaseConfirmBehaviour? Question => Dialog("ConfirmUI")?.Get<ReleaseConfirmBehaviour>();

    private static SceneObject? Launcher => Scene.Find("SceneRelease");

    /// <returns>Null while it is closed.</returns>
    protected static SceneObject? Dialog(string name) => Launcher?.Transform.Find(name)?.SceneObject is { ActiveSelf: true } dialog ? dialog : null;

    public void Dispose()
    {
        Kill();
        Log.Written -= Take;
        Server.Dispose();
        Directory.Delete(m_program, true);
    }

    /// <summary>Takes away what the game has written.</summary>
    protected void Uninstall() => Directory.Delete(Path.Combine(m_program, "data"), true);

    /// <param name="update">What the update service answers; null: the practice server is asked.</param>
    protected void Start(string? update = null)
    {
        Kill();
        Shown.Clear();
        App.DataPath = Path.Combine(m_program, "content");
        Server.Answer = update ?? "";
        var config = Path.Combine(App.StreamingPath, "Config.bytes");
        File.WriteAllText(config, File.ReadAllText(Path.Combine(Content.Old, "content/StreamingAssets/Config.bytes"))
            .Replace("\"verurl\":\"\"", $"\"verurl\":\"{(update is null ? "" : Server.Address + "/version")}\""));
        Assets.Library.AddSource(m_files = new FolderSource(App.DataPath));
        ZorLibUtil.SetZorLib(new DesktopLib());
        SceneEntries.Register();
        Assert.True(Scene.Load("SceneRelease"));
    }

    /// <summary>Ends the game as if the machine had stopped.</summary>
    protected void Kill()
    {
        Game.Close();
        if (m_files is not null) Assets.Library.RemoveSource(m_files);
        Assets.Library.Clear();
    }

    protected void RunUntil(Func<bool> condition)
    {
        var isMet = SpinWait.SpinUntil(() =>
        {
            EngineLoop.Step(0.001f);
            if (Launcher?.Transform.Find("Title")?.Get<Label>() is { Text: var text } && text != Shown.LastOrDefault()) Shown.Add(text);
            return condition();
        }, Patience.Limit);
        Assert.True(isMet, string.Join('\n', Shown.Concat(Lines)));
    }

    /// <summary>What the game would read.</summary>
    protected static string? Note(string name) => DResources.LoadTextResource("Notes/" + name);

    private void Take(LogLevel level, string line)
    {
        lock (Lines) Lines.Add(line);
    }
}
