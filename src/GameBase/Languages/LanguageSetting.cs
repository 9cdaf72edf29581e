using System.Text.Json;
using Engine;

namespace ZorGame;

/// <summary>The language that the player has chosen, kept on the device for the next start.</summary>
public static class LanguageSetting
{
    private static string FilePath => Path.Combine(App.SaveFolder, "LanguageSetting", "LanguageInfo.bytes");

    /// <summary>Empty when nothing sound is kept: the sign becomes part of folders' names and of addresses.</summary>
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

    private sealed record Choice(int LanguageType, string? LanguageSign);
}
