/*
 * Each file name in content/SkillDisp goes into a set of ids while the file is read, and the
 * SkillDispID numbers of the built records are then looked up in that set.
 */
using System.Globalization;
using BattleCore;

namespace ContentBuilder;

/// <summary>Checks that the files of content/SkillDisp can be read, and that each SkillDispID of a skill has one.</summary>
internal static class SkillDisplays
{
    private const string c_folder = "content/SkillDisp";

    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        // An id of 0 passes without a file.
        var known = new HashSet<long> { 0 };
        foreach (var file in build.Find(c_folder, "*.json"))
        {
            // The file name without its extension must be a whole number, since nothing here
            // catches a failed parse.
            known.Add(long.Parse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture));
            BattleJson.Read<SkillDispData>(build, file);
        }

        foreach (var table in tables.Where(t => Table.HasPath(t.Record, nameof(SkillBaseConfg.SkillDispID))))
        {
            foreach (var (row, record) in table.Rows.Zip(table.Records.Cast<object>()))
            {
                foreach (var id in Table.NumbersIn(record, nameof(SkillBaseConfg.SkillDispID)).Where(id => !known.Contains(id)))
                    build.Report(row.File, row.Line, $"there is no {c_folder}/{id}.json");
            }
        }
    }
}
