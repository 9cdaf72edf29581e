using Engine;

namespace Q9Game;

/// <summary>Texts that stay on the device. A mini-game keeps them with its host, which would clear the game's own files.</summary>
internal static class KeptText
{
    public static string GetOrMake(string key, Func<string> make)
    {
        var isHosted = MiniGameLib.IsMiniGame();
        if ((isHosted ? MiniGameLib.GetStorageSync(key) : Preferences.Get(key)) is { Length: > 0 } known) return known;
        var text = make();
        if (isHosted) MiniGameLib.SetStorageSync(key, text);
        else Preferences.Set(key, text);
        return text;
    }
}
