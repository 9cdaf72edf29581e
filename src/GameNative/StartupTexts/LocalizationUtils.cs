using System.Globalization;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Determines the language at the start and stores it for the game logic in <see cref="LocalizationHelper"/>.</summary>
public sealed class LocalizationUtils : BSingleton<LocalizationUtils>
{
    private const string c_baseSign = "cn", c_traditionalSign = "gat";

    /// <summary>Whether the texts of another language than the base language are used.</summary>
    public bool NeedTranslate { get; private set; }

    public string CurrentLanguageSign { get; private set; } = c_baseSign;

    public void Init()
    {
        var isMulti = DPlatform.IsPcOrEditorPlatform() || DZorLib.GetSdkCfg("ClientIsSupportMulti") == "1";
        CurrentLanguageSign = LanguageCandidates().FirstOrDefault(HasTexts) ?? c_baseSign;
        NeedTranslate = isMulti && CurrentLanguageSign != c_baseSign;
        LocalizationHelper.ClientIsSupportMulti = isMulti;
        LocalizationHelper.NeedTranslate = NeedTranslate;
        LocalizationHelper.CurrentLanguageSign = CurrentLanguageSign;
        WebRequest.Language = CurrentLanguageSign switch { c_baseSign => "zh", c_traditionalSign => "zh-Hant", var sign => sign };
    }

    /// <summary>Language codes by priority: the player's choice, the device's and the build's.</summary>
    private static IEnumerable<string> LanguageCandidates()
    {
        var deviceSign = SignOf(App.Language);
        return [LanguageSetting.ReadSign(), deviceSign, deviceSign == c_traditionalSign ? c_baseSign : "", DZorLib.GetSdkCfg("LanguageSign")];
    }

    private static bool HasTexts(string sign) =>
        sign == c_baseSign || (sign.Length > 0 && Assets.Load<DataAsset>($"Config/ResBin_{sign}/StartupTextConfig") is not null);

    /// <returns>The game's code for a language; empty if the game doesn't support it.</returns>
    private static string SignOf(string language)
    {
        var parts = language.Split('-', '_');
        return parts[0].ToLower(CultureInfo.InvariantCulture) switch
        {
            "zh" => parts.Any(static p => p is "Hant" or "TW" or "HK" or "MO") ? c_traditionalSign : c_baseSign,
            "en" => "en",
            "th" => "th",
            _ => "",
        };
    }
}
