/*
 * Follows each map row to its JSON layout and compares the obstacle ids in it with the ids of the
 * item rows. A missing layout is reported at the map's row, an unknown obstacle in the layout
 * itself. Maps with an empty path are skipped.
 */
using System.Text.RegularExpressions;
using BattleCore;

namespace ContentBuilder;

/// <summary>Checks that the layout file of each map exists, and that its obstacles are rows of the item table.</summary>
internal static class MapLayouts
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var items = RecordsOf<MapItemCfg>(tables).Select(item => item.Record.ItemID).ToHashSet();
        foreach (var (row, map) in RecordsOf<MapConfig>(tables).Where(map => map.Record.LevelCfgPath != ""))
        {
            var file = Path.Combine(build.Root, "content", map.LevelCfgPath + ".json");
            if (!File.Exists(file))
            {
                build.Report(row.File, row.Line, $"there is no content/{map.LevelCfgPath}.json");
                continue;
            }

            // Unreadable JSON gives null here and has been reported by the reader, so the map just
            // has no obstacles to check.
            foreach (var obstacle in BattleJson.Read<LevelData>(build, file)?.m_Obstacles ?? [])
            {
                if (!items.Contains(obstacle.m_Id))
                    build.Report(file, LineOf(file, obstacle.m_Id), $"m_Id {obstacle.m_Id} names no row of {nameof(MapItemCfg)}");
            }
        }
    }

    /// <summary>
    /// Finds the first line with this id; the word boundary keeps 12 from matching 123. When no
    /// line matches, the index of -1 would give 0, which is raised to 1.
    /// </summary>
    private static int LineOf(string file, uint item) =>
        Math.Max(1, 1 + Array.FindIndex(File.ReadAllLines(file), line => Regex.IsMatch(line, $@"""m_Id""\s*:\s*{item}\b")));

    private static IEnumerable<(TableRow Row, T Record)> RecordsOf<T>(IReadOnlyList<Table> tables) =>
        tables.Where(t => t.Record == typeof(T)).SelectMany(t => t.Rows.Zip(t.Records.Cast<T>()));
}
