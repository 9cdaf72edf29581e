/*
 * Builds the tables in two passes: all sources are read, filled and written first, and the checks
 * in s_checks then get the complete list. For each source, one Write overload finds the record
 * classes, compares the columns with them and calls the last overload, which fills one record per
 * row, packs them into a file and returns a Table. Translated files are written only for records
 * that aren't the battle's, and their tables aren't returned, so s_checks sees the untranslated
 * rows. A cell that can't be read is reported and the build goes on, which lets one run show many
 * problems.
 */
using System.Collections;
using System.Reflection;
using ProtoBase;

namespace ContentBuilder;

/// <summary>Writes each table of content/tables for the client, in all its languages, and for the battle. Then checks them.</summary>
internal static class ConfigTables
{
    private static readonly Action<Build, IReadOnlyList<Table>>[] s_checks =
    [
        DuplicateKeys.Check, ForeignKeys.Check, StageCounts.Check, MapBorders.Check, WatchedWaves.Check, SkillDisplays.Check, MapLayouts.Check,
        MissingSprites.Check,
    ];

    public static void Write(Build build)
    {
        var sources = TableSource.ReadAll(build).ToArray();
        var languages = sources.SelectMany(static source => source.Translations.Keys).Distinct().ToArray();
        foreach (var source in sources)
        {
            // A language counts as soon as one table has a file for it. Tables without such a file
            // never get to the translated branch of Write, so their Chinese texts are reported
            // here: with only GoodsConfig.en.csv, all other tables are checked for "en".
            foreach (var language in languages.Except(source.Translations.Keys))
                MissingTranslations.Check(build, language, source.Rows);
        }

        // ToArray makes the writing happen once and now. Left lazy, the query would write the
        // files again each time a check went through it.
        var tables = sources.SelectMany(source => Write(build, source)).ToArray();
        foreach (var check in s_checks)
            check(build, tables);
    }

    private static List<Table> Write(Build build, TableSource source)
    {
        var records = RecordTypes.FindByTable(source.Name).ToArray();
        ReportUnknownColumns(build, source, records);
        ReportFieldsOnlyOfBattle(build, source, records);
        var tables = new List<Table>();
        foreach (var record in records)
        {
            var isOfBattle = RecordTypes.IsOfBattle(record);
            tables.Add(Write(build, source, isOfBattle ? "ResBin_fp" : "ResBin", record, source.Rows));
            foreach (var (language, texts) in isOfBattle ? [] : source.Translations)
            {
                // Apply keeps rows that have no translation, so the check after it finds their
                // Chinese texts.
                var rows = Translation.Apply(build, source.Rows, texts, record);
                MissingTranslations.Check(build, language, rows);
                Write(build, source, $"ResBin_{language}", record, rows);
            }
        }

        return tables;
    }

    private static void ReportUnknownColumns(Build build, TableSource source, Type[] records)
    {
        foreach (var (file, column) in source.Columns)
        {
            // Only the part before the first dot is looked up. A wrong name after it comes up in
            // RecordFiller.Set, once for each row that fills the column.
            if (!records.Any(r => RecordFiller.HasField(r, column)))
                build.Report(file, 1, records.Length == 0 ? $"no record class is called {source.Name}" : $"{source.Name} has no field {column}");
        }
    }

    /// <summary>One column fills a field of both records. With its name changed in only one, the battle would read 0.</summary>
    private static void ReportFieldsOnlyOfBattle(Build build, TableSource source, Type[] records)
    {
        if (records.FirstOrDefault(static r => !RecordTypes.IsOfBattle(r)) is not { } ofClient)
            return;

        foreach (var field in records.Where(RecordTypes.IsOfBattle).SelectMany(static r => r.GetFields(BindingFlags.Public | BindingFlags.Instance)))
        {
            if (!RecordFiller.HasField(ofClient, field.Name))
                build.Report(source.Columns[0].File, 1, $"the battle's {source.Name} has a field {field.Name}, but the client's hasn't");
        }
    }

    private static Table Write(Build build, TableSource source, string folder, Type record, List<TableRow> rows)
    {
        var file = new TableFile();
        var records = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(record))!;
        // Rows and records must keep the same order and number, because the checks pair them by
        // position.
        foreach (var row in rows)
        {
            var filled = FillRecord(build, record, TextArguments.AddCount(build, row, record));
            records.Add(filled);
            file.Add(filled);
        }

        build.Write($"Config/{folder}/{source.Name}.bytes", file.ToBytes());
        // Find gives a default tuple with a null Name when no column fits, hence the "".
        var firstColumn = source.Columns.Find(c => RecordFiller.HasField(record, c.Name)).Name ?? "";
        return new Table(source.Name, record, firstColumn, rows, records);
    }

    private static BProtoBaseStruct FillRecord(Build build, Type type, TableRow row)
    {
        var record = (BProtoBaseStruct)Activator.CreateInstance(type)!;
        foreach (var (column, text) in row.Cells.Where(c => RecordFiller.HasField(type, c.Key)))
        {
            // One bad cell doesn't stop the others of its row from being read. Exceptions of other
            // kinds end the build.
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
