/*
 * Follows the child ids of each row recursively and reports a chain that returns to an id it is
 * still passing through. ForeignKeys uses it for links from a table to itself.
 */
namespace ContentBuilder;

/// <summary>Reports rows that are their own descendants, as the game would loop endlessly.</summary>
internal static class CyclicRows
{
    public static void Check(Build build, Table table, string key, string children)
    {
        // Rows are grouped by id, so rows that share one have their children followed together. An
        // id without a row gives an empty group and ends the chain quietly.
        var rows = table.Records.Cast<object>().Index().ToLookup(r => Table.NumbersIn(r.Item, key).First());
        var done = new HashSet<long>();
        var ancestors = new List<long>();
        foreach (var row in rows)
            Walk(row.Key);

        void Walk(long id)
        {
            if (ancestors.IndexOf(id) is var start and >= 0)
            {
                var place = table.Rows[rows[id].First().Index];
                build.Report(place.File, place.Line, $"{children} leads back to the row itself: {string.Join(" → ", ancestors.Skip(start).Append(id))}");
                return;
            }

            if (!done.Add(id))
                return;

            ancestors.Add(id);
            foreach (var child in rows[id].SelectMany(r => Table.NumbersIn(r.Item, children)).Where(c => c != 0))
                Walk(child);

            // Only the current chain may stay in the list: if 1 leads to 2 and 3, and both lead to
            // 4, that is no circle.
            ancestors.RemoveAt(ancestors.Count - 1);
        }
    }
}
