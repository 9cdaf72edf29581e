using System.Text.Json;
using System.Text.Json.Serialization;

namespace BattleCore;

/// <summary>
/// Reads JSON files that designers write for battles, with the names of the fields. Missing fields keep their defaults. Numbers
/// are read as decimals, so that every machine gets the same values.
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

    /// <summary>Throws a <see cref="JsonException"/> with the position of an error.</summary>
    public static T Read<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize<T>(json, s_options) ?? throw new JsonException("there is no data");

    private sealed class FPConverter : JsonConverter<FP>
    {
        public override FP Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => (FP)reader.GetDecimal();

        public override void Write(Utf8JsonWriter writer, FP value, JsonSerializerOptions options) => writer.WriteNumberValue(value.AsFloat());
    }
}
