using System.Reflection;
using BattleCore;
using ProtoBase;

namespace ContentBuilder;

/// <summary>
/// Reports duplicate keys: with one the game would hide a row or skip the rest of the table. The key is the one by which the game's
/// table managers index the rows. For tables without a manager it is the first column, or the columns that content/keys.csv names.
/// </summary>
internal static class DuplicateKeys
{
    private const string c_file = "keys.csv";

    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        BattleCoreMgr.RegDriver(DispatchProxy.Create<IBattleCoreDriver, NoFiles>());
        var inGame = Code.Assemblies.SelectMany(a => a.GetTypes()).SelectMany(TablesOf).ToLookup(t => t.RecordType);
        var listed = ReadKeys(build);
        foreach (var table in tables.Where(t => t.Records.Count > 0))
        {
            var keyed = inGame[table.Record].Where(t => t.KeyOf(table.Records[0]!) is not null).ToArray();
            foreach (var own in keyed)
                Check(build, table, "key", own.KeyOf);

            var columns = (listed.GetValueOrDefault(table.Name) ?? [table.FirstColumn]).Where(c => Table.HasPath(table.Record, c)).ToArray();
            if (keyed.Length == 0 && columns.Length > 0)
                Check(build, table, string.Join(", ", columns), row => string.Join('\n', columns.SelectMany(c => Table.ValuesIn(row, c))));
        }
    }

    private static void Check(Build build, Table table, string key, Func<object, object?> keyOf)
    {
        var known = new HashSet<object?>();
        foreach (var (row, record) in table.Rows.Zip(table.Records.Cast<object>()))
        {
            if (!known.Add(keyOf(record)))
                build.Report(row.File, row.Line, $"an earlier row of {table.Name} has the same {key}");
        }
    }

    private static Dictionary<string, string[]> ReadKeys(Build build)
    {
        var keys = new Dictionary<string, string[]>();
        foreach (var row in build.Find("content", c_file).SelectMany(f => TableSource.ReadRows(build, f)))
        {
            var (table, columns) = (row.Cells["Table"], row.Cells.GetValueOrDefault("Key")?.Split(';') ?? []);
            keys[table] = columns;
            foreach (var unknown in columns.Where(c => !RecordTypes.FindByTable(table).Any(r => Table.HasPath(r, c))))
                build.Report(row.File, row.Line, $"there is no {table}.{unknown}");
        }

        return keys;
    }

    private static IEnumerable<ITable> TablesOf(Type manager)
    {
        var fields = manager.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(f => f.FieldType.IsAssignableTo(typeof(ITable)))
            .ToArray();
        if (fields.Length == 0 || manager.IsAbstract || manager.ContainsGenericParameters || manager.GetConstructor([]) is null)
            return [];

        var made = Activator.CreateInstance(manager);
        return fields.Select(f => (ITable)f.GetValue(made)!);
    }

    /// <summary>Battle driver without files, since some managers read their tables in the constructor.</summary>
    public class NoFiles : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? method, object?[]? args) => null;
    }
}
