using System.Collections.Concurrent;
using System.Reflection.Metadata;
using System.Runtime.CompilerServices;
using Engine;

[assembly: MetadataUpdateHandler(typeof(Gallery.HotReload))]

namespace Gallery;

/// <summary>Refreshes the page after <c>dotnet watch</c> has exchanged code, and after a template, figure or effect of the repository was saved.</summary>
internal static class HotReload
{
    /// <summary>Milliseconds without a change after which a file counts as saved.</summary>
    private const int c_pause = 200;

    private static readonly ConcurrentQueue<(string Path, string Source)> s_saved = new();
    private static readonly List<FileSystemWatcher> s_watchers = []; // nothing else holds them
    private static Timer? s_timer;

    /// <param name="refresh">Called on the main thread.</param>
    public static void Start(Action refresh, [CallerFilePath] string caller = "")
    {
        s_timer = new(_ => EngineLoop.Post(() =>
        {
            LoadSaved();
            refresh();
        }));
        var root = Path.GetFullPath(Path.Combine(caller, "../../.."));
        try
        {
            Watch(Path.Combine(root, "content"), static file => file.Replace('\\', '/'));
            Watch(Path.Combine(root, "src/GameLogic"), static file => "UI/" + Path.GetFileName(file));
        }
        catch (IOException e)
        {
            LogFailure(e);
        }
    }

    /// <summary>Called by <c>dotnet watch</c> after a change of code.</summary>
    public static void UpdateApplication(Type[]? types) => s_timer?.Change(c_pause, Timeout.Infinite);

    /// <param name="getPath">Returns a file's path in the game, from that in the folder.</param>
    private static void Watch(string folder, Func<string, string> getPath)
    {
        if (!Directory.Exists(folder))
            return; // the gallery was copied elsewhere

        var watcher = new FileSystemWatcher(folder) { IncludeSubdirectories = true };
        watcher.Changed += OnSaved;
        watcher.Renamed += OnSaved;
        watcher.Error += static (_, failure) => LogFailure(failure.GetException());
        watcher.EnableRaisingEvents = true;
        s_watchers.Add(watcher);

        void OnSaved(object sender, FileSystemEventArgs saved)
        {
            var path = getPath(Path.GetRelativePath(folder, saved.FullPath));
            if (!Assets.Library.Files.Contains(path))
                return; // the builder converts it

            s_saved.Enqueue((path, saved.FullPath));
            UpdateApplication(null);
        }
    }

    /// <summary>Warns of the system's limit for watched folders, which an editor may have used up.</summary>
    private static void LogFailure(Exception e) => Log.Warning($"saved files won't show: {e.Message}");

    /// <summary>Replaces built files by the saved ones. The builder would copy them as they are.</summary>
    private static void LoadSaved()
    {
        var files = new MemorySource();
        while (s_saved.TryDequeue(out var file))
            files[file.Path] = File.ReadAllBytes(file.Source);

        Assets.Library.AddSource(files, isFirst: true);
        Assets.Library.Clear();
    }
}
