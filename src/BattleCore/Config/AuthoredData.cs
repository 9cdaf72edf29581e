using System.Text.Json;
using System.Text.Json.Serialization;

namespace BattleCore;

/// <summary>
/// Reads what designers write for battles: JSON with the names of fields and values. What isn't said keeps its default.
/// Numbers are read exactly, so that every machine gets the same ones.
/// </summary>
public static class AuthoredData
{
    private static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(), new FPConverter() },
    };

    /// <summary>Throws a <see cref="JsonException"/> that names the place of an error.</summary>
    public static T Read<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize<T>(json, s_options) ?? throw new JsonException("there is no data");

    private sealed class FPConverter : JsonConverter<FP>
    {
        public override FP Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => (FP)reader.GetDecimal();

        public override void Write(Utf8JsonWriter writer, FP value, JsonSerializerOptions options) => writer.WriteNumberValue(value.AsFloat());
    }
}
