/*
 * Reads pairs of columns from the link list and checks the data against them. For each pair it
 * first makes sure that the named columns exist, then gathers the ids of the target tables and
 * compares the numbers of each source row with them. Problems of a link are reported at its own
 * line, those of data at the row concerned.
 */
namespace ContentBuilder;

/// <summary>
/// Checks the foreign keys that content/links.csv lists: each must be the id of a row in the other table, and no row may be its own
/// descendant.
/// </summary>
internal static class ForeignKeys
{
    private const string c_file = "links.csv";

    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        foreach (var link in build.Find("content", c_file).SelectMany(f => TableSource.ReadRows(build, f)))
            Check(build, tables, link.Cells["From"], link.Cells["To"], problem => build.Report(link.File, link.Line, problem));
    }

    private static void Check(Build build, IReadOnlyList<Table> tables, string from, string to, Action<string> report)
    {
        var (name, path) = Split(from);
        // Several targets may be separated by "|", and an id is valid when any one of them has it.
        var targets = to.Split('|').Select(Split).ToArray();
        foreach (var (table, column) in targets.Append((name, path)))
        {
            if (!RecordTypes.FindByTable(table).Any(r => Table.HasPath(r, column)))
            {
                report($"there is no {table}.{column}");
                return;
            }
        }

        foreach (var table in tables.Where(t => t.Name == name && Table.HasPath(t.Record, path)))
        {
            // The ids are gathered anew for each source table, because tables of the same name may
            // differ in whether they belong to battle.
            var known = targets.SelectMany(t => IdsOf(tables, t, RecordTypes.IsOfBattle(table.Record))).ToHashSet();
            foreach (var (row, record) in table.Rows.Zip(table.Records.Cast<object>()))
            {
                // An id of 0 counts as no reference.
                foreach (var id in Table.NumbersIn(record, path).Where(id => id != 0 && !known.Contains(id)))
                    build.Report(row.File, row.Line, $"{path} {id} names no row of {to}");
            }

            // A circle is looked for only when the sole target is the table itself.
            if (targets is [var (target, key)] && target == name)
                CyclicRows.Check(build, table, key, path);
        }
    }

    private static IEnumerable<long> IdsOf(IReadOnlyList<Table> tables, (string Name, string Column) target, bool ofBattle)
    {
        var all = tables.Where(t => t.Name == target.Name && Table.HasPath(t.Record, target.Column)).ToArray();
        // Prefers the table on the same side as the source and otherwise takes the first. If there
        // is none, no id is known, and every id other than 0 is reported unless another target has
        // it.
        var table = all.FirstOrDefault(t => RecordTypes.IsOfBattle(t.Record) == ofBattle) ?? all.FirstOrDefault();
        return (table?.Records ?? Array.Empty<object>()).Cast<object>().SelectMany(r => Table.NumbersIn(r, target.Column));
    }

    /// <summary>
    /// Only the first dot separates, so "A.B.C" is table A with the path B.C.
    /// </summary>
    private static (string Table, string Column) Split(string place) => place.Split('.', 2) is [var table, var column] ? (table, column) : (place, "");
}
