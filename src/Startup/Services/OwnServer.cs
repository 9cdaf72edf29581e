using Engine;
using PracticeServer;

namespace Q9Game;

/// <summary>Serves a game that has no other server. It lives in the game's process, so it ends with it, however that ends.</summary>
public static class OwnServer
{
    private static Task<Practice>? s_starting;

    /// <summary>Null when the game has another one.</summary>
    public static Practice? Running => s_starting?.GetAwaiter().GetResult();

    /// <summary>Begins beside the launcher, and is waited for when the login needs it.</summary>
    public static void Start()
    {
        if (s_starting is not null || BaseConfigInfo.VerCheckUrl.Length > 0) return;
        var starting = s_starting = Task.Run(static () => Practice.InFolder(Path.Combine(App.SaveFolder, "practice")));
        PlatformConfigMgr.OwnServer = platform => starting.GetAwaiter().GetResult().PlatformInfo(platform);
    }

    public static void Stop() => Running?.Dispose();
}
