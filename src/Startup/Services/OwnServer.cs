using Engine;
using PracticeServer;
using ZorGame;

namespace Q9Game;

/// <summary>Serves a game that has no other server. It lives in the game's process, so it ends with it, however that ends.</summary>
public static class OwnServer
{
    /// <summary>The address of a practice server that runs apart.</summary>
    private static string? s_elsewhere;

    /// <summary>Fails when the save file can't be read, or the server can't start. Null when the game has another server.</summary>
    public static Task<Practice>? Starting { get; private set; }

    /// <summary>The reading of the save file, which comes first. Null when the game has another server.</summary>
    public static Task<SaveFile>? Opening { get; private set; }

    /// <summary>Other games may come to it, as to one that runs apart. For tests, before the start.</summary>
    public static bool TakesGuests { get; set; }

    public static string Folder => Path.Combine(App.SaveFolder, "practice");

    /// <summary>Waits until it has started. Null when the game has another one, or this one couldn't start.</summary>
    public static Practice? Running
    {
        get
        {
            if (Starting is not { } starting) return null;
            Task.WaitAny(starting);
            return starting.IsCompletedSuccessfully ? starting.Result : null;
        }
    }

    /// <summary>Of the practice server's web pages, wherever it runs; null without one.</summary>
    public static string? Address => s_elsewhere ?? Running?.Address;

    /// <summary>The game goes to a practice server that runs apart, and starts none.</summary>
    /// <param name="address">Of its web pages.</param>
    public static void GoTo(string address) =>
        (s_elsewhere, PlatformConfigMgr.LocalServerConfig) = (address.TrimEnd('/'), platform => AskPlatform(address, platform));

    /// <summary>Begins beside the launcher, and is waited for when that asks for updates. After a failure it tries again.</summary>
    public static void Start()
    {
        if (s_elsewhere is not null || Starting is { IsFaulted: false } || PlatformConfigMgr.IsBuiltIn) return;
        var opening = Opening = Task.Run(static () => Open(Path.Combine(Folder, "save.json")));
        var starting = Starting = Task.Run(async () =>
            new Practice(await opening, isApart: TakesGuests) { Game = { AllowsGmCommands = GameCoreConfig.DeveloperTools } });
        PlatformConfigMgr.LocalServerConfig = platform => starting.GetAwaiter().GetResult().PlatformInfo(platform);
    }

    public static void Stop()
    {
        Running?.Dispose();
        (Opening, Starting) = (null, null);
    }

    private static string? AskPlatform(string address, string platform)
    {
        using var web = new HttpClient();
        try
        {
            return web.GetStringAsync($"{address.TrimEnd('/')}/platform?name={Uri.EscapeDataString(platform)}").GetAwaiter().GetResult();
        }
        catch (Exception e) when (e is HttpRequestException or InvalidOperationException or NotSupportedException or TaskCanceledException)
        {
            Log.Error($"no practice server answers at {address}: {e.Message}");
            return null;
        }
    }

    /// <summary>A game that starts itself anew may need a moment to let go of the file.</summary>
    private static async Task<SaveFile> Open(string path)
    {
        for (var triesLeft = 20; ; triesLeft--)
        {
            try
            {
                return new SaveFile(path);
            }
            catch (SaveInUseException) when (triesLeft > 0)
            {
                await Task.Delay(TimeSpan.FromSeconds(0.1));
            }
        }
    }
}
