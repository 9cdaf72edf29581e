/*
 * Collects what a camera would draw and checks its order, its visibility and its cost, together
 * with the meshes, conversions and materials behind it. AddSprite names each texture after its
 * sprite, and AssertDrawn reads the order of drawing from these names. The engine's state is
 * shared between tests, so it is reset before the camera is created and again at the end.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

/// <summary>Tests the batches that a camera creates, without a graphics device.</summary>
public sealed class DrawingTests : IDisposable
{
    private readonly Camera m_camera;
    private readonly Batches m_batches = new();

    public DrawingTests()
    {
        EngineLoop.Reset();
        m_camera = new SceneObject("camera").Add<Camera>();
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void Sorting_groups_are_sorted_as_one_object_and_can_be_nested()
    {
        var page = new SceneObject("page").Add<SortingGroup>();
        // Orders inside a group count only there. The body's 100 doesn't lift it above "before"
        // with its 6, because the whole page stands at 5.
        page.SortingOrder = 5;
        var figure = new SceneObject("figure", page.Transform).Add<SortingGroup>();
        figure.SortingOrder = -20;
        AddSprite("behind", null, 4);
        AddSprite("body", figure.Transform, 100);
        AddSprite("head", figure.Transform, 101);
        AddSprite("floor", page.Transform, -30);
        AddSprite("before", null, 6);
        AssertDrawn("behind floor body head before");

        // Each change acts on its own level: the figure goes below the floor's -30 within the
        // page, and the page above the 6 of "before".
        figure.SortingOrder = -40;
        page.SortingOrder = 7;
        AssertDrawn("behind before body head floor");

        // Without their group, body and head take part in the page with their own 100 and 101, and
        // so come after the floor again.
        figure.Enabled = false;
        AssertDrawn("behind before floor body head");
    }

    /// <summary>Adjacent slices must have equal texture coordinates at their common edge.</summary>
    [Theory]
    [InlineData(200, 150)]
    [InlineData(112, 112)]
    [InlineData(68, 56)]
    public void Sliced_sprites_have_no_seams(float width, float height)
    {
        var frame = new Sprite("frame", new Texture(224, 224), new Rect(0, 0, 224, 224), Vector2.Zero, new Vector4(30), density: 2);
        var mesh = new MeshBuilder();
        ImageMesh.Slice(frame, new Rect(0, 0, width, height), Color.White, mesh);
        var vertices = mesh.Vertices.ToArray();
        // Three slices in a row have four edges. If neighbours disagreed on the texture coordinate
        // of a common edge, that edge would count twice and there would be more than four pairs.
        Assert.Equal(4, vertices.Select(v => (v.Position.X, MathF.Round(v.Uv.X, 4))).Distinct().Count());
        Assert.Equal(4, vertices.Select(v => (v.Position.Y, MathF.Round(v.Uv.Y, 4))).Distinct().Count());
    }

    [Fact]
    public void Sorting_is_by_layer_then_order_then_creation()
    {
        // Layers are listed from back to front, so "Back" is drawn before the default one.
        SortingLayers.Define("Back", SortingLayers.Default);
        AddSprite("a", null, 1);
        var b = AddSprite("b", null, 1);
        AddSprite("c", null, 1);
        b.SceneObject.SetActive(false);
        AssertDrawn("a c");
        // Being switched on again must not count as creation, so b returns to its place between a
        // and c.
        b.SceneObject.SetActive(true);
        AssertDrawn("a b c");
        // With equal layer and order, the queue decides before creation does. The layer set below
        // outweighs the queue in turn.
        b.SharedMaterial = new Material(Materials.Sprite) { Queue = 3100 };
        AssertDrawn("a c b");
        b.SortingLayer = "Back";
        AssertDrawn("b a c");
        // The layers are static, so they are set back for the tests that follow.
        SortingLayers.Define(SortingLayers.Default);
    }

    [Fact]
    public void Objects_outside_the_view_or_on_other_layers_are_not_drawn()
    {
        var sprite = AddSprite("a", null, 0);
        // The size is half the view's height, so the view ends at 5. A sprite reaches 0.5 from its
        // centre: at 5.4 it begins at 4.9 and is seen, at 5.6 it begins at 5.1 and isn't.
        m_camera.OrthographicSize = 5;
        sprite.Transform.Position = new Vector3(0, 5.4f, 0);
        AssertDrawn("a");
        sprite.Transform.Position = new Vector3(0, 5.6f, 0);
        AssertDrawn("");

        // Looking down on the x-z plane from a position in it.
        m_camera.Transform.LocalEuler = new Vector3(90, 0, 0);
        sprite.Transform.LocalEuler = new Vector3(90, 0, 0);
        sprite.Transform.Position = new Vector3(0, 0, 5.4f);
        AssertDrawn("a");
        sprite.SceneObject.Layer = 3;
        m_camera.LayerMask = ~(1 << 3);
        AssertDrawn("");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Drawn_positions_match_the_cameras_conversions(bool isOrthographic)
    {
        m_camera.IsOrthographic = isOrthographic;
        m_camera.Transform.Position = new Vector3(1, 2, -10);
        m_camera.Transform.LocalEuler = new Vector3(20, 30, 10);
        var place = new Vector3(0.5f, 1, 2);
        var drawn = Vector4.Transform(new Vector4(place, 1), m_camera.ViewProjection);
        var viewport = m_camera.WorldToViewport(place);
        // Dividing by W gives a range from -1 to 1, which is mapped to the viewport's 0 to 1. W
        // matters only in the perspective case.
        Assert.Equal(viewport.X, ((drawn.X / drawn.W) + 1) / 2, 4);
        Assert.Equal(viewport.Y, ((drawn.Y / drawn.W) + 1) / 2, 4);
        Assert.Equal(0, Vector3.Distance(place, m_camera.ScreenToWorld(m_camera.WorldToScreen(place))), 3);
    }

    [Fact]
    public void A_frame_without_changes_allocates_nothing()
    {
        var root = new SceneObject("root", isRect: true).Add<Canvas>();
        root.Camera = m_camera;
        for (var i = 0; i < 20; i++)
        {
            AddSprite("s", null, i % 3);
            new SceneObject("image", root.Transform, true).Add<Image>();
        }

        // The first frames may allocate, as buffers grow and code runs for the first time. They
        // must not be measured.
        for (var i = 0; i < 3; i++)
            Frame();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Frame()
        {
            EngineLoop.Step(0.02f);
            // The same batches are filled again in each frame, since new ones would count as an
            // allocation.
            Rendering.Collect(m_camera, m_batches);
        }
    }

    [Fact]
    public void Materials_are_loaded_from_their_files()
    {
        Assert.Equal("Orvel/UI/Image", Assets.Load<Material>("Mat/UIMat")!.Shader.Name);
        // The second file names no shader, so it must load as null instead of as a material
        // without one.
        var files = new MemorySource
        {
            ["glow.material"] = "shader Orvel/Effect/Add\nqueue 3100\n_Color 1,0.5,0,1\n"u8.ToArray(),
            ["bad.material"] = "queue 1"u8.ToArray(),
        };
        var library = new AssetLibrary(files);
        var glow = (Material)library.Load("glow", typeof(Material))!;
        Assert.Equal((3100, new Color(1, 0.5f, 0)), (glow.Queue, glow.Values.GetColor("_Color")));
        Assert.Null(library.Load("bad", typeof(Material)));
    }

    /// <summary>Adds a square of one unit. It has its own texture, and so its own batch.</summary>
    private static SpriteRenderer AddSprite(string name, Transform? parent, int order)
    {
        var sprite = new SceneObject(name, parent).Add<SpriteRenderer>();
        sprite.Sprite = Sprites.WholeOf(name, new Texture(100, 100) { Name = name });
        sprite.SortingOrder = order;
        return sprite;
    }

    private void AssertDrawn(string names) =>
        Assert.Equal(names, string.Join(' ', Rendering.Collect(m_camera, m_batches).All.ToArray().Select(b => b.Texture!.Name)));
}
