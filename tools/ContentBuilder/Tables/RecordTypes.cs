using ProtoBase;

namespace ContentBuilder;

/// <summary>Finds the record classes of a table by its name. The client and the battle may each have one.</summary>
internal static class RecordTypes
{
    /// <summary>Tables that use the record class of another table.</summary>
    private static readonly Dictionary<string, string> s_sharedRecords = new() { ["StartupTextConfig"] = nameof(ResDef.TarvTextConfig) };

    private static readonly ILookup<string, Type> s_types = Code.Assemblies
        .SelectMany(a => a.GetExportedTypes())
        .Where(t => t.IsAssignableTo(typeof(BProtoBaseStruct)) && !t.IsAssignableTo(typeof(ProtoBaseMessage)))
        .Where(t => t.Namespace is not "net")
        .ToLookup(t => t.Name);

    public static IEnumerable<Type> FindByTable(string table) => s_types[s_sharedRecords.GetValueOrDefault(table, table)];

    /// <summary>Whether the record is the battle's. It has tables of its own, so that changes to the client's don't affect recorded battles.</summary>
    public static bool IsOfBattle(Type type) => type.Namespace == nameof(BattleCore);
}
