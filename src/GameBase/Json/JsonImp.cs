/*
 * Converts between JSON text and trees of DJsonData with System.Text.Json. Deserialize parses the
 * text, and Read copies it recursively into lists, dictionaries and plain values. Serialize takes
 * the list or dictionary out of a node and lets Write go through it recursively. Both directions
 * have to agree on the stored types: long, float, double, bool, string, null and nested DJsonData.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Q9Game;

/// <inheritdoc cref="DJson"/>
public sealed class JsonImp : IJson
{
    private const char c_byteOrderMark = '\uFEFF';

    private static readonly JsonWriterOptions s_options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public DJsonData? Deserialize(string text)
    {
        try
        {
            // The parser rejects a leading byte order mark, so it is removed first. Read copies
            // all values before the document is disposed.
            using var document = JsonDocument.Parse(text.Trim(c_byteOrderMark));
            // A lone value such as 5 or "a" is valid JSON but not a DJsonData, so the result is
            // null.
            return Read(document.RootElement) as DJsonData;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string? Serialize(DJsonData node)
    {
        if (node.GetJsonDataObject() is not { } values)
            return null;

        using var text = new MemoryStream();
        // The writer buffers its output; disposing it here flushes the rest to the stream before
        // the text is read below.
        using (var writer = new Utf8JsonWriter(text, s_options))
            Write(writer, values);

        // GetBuffer can be longer than the content, so the length limits what is decoded.
        return System.Text.Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    /// <summary>
    /// Numbers become long if possible: 5 gives a long, 1.5 and integers beyond the range of long
    /// give a double.
    /// </summary>
    private static object? Read(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Object => ReadTable(value),
        JsonValueKind.Array => new DJsonData([.. value.EnumerateArray().Select(Read)]),
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number => value.TryGetInt64(out var whole) ? (object)whole : value.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    private static DJsonData ReadTable(JsonElement table)
    {
        // Assigning by index lets the last of several equal keys win: {"a":1,"a":2} gives 2. Add
        // would throw.
        var values = new Dictionary<string, object?>();
        foreach (var property in table.EnumerateObject())
            values[property.Name] = Read(property.Value);

        return new(values);
    }

    private static void Write(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case DJsonData node:
                // Unwraps a nested node; one to which nothing was added holds null and is written
                // as null.
                Write(writer, node.GetJsonDataObject());
                break;
            case Dictionary<string, object?> table:
                writer.WriteStartObject();
                foreach (var (key, item) in table)
                {
                    writer.WritePropertyName(key);
                    Write(writer, item);
                }

                writer.WriteEndObject();
                break;
            case List<object?> array:
                writer.WriteStartArray();
                foreach (var item in array)
                    Write(writer, item);

                writer.WriteEndArray();
                break;
            case long number:
                writer.WriteNumberValue(number);
                break;
            // Floats have their own case because widening would show rounding digits: 0.1f is
            // written as 0.1, not as 0.10000000149011612.
            case float number:
                writer.WriteNumberValue(number);
                break;
            case double number:
                writer.WriteNumberValue(number);
                break;
            case bool flag:
                writer.WriteBooleanValue(flag);
                break;
            default:
                // Writes strings, and null as the JSON literal null. A value of a type without a
                // case above, such as int, fails in the cast.
                writer.WriteStringValue((string?)value);
                break;
        }
    }
}
