using System.Globalization;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Finds the language of this run, before any table can be read, and tells it to the game logic that starts later.</summary>
public sealed class LocalizationUtils : BSingleton<LocalizationUtils>
{
    private const string c_baseSign = "cn";

    /// <summary>Texts of another language than the base one are wanted.</summary>
    public bool NeedTranslate { get; private set; }

    public string CurrentLanguageSign { get; private set; } = c_baseSign;

    public void Init()
    {
        string[] wishes = [LanguageSetting.ReadSign(), SignOf(App.Language), DZorLib.GetSdkCfg("LanguageSign")];
        var isMulti = DPlatform.IsPcOrEditorPlatform() || DZorLib.GetSdkCfg("ClientIsSupportMulti") == "1";
        CurrentLanguageSign = wishes.FirstOrDefault(static w => w.Length > 0) ?? c_baseSign;
        NeedTranslate = isMulti && CurrentLanguageSign != c_baseSign;
        LocalizationHelper.ClientIsSupportMulti = isMulti;
        LocalizationHelper.NeedTranslate = NeedTranslate;
        LocalizationHelper.CurrentLanguageSign = CurrentLanguageSign;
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
