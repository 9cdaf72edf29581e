using System.Text.Json.Nodes;
using net;

namespace PracticeServer;

/// <summary>Finds the class of a saved record by its name in the save file.</summary>
public static class RecordTypes
{
    private static readonly ILookup<string, Type> s_own = typeof(Role).Assembly.GetTypes().ToLookup(SavedAsAttribute.NameOf);

    /// <returns>The class; null for a record that no feature uses any more, which is kept unchanged.</returns>
    public static Type? Find(string name, JsonNode? record)
    {
        if (name.Split(' ') is not [var dated, _])
            return FindPlain(name, record);

        return FindPlain(dated, (record as JsonObject)?["Record"]) is { } type ? typeof(Role.Dated<>).MakeGenericType(type) : null;
    }

    /// <summary>Among classes with the same name, finds the one that has most of the record's fields.</summary>
    private static Type? FindPlain(string name, JsonNode? record) =>
        s_own[name].Where(static type => type is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false } && type.GetConstructor([]) is not null)
            .MaxBy(type => (record as JsonObject)?.Count(field => type.GetMember(field.Key).Length > 0) ?? 0)
        ?? typeof(CSPkg).Assembly.GetType($"{nameof(net)}.{name}");
}
