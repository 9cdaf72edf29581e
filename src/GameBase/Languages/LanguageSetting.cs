using System.Text.Json;
using Engine;

namespace ZorGame;

/// <summary>Stores the player's language on the device.</summary>
public static class LanguageSetting
{
    private static string FilePath => Path.Combine(App.SaveFolder, "LanguageSetting", "LanguageInfo.bytes");

    /// <summary>Returns the stored language code; empty if there is none or it has invalid characters, as it is used in paths and URLs.</summary>
    public static string ReadSign()
    {
        try
        {
            var sign = JsonSerializer.Deserialize<Choice>(File.ReadAllBytes(FilePath))?.LanguageSign ?? "";
            return sign.All(static c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-') ? sign : "";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            return "";
        }
    }

    public static void Write(int languageType, string languageSign) =>
        SafeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(new Choice(languageType, languageSign)));

    /// <summary>The setting as it is saved.</summary>
    private sealed record Choice(int LanguageType, string? LanguageSign);
}
