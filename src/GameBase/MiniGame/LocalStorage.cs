using Engine;

namespace Q9Game;

/// <summary>Text values stored on the device. A mini-game uses the host's storage, because the host can delete the game's files.</summary>
public static class LocalStorage
{
    public static string Get(string key) => MiniGameLib.IsMiniGame() ? MiniGameLib.GetStorageSync(key) : Preferences.Get(key);

    public static void Set(string key, string text)
    {
        if (MiniGameLib.IsMiniGame())
            MiniGameLib.SetStorageSync(key, text);
        else
            Preferences.Set(key, text);
    }

    public static string GetOrCreate(string key, Func<string> make)
    {
        if (Get(key) is { Length: > 0 } known)
            return known;

        var text = make();
        Set(key, text);
        return text;
    }
}
