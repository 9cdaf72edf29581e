using System.Globalization;
using BattleCore;

namespace ContentBuilder;

/// <summary>What a skill does stands in content/SkillDisp, in a file of its own that must be readable and that a skill must find.</summary>
internal static class SkillDisplays
{
    private const string Folder = "content/SkillDisp";

    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var known = new HashSet<long> { 0 };
        foreach (var file in build.Find(Folder, "*.json"))
        {
            known.Add(long.Parse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture));
            Authored.Read<SkillDispData>(build, file);
        }

        foreach (var table in tables.Where(t => Table.HasPath(t.Record, nameof(SkillBaseConfg.SkillDispID))))
        {
            foreach (var (row, record) in table.Rows.Zip(table.Records.Cast<object>()))
            {
                foreach (var id in Table.NumbersIn(record, nameof(SkillBaseConfg.SkillDispID)).Where(id => !known.Contains(id)))
                {
                    build.Report(row.File, row.Line, $"there is no {Folder}/{id}.json");
                }
            }
        }
    }
}
