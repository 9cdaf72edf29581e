using Engine;
using ZorGame;

namespace ZorGameLib.Tests.Bundles;

public class AssetBundlePoolTests : BundleTest
{
    [Fact]
    public void Unused_bundles_are_freed_first_then_their_dependencies()
    {
        Add("window", "atlas");
        Add("atlas");
        Start();
        var asset = Loader.LoadResource<DataAsset>("window");
        Pool.AddRef("window", "test");

        Pool.UnloadAllUnused(false);
        Assert.Equal(3, Pool.GetAllAssetBundleCount());

        Pool.DecRef("window", "test");
        Pool.UnloadAllUnused(false);
        Assert.Equal(["xgame_shader"], Pool.GetAllPersistAssetBundle());
        Assert.Equal(1, Pool.GetAllAssetBundleCount());
        Assert.Equal("window", asset!.Text);
        Assert.NotSame(asset, Loader.LoadResource<DataAsset>("window"));
    }

    [Fact]
    public void A_reloaded_bundle_isnt_freed_by_users_of_the_old_one()
    {
        Add("window", "atlas");
        Add("atlas");
        Start();
        Loader.LoadResource<DataAsset>("window");
        Pool.ForceUnloadBinAssetBundle("atlas");
        Loader.LoadResource<DataAsset>("atlas");
        Pool.AddRef("atlas", "test");

        Pool.UnloadAllUnused(false);

        Assert.Null(Pool.TryGetAssetBundle("window"));
        Assert.NotNull(Pool.TryGetAssetBundle("atlas"));
    }

    [Fact]
    public void Unused_bundles_expire_a_few_at_a_time()
    {
        string[] names = ["a", "b", "c", "d", "e", "f", "g"];
        foreach (var name in names)
            Add(name);

        Start();
        Run(2);
        Pool.StartAutoExpire();
        foreach (var name in names)
            Loader.LoadResource<DataAsset>(name);

        Run(15);
        Pool.TryGetAssetBundle("g");
        Run(4.5f);
        Assert.Equal(8, Pool.GetAllAssetBundleCount());
        while (Pool.GetAllAssetBundleCount() == 8)
            Run(0.1f);

        Assert.Equal(3, Pool.GetAllAssetBundleCount());
        Run(1);
        Assert.NotNull(Pool.TryGetAssetBundle("g"));
        Assert.Equal(2, Pool.GetAllAssetBundleCount());

        var open = Pool.PushAbStack();
        Run(30);
        Assert.Equal(2, Pool.GetAllAssetBundleCount());
        Pool.PopAbStatck(open);
        Run(1);
        Assert.Equal(1, Pool.GetAllAssetBundleCount());
    }

    [Theory]
    [InlineData(0.9f, 2)]
    [InlineData(1.2f, 1)]
    public void Automatic_unloading_stays_off_if_it_is_started_in_the_first_second(float start, int bundles)
    {
        Add("table");
        Start();
        Loader.LoadResource<DataAsset>("table");
        Run(start);
        Pool.StartAutoExpire();
        Run(40);
        Assert.Equal(bundles, Pool.GetAllAssetBundleCount());
    }

    [Fact]
    public void A_bundle_used_once_is_freed_in_a_later_frame()
    {
        Add("table");
        Start();
        Loader.LoadResource<DataAsset>("table");
        XResource.UnloadBinAssetBundle("table");
        Assert.NotNull(Pool.TryGetAssetBundle("table"));

        Run(0.2f);

        Assert.Null(Pool.TryGetAssetBundle("table"));
    }
}
