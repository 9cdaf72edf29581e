using Engine;

namespace ContentBuilder;

/// <summary>Steps that build the game's files from the content, in this order. Each finds its own sources.</summary>
public static class Steps
{
    public static Action<Build>[] All { get; } =
    [
        PlainFiles.Copy,
        SineTable.Write,
        Icons.Draw,
        build => Parallel.Invoke(() => Atlases.PackAll(build, Q9Game.UISpriteHelper.AtlasList + ".txt"), () => SoundFiles.PlayAll(build)),
        ConfigTables.Write,
        WindowTemplates.Collect,
        AuthoredAssets.Check,
        Films.RenderAll,
    ];

    /// <summary>Steps that pack the built files for players.</summary>
    internal static Action<Package>[] Packing { get; } =
    [
        BuiltInFiles.Copy,
        BundleKey.WriteConfiguration,
        BundleFiles.Write,
        BundleIndexes.Write,
        VersionIndexes.Write,
    ];

    /// <param name="content">Folder of the built files.</param>
    /// <returns>Whether there are no problems.</returns>
    public static bool Pack(string content, string output)
    {
        // The packing rules are loaded from the built content.
        var source = new FolderSource(content);
        Assets.Library.Clear();
        Assets.Library.AddSource(source, isFirst: true);
        var package = new Package(new Build(content, output, isShared: false));
        foreach (var step in Packing)
            step(package);

        Assets.Library.RemoveSource(source);
        return package.Build.Finish();
    }
}
