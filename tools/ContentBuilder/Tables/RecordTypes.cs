using ProtoBase;

namespace ContentBuilder;

/// <summary>Finds the record classes of a table by its name: the client's, the battle's, or both.</summary>
internal static class RecordTypes
{
    /// <summary>The launcher's two text tables have the same rows.</summary>
    private static readonly Dictionary<string, string> s_sharedRecords = new() { ["StartupTextConfig"] = nameof(ResDef.TarvTextConfig) };

    private static readonly ILookup<string, Type> s_types = Code.Assemblies
        .SelectMany(a => a.GetExportedTypes())
        .Where(t => t.IsAssignableTo(typeof(BProtoBaseStruct)) && !t.IsAssignableTo(typeof(ProtoBaseMessage)))
        .Where(t => t.Namespace is not "net")
        .ToLookup(t => t.Name);

    public static IEnumerable<Type> Of(string table) => s_types[s_sharedRecords.GetValueOrDefault(table, table)];

    /// <summary>The battle reads tables of its own, so that no change of the client's touches a recorded fight.</summary>
    public static bool IsOfBattle(Type type) => type.Namespace == nameof(BattleCore);
}
