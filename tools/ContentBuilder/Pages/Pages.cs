namespace ContentBuilder;

/// <summary>Writes the pages that are generated from the sources.</summary>
public static class Pages
{
    public const string Map = "docs/map.md";

    /// <summary>Explains every column of the tables. Not in the repository.</summary>
    private const string c_tables = "artifacts/tables.md";

    public static void Write(string root)
    {
        File.WriteAllText(Path.Combine(root, Map), FeatureMap.Write(root));
        var tables = Path.Combine(root, c_tables);
        Directory.CreateDirectory(Path.GetDirectoryName(tables)!);
        File.WriteAllText(tables, TableColumns.Write(root));
    }
}
