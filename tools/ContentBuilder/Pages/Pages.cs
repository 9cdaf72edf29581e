namespace ContentBuilder;

/// <summary>The pages of docs that are written from what is there. A test tells when one is old.</summary>
public static class Pages
{
    public static Dictionary<string, Func<string, string>> All { get; } = new()
    {
        ["docs/feature-files.md"] = FilePurposes.WriteFeatures,
        ["docs/files.md"] = FilePurposes.WriteShared,
        ["docs/map.md"] = FeatureMap.Write,
        ["docs/tables.md"] = TableColumns.Write,
    };

    public static void Write(string root)
    {
        foreach (var (path, write) in All)
        {
            File.WriteAllText(Path.Combine(root, path), write(root));
        }
    }
}
