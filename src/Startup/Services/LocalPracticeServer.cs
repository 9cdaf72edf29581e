using Engine;
using PracticeServer;
using ZorGame;

namespace Q9Game;

/// <summary>Runs the practice server in the game's process when the build has no other server.</summary>
public static class LocalPracticeServer
{
    /// <summary>URL of a practice server in another process; null if there is none.</summary>
    public static string? ExternalAddress { get; private set; }

    /// <summary>The start of the server. It fails if the save file can't be read or the server can't start. Null if the game uses another server.</summary>
    public static Task<Practice>? ServerTask { get; private set; }

    /// <summary>The opening of the save file, for which the server's start waits. Null if the game uses another server.</summary>
    public static Task<SaveFile>? SaveFileTask { get; private set; }

    /// <summary>Whether the last write of the save file has failed.</summary>
    public static bool HasUnsavedChanges => SaveFileTask is { IsCompletedSuccessfully: true, Result.HasUnsavedChanges: true };

    /// <summary>Whether games in other processes can connect. For tests; set it before <see cref="Start"/>.</summary>
    public static bool AcceptsOtherProcesses { get; set; }

    public static string Folder => Path.Combine(App.SaveFolder, "practice");

    /// <summary>The practice server; blocks until it has started. Null if the game uses another server or the start has failed.</summary>
    public static Practice? Running
    {
        get
        {
            if (ServerTask is not { } starting)
                return null;

            Task.WaitAny(starting);
            return starting.IsCompletedSuccessfully ? starting.Result : null;
        }
    }

    /// <summary>
    /// Base URL of the practice server's web pages, in this or another process; null if there is no practice server. Blocks until a server in this process
    /// has started.
    /// </summary>
    public static string? Address => ExternalAddress ?? Running?.Address;

    /// <summary>Connects the game to a practice server in another process instead of starting one.</summary>
    /// <param name="address">Base URL of its web pages.</param>
    public static void UseExternalServer(string address) => ExternalAddress = address.TrimEnd('/');

    /// <summary>Starts the server asynchronously, unless it runs or the game uses another one. A failed start is repeated.</summary>
    public static void Start()
    {
        if (ExternalAddress is not null || ServerTask is { IsFaulted: false } || PlatformConfigMgr.IsBuiltIn)
            return;

        var opening = SaveFileTask = Task.Run(static () => OpenSaveFile(Path.Combine(Folder, "save.json")));
        var starting = ServerTask = Task.Run(async () =>
            new Practice(await opening, isApart: AcceptsOtherProcesses)
            {
                // The region is only known once the game has read its configuration.
                Game =
                {
                    AllowsGmCommands = GameCoreConfig.DeveloperTools,
                    AcceptsAnyVersion = true,
                    ClientRegion = static () => $"{BaseConfigInfo.LocalAreaType}",
                },
            });
        PlatformConfigMgr.LocalServerConfig = platform => starting.GetAwaiter().GetResult().PlatformInfo(platform);
    }

    public static void Stop()
    {
        Running?.Dispose();
        SaveFileTask = null;
        ServerTask = null;
    }

    /// <summary>Removes the secret path of the server in this process from a line for the log.</summary>
    public static string HideSecretPath(string line) =>
        ServerTask is { IsCompletedSuccessfully: true, Result: var server } ? line.Replace(server.Address, server.Game.WebAddress) : line;

    /// <summary>Opens the save file. Retries for two seconds, because after a restart the old process may still hold it.</summary>
    private static async Task<SaveFile> OpenSaveFile(string path)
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
