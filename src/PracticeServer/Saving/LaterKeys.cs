using System.Text.Json;
using System.Text.Json.Serialization;

namespace PracticeServer;

/// <summary>
/// Keeps the entries of saved tables whose key, a value of an enumeration, only a later version has. The unknown name gets a value of its own until it is
/// written again.
/// </summary>
internal sealed class LaterKeys : JsonConverterFactory
{
    /// <summary>Value of the first unknown name, higher than those of all enumerations.</summary>
    private const int c_firstUnknown = 1_000_000;

    /// <summary>Smaller types have no room for the values of unknown names.</summary>
    public override bool CanConvert(Type type) => type.IsEnum && type.GetEnumUnderlyingType() == typeof(int);

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(type))!;

    private sealed class Converter<T> : JsonConverter<T> where T : struct, Enum
    {
        private static readonly JsonConverter<T> s_plain = (JsonConverter<T>)JsonSerializerOptions.Default.GetConverter(typeof(T));
        private static readonly List<string> s_unknown = [];

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => s_plain.Read(ref reader, type, options);

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => s_plain.Write(writer, value, options);

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var name = reader.GetString()!;
            if (Enum.TryParse<T>(name, out var value))
                return value;

            lock (s_unknown)
            {
                if (!s_unknown.Contains(name))
                    s_unknown.Add(name);

                return (T)Enum.ToObject(typeof(T), c_firstUnknown + s_unknown.IndexOf(name));
            }
        }

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
        {
            lock (s_unknown)
                writer.WritePropertyName(s_unknown.ElementAtOrDefault(Convert.ToInt32(value) - c_firstUnknown) ?? $"{value}");
        }
    }
}
