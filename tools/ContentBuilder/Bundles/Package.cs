using Engine;
using Q9Game;
using ZorGame;

namespace ContentBuilder;

/// <summary>The files delivered to players: bundles of the built files, with indexes for the game and its updates.</summary>
/// <param name="build">A build whose root is the folder of the built files.</param>
internal sealed class Package
{
    public const string BundleFolder = "ab_enc/ab/";

    private PlannedBundle[]? m_bundles;
    private References? m_references;

    public Package(Build build)
    {
        Build = build;

        // Bundles are named by their paths, not by hashes, as in the game.
        AssetBundleUtil.m_abHashMd5 = false;
        Rules.Init(runTime: false, useWebGL: false);
        Files = [.. build.Find("", "*").Select(f => build.PathBelow("", f)).Where(f => !Rules.m_listIgnorAsset.Exists(f.StartsWith))];
    }

    public Build Build { get; }

    public AssetBunldeEffectCommRule Rules { get; } = new();

    /// <summary>Paths of the built files that go into bundles.</summary>
    public IReadOnlyList<string> Files { get; }

    public IReadOnlyList<PlannedBundle> Bundles => m_bundles ??= BundlePlan.Make(this);

    public References References => m_references ??= new References(this);

    public byte[] Read(string file) => File.ReadAllBytes(Path.Combine(Build.Root, file));

    /// <summary>Reads the lines of a text file in the folder of the packing rules.</summary>
    public static List<string> ReadLines(string name) =>
        Assets.Load<DataAsset>($"{AssetBunldeEffectCommRule.abEditorConfigPath}/{name}") is { } file ? AssetBundleUtil.ReadTextStringList(file.Text) : [];

    public void WriteIndex(string name, string text) => Build.Write(BundleFolder + name, System.Text.Encoding.UTF8.GetBytes(text));
}
