using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace PracticeServer;

/// <summary>Keeps the fields of saved records that only a later version has, so that it finds them again after an earlier one has saved.</summary>
internal static class LaterFields
{
    /// <summary>The fields by the record that they were read with: the records have no common base that could hold them.</summary>
    private static readonly ConditionalWeakTable<object, Dictionary<string, JsonElement>> s_byRecord = [];

    /// <summary>Changes how records are read and written; for <see cref="DefaultJsonTypeInfoResolver.Modifiers"/>.</summary>
    public static void Keep(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object || type.Type.IsValueType || type.Type.Assembly != typeof(Role).Assembly)
            return;

        var rest = type.CreateJsonPropertyInfo(typeof(Dictionary<string, JsonElement>), nameof(LaterFields));
        rest.IsExtensionData = true;
        rest.Get = static record => s_byRecord.TryGetValue(record, out var fields) ? fields : null;
        rest.Set = static (record, fields) => s_byRecord.AddOrUpdate(record, (Dictionary<string, JsonElement>)fields!);
        type.Properties.Add(rest);
    }
}
