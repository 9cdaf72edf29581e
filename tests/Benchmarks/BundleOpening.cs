/*
 * Measures what the bundle format adds to reading files. Setup writes the same random content once
 * as a plain file and once as a bundle with a single asset, for each of 500 numbers, into a
 * temporary folder that cleanup deletes. Both benchmarks return the summed length, so that the
 * reads can't be optimized away.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using ZorGame;

namespace Benchmarks;

/// <summary>Opens 500 bundles and loads an asset from each. It may take twice the time of reading the same bytes from plain files.</summary>
public class BundleOpening
{
    private const int c_count = 500;

    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    [Params(4_000, 200_000)]
    public int Bytes { get; set; }

    [GlobalSetup]
    public void SetUp()
    {
        var content = new byte[Bytes];
        // The fixed seed gives the same bytes in every run, which keeps results comparable.
        new Random(1).NextBytes(content);
        for (var i = 0; i < c_count; i++)
        {
            File.WriteAllBytes(PlainOf(i), content);
            File.WriteAllBytes(BundleOf(i), BundleFile.Write([KeyValuePair.Create($"Bench/asset{i}.bytes", content)]));
        }
    }

    [GlobalCleanup]
    public void CleanUp() => Directory.Delete(m_folder, true);

    [Benchmark(Baseline = true)]
    public long Plain_files()
    {
        long length = 0;
        for (var i = 0; i < c_count; i++)
            length += File.ReadAllBytes(PlainOf(i)).Length;

        return length;
    }

    [Benchmark]
    public long Bundles()
    {
        long length = 0;
        for (var i = 0; i < c_count; i++)
        {
            var bundle = new AssetBundle(AssetBundle.OpenFile(BundleOf(i))!);
            // The asset is found by its bare name, though it was written with a folder and an
            // extension.
            length += ((DataAsset)bundle.LoadAsset($"asset{i}", typeof(DataAsset))!).Bytes.Length;
            // Part of the measured work; otherwise opened bundles would pile up over the
            // iterations.
            bundle.Unload();
        }

        return length;
    }

    private string PlainOf(int i) => Path.Combine(m_folder, $"{i}.bytes");

    private string BundleOf(int i) => Path.Combine(m_folder, $"{i}.ab");
}
