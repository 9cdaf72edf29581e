using BattleCore;
using ProtoBase;

namespace ContentBuilder;

/// <summary>Writes each table of content/tables for the client and for the battle, in every language it has texts in.</summary>
internal static class ConfigTables
{
    public static void Write(Build build)
    {
        foreach (var table in TableSource.ReadAll(build))
        {
            Write(build, table);
        }
    }

    private static void Write(Build build, TableSource table)
    {
        var records = RecordTypes.Of(table.Name).ToArray();
        foreach (var row in table.Rows.Concat(table.Translations.Values.SelectMany(t => t)).DistinctBy(r => r.File))
        {
            ReportUnknown(build, table.Name, row, records);
        }

        foreach (var record in records)
        {
            Write(build, table.Name, RecordTypes.IsOfBattle(record) ? "ResBin_fp" : "ResBin", record, table.Rows);
            if (RecordTypes.IsOfBattle(record))
            {
                continue;
            }

            foreach (var (language, texts) in table.Translations)
            {
                Write(build, table.Name, $"ResBin_{language}", record, Translation.Apply(build, table.Rows, texts, record));
            }
        }
    }

    private static void ReportUnknown(Build build, string table, TableRow row, Type[] records)
    {
        if (records.Length == 0)
        {
            build.Report(row.File, 1, $"no record class is called {table}");
            return;
        }

        foreach (var column in row.Cells.Keys.Where(c => !records.Any(r => RecordFiller.HasField(r, c))))
        {
            build.Report(row.File, 1, $"{table} has no field {column}");
        }
    }

    private static void Write(Build build, string table, string folder, Type record, List<TableRow> rows)
    {
        var file = new TableFile();
        foreach (var row in rows)
        {
            file.Add(Fill(build, record, TextArguments.Add(build, row, record)));
        }

        build.Write($"Config/{folder}/{table}.bytes", file.ToBytes());
    }

    private static BProtoBaseStruct Fill(Build build, Type type, TableRow row)
    {
        var record = (BProtoBaseStruct)Activator.CreateInstance(type)!;
        foreach (var (column, text) in row.Cells.Where(c => RecordFiller.HasField(type, c.Key)))
        {
            try
            {
                RecordFiller.Set(record, column, text);
            }
            catch (Exception e) when (e is FormatException or OverflowException)
            {
                build.Report(row.File, row.Line, $"{column} \"{text}\": {e.Message}");
            }
        }

        return record;
    }
}
