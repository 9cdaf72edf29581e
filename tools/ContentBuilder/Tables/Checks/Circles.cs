/*
 * Searches a table depth first for rows that are their own descendants, and reports each circle
 * found at the row where it closes. Walk keeps the ids from the starting row to the current one in
 * a list, and those already entered in a set, so shared children are followed only once.
 */
namespace ContentBuilder;

/// <summary>A row whose children lead back to it would keep the game busy for ever.</summary>
internal static class Circles
{
    public static void Check(Build build, Table table, string key, string children)
    {
        var rows = table.Records.Cast<object>().Index().ToLookup(r => Table.NumbersIn(r.Item, key).First());
        var done = new HashSet<long>();
        var way = new List<long>();
        foreach (var row in rows)
        {
            Walk(row.Key);
        }

        void Walk(long id)
        {
            // This test must come before the one on the set, which also holds the ids on the
            // current path. With 1 → 2 → 3 → 2, the path is cut to start at 2 and the report reads
            // 2 → 3 → 2.
            if (way.IndexOf(id) is var start and >= 0)
            {
                var place = table.Rows[rows[id].First().Index];
                build.Report(place.File, place.Line, $"{children} leads back to the row itself: {string.Join(" → ", way.Skip(start).Append(id))}");
                return;
            }

            if (!done.Add(id))
            {
                return;
            }

            way.Add(id);
            foreach (var child in rows[id].SelectMany(r => Table.NumbersIn(r.Item, children)).Where(c => c != 0))
            {
                Walk(child);
            }

            way.RemoveAt(way.Count - 1);
        }
    }
}
