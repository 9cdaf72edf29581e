using System.Text.Json;
using System.Text.Json.Serialization;

namespace PracticeServer;

/// <summary>
/// Reads and writes deeds: as names where they are keys, else as numbers. A name that only a later version knows gets a number of its own until it is written
/// again.
/// </summary>
internal sealed class DeedConverter : JsonConverter<Deed>
{
    /// <summary>Number of the first unknown name, higher than those of all deeds.</summary>
    private const int c_firstUnknown = 1_000_000;

    private static readonly List<string> s_unknown = [];

    public override Deed Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => (Deed)reader.GetInt32();

    public override void Write(Utf8JsonWriter writer, Deed deed, JsonSerializerOptions options) => writer.WriteNumberValue((int)deed);

    public override Deed ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var name = reader.GetString()!;
        if (Enum.TryParse<Deed>(name, out var deed) && Enum.IsDefined(deed))
            return deed;

        lock (s_unknown)
        {
            if (!s_unknown.Contains(name))
                s_unknown.Add(name);

            return (Deed)(c_firstUnknown + s_unknown.IndexOf(name));
        }
    }

    public override void WriteAsPropertyName(Utf8JsonWriter writer, Deed deed, JsonSerializerOptions options)
    {
        lock (s_unknown)
            writer.WritePropertyName((int)deed < c_firstUnknown ? $"{deed}" : s_unknown[(int)deed - c_firstUnknown]);
    }
}
