using ResDef;

namespace ContentBuilder;

/// <summary>A chapter tells the player how many levels it has, from a column that is filled by hand.</summary>
internal static class StageCounts
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var levels = tables.SelectMany(static table => table.Records.OfType<LevelBaseConfig>()).ToLookup(static level => level.ChapterID);
        foreach (var table in tables)
        {
            foreach (var (row, chapter) in table.Rows.Zip(table.Records.OfType<ChapterConfig>()))
            {
                var (said, count) = (chapter.StageCount, levels[chapter.ChapterID].Count());
                if (said != count) build.Report(row.File, row.Line, $"StageCount is {said}, and chapter {chapter.ChapterID} has {count} levels");
            }
        }
    }
}
