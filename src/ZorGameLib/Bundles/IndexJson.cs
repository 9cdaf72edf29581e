using System.Text.Json;

namespace ZorGame;

/// <summary>
/// Reads the JSON of index files and of the update service. Whole numbers are those without a point; what is missing or of
/// another type reads as nothing.
/// </summary>
public static class IndexJson
{
    /// <returns>Null when the text isn't JSON.</returns>
    public static JsonElement? Parse(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
            using var document = JsonDocument.Parse(text);
            return document.RootElement.Clone();
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <returns>Null when the text isn't a JSON object.</returns>
    public static JsonElement? ParseObject(string? text) => Parse(text) is { ValueKind: JsonValueKind.Object } json ? json : null;

    public static string? Text(this JsonElement json, string key) =>
        json.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;

    public static long Number(this JsonElement json, string key) => json.TryGetProperty(key, out var value) && value.IsWhole(out var number) ? number : 0;

    public static bool IsWhole(this JsonElement value, out long number)
    {
        number = 0;
        return value.ValueKind == JsonValueKind.Number && value.TryGetInt64(out number);
    }

    /// <summary>The elements of an array; none for anything else.</summary>
    public static IEnumerable<JsonElement> Items(this JsonElement json) => json.ValueKind == JsonValueKind.Array ? json.EnumerateArray() : [];

    public static IEnumerable<JsonElement> Items(this JsonElement json, string key) => json.TryGetProperty(key, out var value) ? value.Items() : [];

    /// <summary>The texts of an array that aren't empty.</summary>
    public static IEnumerable<string> Texts(this JsonElement json) =>
        json.Items().Where(static i => i.ValueKind == JsonValueKind.String).Select(static i => i.GetString()!).Where(static t => t.Length > 0);
}
