using System.Collections;
using System.Reflection;
using BattleCore;
using ProtoBase;
using ResDef;

namespace ContentBuilder;

/// <summary>A key that comes twice would cost the game the rest of its table. The game's own tables tell what their keys are.</summary>
internal static class RepeatedKeys
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        BattleCoreMgr.RegDriver(DispatchProxy.Create<IBattleCoreDriver, NoFiles>());
        foreach (var keyed in Code.Assemblies.SelectMany(a => a.GetTypes()).SelectMany(TablesOf).Concat(UnkeyedTables()))
        {
            foreach (var table in tables.Where(t => t.Record == keyed.RecordType))
            {
                Check(build, keyed, table);
            }
        }
    }

    private static void Check(Build build, ITable keyed, Table table)
    {
        var (rows, records) = (table.Rows.ToList(), (IList)Activator.CreateInstance(table.Records.GetType(), table.Records)!);
        while (keyed.FindRepeated(records) is var repeated and >= 0)
        {
            build.Report(rows[repeated].File, rows[repeated].Line, $"an earlier row of {table.Name} has the same key");
            rows.RemoveAt(repeated);
            records.RemoveAt(repeated);
        }
    }

    /// <summary>The game reads these row by row, and a later one silently replaces an earlier one.</summary>
    private static ITable[] UnkeyedTables() =>
    [
        new Q9Game.ResDictionary<int, ResDef.FuncParamConfig>(row => row.FuncID),
        new Q9Game.ResDictionary<long, ResDef.BuffConfig>(row => row.BuffID),
        new Q9Game.ResDictionary<(int, int), ExtraAttrCfg>(row => (row.PlanID, row.AttrIdx)),
        new Q9Game.ResDictionary<uint, TarvTextConfig>(row => row.ID),
        new Q9Game.ResDictionary<uint, TarvColorConfig>(row => row.ID),
    ];

    private static IEnumerable<ITable> TablesOf(Type manager)
    {
        var fields = manager.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(f => f.FieldType.IsAssignableTo(typeof(ITable)))
            .ToArray();
        if (fields.Length == 0 || manager.IsAbstract || manager.ContainsGenericParameters || manager.GetConstructor([]) is null)
        {
            return [];
        }

        var made = Activator.CreateInstance(manager);
        return fields.Select(f => (ITable)f.GetValue(made)!);
    }

    /// <summary>Some read a table as soon as they are made; they needn't here.</summary>
    public class NoFiles : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? method, object?[]? args) => null;
    }
}
