using Engine;
using ZorGame;

namespace ZorGameLib.Tests.Resources;

public sealed class XResourceTests : IDisposable
{
    private static readonly MemorySource s_files = new() { ["Effect/Spark.xml"] = "<Object scale=\"2\"/>"u8.ToArray() };

    static XResourceTests() => Assets.Library.AddSource(s_files);

    public XResourceTests()
    {
        EngineLoop.Reset();
        XResource.EnableGoPoolRecycle = true;
        XResource.RegCacheResPath("Effect/", 10, 2, 0, 0);
    }

    public void Dispose()
    {
        XResource.EnableGoPoolRecycle = false;
        EngineLoop.Reset();
    }

    [Fact]
    public void A_released_object_is_reused_in_its_initial_state()
    {
        var spark = Make();
        spark.Transform.LocalScale = new(7);
        spark.Layer = 3;
        XResource.FreeGameObject(spark);

        Assert.NotSame(spark, Make());
        Run(0.3f);
        var parent = new SceneObject("parent");
        var again = XResource.AllocOrNewInstanceGo("Effect/Spark", parent.Transform, (new(1, 2, 3), System.Numerics.Quaternion.Identity));

        Assert.Same(spark, again);
        Assert.Equal((new(2), new(1, 2, 3), 0, true), (again!.Transform.LocalScale, again.Transform.LocalPosition, again.Layer, again.ActiveSelf));
    }

    [Fact]
    public void An_object_released_twice_is_handed_out_once()
    {
        var spark = Make();
        XResource.FreeGameObject(spark, 1);
        XResource.FreeGameObject(spark);
        XResource.FreeGameObject(spark);
        Run(0.3f);
        Assert.Equal(1, XGoPoolMgr.Instance.TotalPoolObjectCount);

        Assert.Same(spark, Make());
        Run(1);

        Assert.True(spark.ActiveSelf);
        Assert.Equal(0, XGoPoolMgr.Instance.TotalPoolObjectCount);
    }

    [Fact]
    public void Objects_released_to_a_full_or_cleared_pool_are_destroyed()
    {
        SceneObject[] sparks = [Make(), Make(), Make(), Make()];
        foreach (var spark in sparks[..3])
            XResource.FreeGameObject(spark);

        Run(12);
        Assert.Equal([false, false, true, false], sparks.Select(s => s.IsDestroyed));

        XResource.FreeGameObject(sparks[3]);
        Run(12);

        Assert.True(sparks.All(s => s.IsDestroyed));
        Assert.Equal(0, XResource.GetCacheResourceCount());
    }

    private static SceneObject Make() => XResource.AllocOrNewInstanceGo("Effect/Spark", null)!;

    private static void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1f)
            EngineLoop.Step(0.1f);
    }
}
