using ResDef;

namespace ContentBuilder;

/// <summary>Compares the column StageCount of each chapter, which players see, with the number of its levels.</summary>
internal static class StageCounts
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var levels = tables.SelectMany(static table => table.Records.OfType<LevelBaseConfig>()).ToLookup(static level => level.ChapterID);
        foreach (var table in tables)
        {
            foreach (var (row, chapter) in table.Rows.Zip(table.Records.OfType<ChapterConfig>()))
            {
                var (written, count) = (chapter.StageCount, levels[chapter.ChapterID].Count());
                if (written != count)
                    build.Report(row.File, row.Line, $"StageCount is {written}, and chapter {chapter.ChapterID} has {count} levels");
            }
        }
    }
}
