using System.Globalization;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The language that the launcher speaks. It is found before any table can be read.</summary>
public sealed class LocalizationUtils : BSingleton<LocalizationUtils>
{
    private const string c_baseSign = "cn";

    /// <summary>Texts of another language than the base one are wanted.</summary>
    public bool NeedTranslate { get; private set; }

    public string CurrentLanguageSign { get; private set; } = c_baseSign;

    public void Init()
    {
        var sign = SignOf(App.Language);
        CurrentLanguageSign = sign.Length > 0 ? sign : c_baseSign;
        NeedTranslate = DPlatform.IsPcOrEditorPlatform() && sign.Length > 0 && sign != c_baseSign;
    }

    /// <returns>Empty for a language that the game doesn't speak.</returns>
    private static string SignOf(string language)
    {
        var parts = language.Split('-', '_');
        return parts[0].ToLower(CultureInfo.InvariantCulture) switch
        {
            "zh" => parts.Any(static p => p is "Hant" or "TW" or "HK" or "MO") ? "gat" : c_baseSign,
            "en" => "en",
            "th" => "th",
            _ => "",
        };
    }
}
