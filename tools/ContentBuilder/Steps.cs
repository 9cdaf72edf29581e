using Engine;

namespace ContentBuilder;

/// <summary>What turns the content into the game's files, in this order. A step finds its own sources.</summary>
public static class Steps
{
    public static Action<Build>[] All { get; } =
    [
        PlainFiles.Copy,
        SineTable.Write,
        Icons.Draw,
        build => Parallel.Invoke(() => Atlases.Draw(build), () => SoundFiles.Play(build)),
        ConfigTables.Write,
        WindowTemplates.Collect,
        AuthoredAssets.Check,
        Films.Shoot,
    ];

    /// <summary>What packs the built files for players.</summary>
    internal static Action<Package>[] Packing { get; } =
    [
        BuiltInFiles.Copy,
        BundleKey.WriteConfiguration,
        BundleFiles.Write,
        BundleIndexes.Write,
        VersionIndexes.Write,
    ];

    /// <param name="content">What the other steps have built.</param>
    /// <returns>Whether all is well.</returns>
    public static bool Pack(string content, string output)
    {
        // The packing rules are content too.
        var source = new FolderSource(content);
        Assets.Library.Clear();
        Assets.Library.AddSource(source, isFirst: true);
        var package = new Package(new Build(content, output, isShared: false));
        foreach (var step in Packing)
        {
            step(package);
        }

        Assets.Library.RemoveSource(source);
        return package.Build.Finish();
    }
}
