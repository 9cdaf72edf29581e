using ZorGame;

namespace ZorGameLib.Tests.Bundles;

public sealed class BundleFileTests : IDisposable
{
    private readonly string m_path = Path.GetTempFileName();

    public void Dispose() => File.Delete(m_path);

    /// <summary>Small bundles are read at once, large ones file by file.</summary>
    [Theory]
    [InlineData(100)]
    [InlineData(100_000)]
    public void A_bundle_returns_its_files_and_refuses_damaged_ones(int length)
    {
        byte[] a = [.. Enumerable.Range(0, length).Select(i => (byte)i)], b = [1, 2, 3];
        var bundle = BundleFile.Write([KeyValuePair.Create("UI/A.bytes", a), KeyValuePair.Create("UI/B.bytes", b)]);
        bundle[^(b.Length + 1)] ^= 1;
        File.WriteAllBytes(m_path, bundle);

        using var opened = BundleFile.Open(m_path);

        Assert.Equal(["UI/A.bytes", "UI/B.bytes"], opened.Files);
        Assert.Equal(b, opened.Read("UI/B.bytes"));
        Assert.Null(opened.Read("UI/A.bytes"));
        Assert.Null(opened.Read("UI/C.bytes"));
    }

    [Fact]
    public void An_invalid_bundle_file_cannot_be_opened()
    {
        var bundle = BundleFile.Write([KeyValuePair.Create("A.bytes", new byte[1])]);
        byte[] damaged = [.. bundle];
        damaged[14] ^= 1;
        foreach (var bytes in new[] { [], bundle[..10], damaged, [.. "something else entirely"u8] })
            Assert.Null(AssetBundle.OpenBytes("test", bytes));

        Assert.Null(AssetBundle.OpenFile(m_path + ".missing"));
    }
}
