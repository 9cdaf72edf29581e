using System.Text.Json;

namespace ZorGame;

/// <summary>
/// Helpers for reading the JSON of index files and of the update service. Missing values and values of another type are read as
/// null or 0.
/// </summary>
public static class IndexJson
{
    /// <returns>Null if the text isn't JSON.</returns>
    public static JsonElement? Parse(string? text) => Parse(text, out _);

    /// <param name="error">Why the text isn't JSON; null for an empty one.</param>
    public static JsonElement? Parse(string? text, out JsonException? error)
    {
        error = null;
        if (string.IsNullOrEmpty(text))
            return null;

        try
        {
            using var document = JsonDocument.Parse(text);
            return document.RootElement.Clone();
        }
        catch (JsonException e)
        {
            error = e;
            return null;
        }
    }

    /// <returns>Null if the text isn't a JSON object.</returns>
    public static JsonElement? ParseObject(string? text) => Parse(text) is { ValueKind: JsonValueKind.Object } json ? json : null;

    public static string? Text(this JsonElement json, string key) =>
        json.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;

    public static long Number(this JsonElement json, string key) => json.TryGetProperty(key, out var value) && value.IsWhole(out var number) ? number : 0;

    public static bool IsWhole(this JsonElement value, out long number)
    {
        number = 0;
        return value.ValueKind == JsonValueKind.Number && value.TryGetInt64(out number);
    }

    /// <summary>Returns the elements of an array; empty for other values.</summary>
    public static IEnumerable<JsonElement> Items(this JsonElement json) => json.ValueKind == JsonValueKind.Array ? json.EnumerateArray() : [];

    public static IEnumerable<JsonElement> Items(this JsonElement json, string key) => json.TryGetProperty(key, out var value) ? value.Items() : [];

    /// <summary>Returns the non-empty strings of an array.</summary>
    public static IEnumerable<string> Texts(this JsonElement json) =>
        json.Items().Where(static i => i.ValueKind == JsonValueKind.String).Select(static i => i.GetString()!).Where(static t => t.Length > 0);
}
