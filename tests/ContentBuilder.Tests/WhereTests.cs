/*
 * Reads the table rows of docs/where.md and looks up the names set in backticks. Follow goes
 * through a row from left to right, letting Find load the files for a path and searching their
 * texts for the names after it. Misses gather in m_lost, so one run reports them all.
 */
using System.Text.RegularExpressions;

namespace ContentBuilder.Tests;

/// <summary>Checks that files, columns and members named in docs/where.md still exist.</summary>
public sealed partial class WhereTests
{
    private readonly List<string> m_lost = [];

    [Fact]
    public void Every_file_and_name_on_the_page_exists()
    {
        var rows = File.ReadLines(Path.Combine(NamesInCodeTests.Root, "docs/where.md")).Where(static line => line.StartsWith('|'));
        foreach (var row in rows)
            Follow(row);

        Assert.Empty(m_lost);
    }

    /// <summary>Checks the names of a row. A member must be in the file named before it.</summary>
    private void Follow(string row)
    {
        string[] texts = [];
        foreach (var name in Names().Matches(row).Select(static match => match.Groups[1].Value))
        {
            // A path replaces the texts that later names in the row are checked against. If it
            // isn't found, those names are skipped until the next path, which leaves one message
            // instead of several.
            if (name.Contains('/') || name.EndsWith(".csv", StringComparison.Ordinal))
            {
                texts = [.. Find(name)];
                if (texts.Length == 0)
                    m_lost.Add($"{name} isn't there: {row}");
            }
            else if (texts.Length > 0 && !texts.Any(text => Regex.IsMatch(text, $@"\b{Regex.Escape(name)}\b")))
            {
                m_lost.Add($"{name} isn't in its file: {row}");
            }
        }
    }

    /// <returns>The texts of all files with this name. A folder counts as an empty text.</returns>
    private static IEnumerable<string> Find(string name)
    {
        var (folder, file) = (Path.GetDirectoryName(name)!, Path.GetFileName(name));
        // Paths may be given from the root or, for short, from the folder of tables or of sources;
        // the root is tried first.
        string[] below = name.EndsWith(".csv", StringComparison.Ordinal) ? ["", "content/tables"] : ["", "src"];
        foreach (var place in below.Select(static place => Path.Combine(NamesInCodeTests.Root, place)).Where(Directory.Exists))
        {
            if (folder == "*" && place.EndsWith("tables", StringComparison.Ordinal))
                return Directory.EnumerateFiles(place, file, SearchOption.AllDirectories).Select(File.ReadAllText);

            if (File.Exists(Path.Combine(place, name)))
                return [File.ReadAllText(Path.Combine(place, name))];

            if (Directory.Exists(Path.Combine(place, name)))
                return [""];
        }

        return [];
    }

    /// <summary>
    /// Matches only letters, digits and "_", ".", "/", "*", "-" between backticks, so code with
    /// spaces or brackets is passed over.
    /// </summary>
    [GeneratedRegex(@"`([\w./*-]+)`")]
    private static partial Regex Names();
}
