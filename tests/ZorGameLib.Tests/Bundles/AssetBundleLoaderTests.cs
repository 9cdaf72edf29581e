using Engine;
using ZorGame;

namespace ZorGameLib.Tests.Bundles;

public class AssetBundleLoaderTests : BundleTest
{
    [Fact]
    public void Bundles_load_with_their_dependencies_and_skip_missing_ones()
    {
        Add("window", "atlas", "lost");
        Add("atlas", "window");
        Start();

        Assert.Equal("window", Loader.LoadResource<DataAsset>("window")?.Text);
        Assert.NotNull(Pool.TryGetAssetBundle("atlas"));
        Assert.Null(Loader.LoadResource<DataAsset>("lost"));
        Assert.Null(Loader.LoadResource<DataAsset>("unknown"));
        Assert.Equal(["window", "atlas", "lost"], Loader.GetAbAllDependList("window"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Encrypted_bundles_load_synchronously_and_asynchronously(bool isAsync)
    {
        Add("secret", isEnciphered: true);
        Start("secret.ab");
        EngineObject? loaded = null;
        if (isAsync)
            Loader.StartLoadResourceAsync("secret", typeof(DataAsset), null, asset => loaded = asset);
        else
            loaded = Loader.LoadResource("secret", typeof(DataAsset));

        RunUntil(() => loaded is not null);

        Assert.Equal("secret", ((DataAsset)loaded!).Text);
    }

    [Fact]
    public void Concurrent_loads_open_a_shared_bundle_once()
    {
        string[] names = ["a", "b", "c", "d", "e", "f", "g", "h"];
        foreach (var name in names)
            Add(name, "shared");

        Add("shared");
        Start();
        var arrived = new List<string>();
        foreach (var name in names.Append("a").Append("lost"))
            Loader.StartLoadResourceAsync(name, typeof(DataAsset), null, asset => arrived.Add((asset as DataAsset)?.Text ?? "nothing"));

        EngineLoop.Step(0.001f);
        Assert.Equal(GameCoreConfig.ResourceMaxAsyncLoadNum + 1, Loader.GetAsyncLoadingResourceCount());
        RunUntil(() => arrived.Count == 10);

        Assert.Equal(["a", "a", "b", "c", "d", "e", "f", "g", "h", "nothing"], arrived.Order());
        Assert.Equal(0, Loader.GetAsyncLoadingResourceCount());
        Assert.Equal(0, Pool.GetStat().abLoadingStackCount);
    }

    [Fact]
    public void A_cancelled_load_opens_no_bundle()
    {
        Add("a");
        Start();
        var oper = new BAsyncOper();
        var isCalled = false;
        Loader.StartLoadResourceAsync("a", typeof(DataAsset), null, asset => isCalled = asset is null, oper);
        oper.Cancel();

        RunUntil(() => isCalled);

        Assert.Null(Pool.TryGetAssetBundle("a"));
    }

    [Fact]
    public void A_failing_callback_doesnt_block_other_loads()
    {
        Add("a");
        Start();
        Loader.StartLoadResourceAsync("a", typeof(DataAsset), null, _ => throw new InvalidOperationException("meant to fail"));
        EngineObject? second = null;
        Loader.StartLoadResourceAsync("a", typeof(DataAsset), null, asset => second = asset);

        RunUntil(() => second is not null);

        Assert.Equal((0, 0), (Loader.GetAsyncLoadingResourceCount(), Pool.GetStat().abLoadingStackCount));
    }
}
