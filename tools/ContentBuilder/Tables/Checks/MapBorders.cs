using ResDef;

namespace ContentBuilder;

/// <summary>Reports levels with a single border at 0. The battle reads 0 as "no border", and an axis must have two borders or none.</summary>
internal static class MapBorders
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        foreach (var table in tables)
        {
            foreach (var (row, level) in table.Rows.Zip(table.Records.OfType<LevelBaseConfig>()))
            {
                Check(nameof(level.MapBorderParam), level.MapBorderParam);
                Check(nameof(level.ViewBorderParam), level.ViewBorderParam);

                void Check(string column, float[] borders)
                {
                    if (borders.Chunk(2).Any(static axis => axis[0] == 0 != (axis[1] == 0)))
                        build.Report(row.File, row.Line, $"{column} has one border at 0, which means none; an open axis is 0;0");
                }
            }
        }
    }
}
