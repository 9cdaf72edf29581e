/*
 * Renders small canvas scenes and compares single pixels with expected colours. The constructor
 * empties the stage and makes a root canvas with its own camera, and the tests add graphics to it
 * with Add. Stage.Draw then returns the picture, which AssertRow samples at four points of one
 * line. Canvas units match pixels here, and the middle of the canvas lies at (100, 150), so a
 * graphic of 100 units covers 50 to 150 across.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

/// <summary>Tests how canvases are rendered: shape masks, opacity, render textures and the blurred background.</summary>
public sealed class CanvasPictureTests : IDisposable
{
    private static readonly Color32 s_black = new(0, 0, 0), s_red = new(255, 0, 0), s_blue = new(0, 0, 255);

    private readonly Canvas m_root;

    public CanvasPictureTests()
    {
        Stage.Clear();
        m_root = new SceneObject("root", isRect: true).Add<Canvas>();
        m_root.Camera = new SceneObject("camera").Add<Camera>();
    }

    public void Dispose() => EngineLoop.Reset();

    [PictureFact]
    public void A_shape_mask_clips_children_nested_canvases_and_effects_and_a_group_fades_those()
    {
        // The mask covers the left half of its 100 units.
        var shape = Add<Image>("shape", m_root.Transform, 100);
        // One white and one clear texel make the left half of the shape solid, from 50 to 100. Of
        // the four samples, just the one at 75 lies in it.
        shape.Sprite = Sprites.WholeOf("half", new Texture(2, 1, [Color32.White, default]));
        shape.SceneObject.Add<ShapeMask>().ShowShape = false;
        var group = shape.SceneObject.Add<CanvasGroup>();
        // Twice as wide as the mask, so that colour would show at the other samples if clipping
        // failed.
        Add<Image>("red", shape.Transform, 200).Color = s_red;
        AssertRow(s_black, s_red, s_black, s_black);

        var nested = Add<Image>("blue", shape.Transform, 200);
        nested.Color = s_blue;
        // A canvas with its own sorting is still bound to the mask of its parent.
        nested.SceneObject.Add<Canvas>().OverrideSorting = true;
        AssertRow(s_black, s_blue, s_black, s_black);

        nested.SceneObject.SetActive(false);
        var effect = new SceneObject("effect", shape.Transform).Add<SpriteRenderer>();
        effect.Sprite = Sprites.WholeOf("white", new Texture(1, 1, [Color32.White]));
        // Large enough to cover the whole picture, so that the mask alone limits what is seen.
        effect.Transform.LocalScale = new Vector3(20000);
        effect.Color = s_blue;
        effect.SharedMaterial = new Material(Shader.Find("Sprite UI Effect Mask")!);
        AssertRow(s_black, s_blue, s_black, s_black);
        effect.AddsUp = false;
        AssertRow(s_black, s_blue, s_black, s_black);

        // The red picture shows through the effect now, and both are faint.
        group.Alpha = 0.4f;
        // Each picture is faded by itself: red becomes 0.4 * 255 = 102, and blue laid over it
        // leaves 0.6 of that, 61, and adds 102 of its own. Fading the finished group as one would
        // give no red at all.
        AssertRow(s_black, new Color32(61, 0, 102), s_black, s_black);
    }

    [PictureFact]
    public void A_nested_canvas_is_drawn_among_what_its_own_camera_shows_at_the_same_place_of_the_screen()
    {
        var world = new SceneObject("world").Add<Camera>();
        (world.Depth, world.OrthographicSize, m_root.Camera!.Clear) = (-1, 20, ClearMode.Nothing);
        (world.Transform.Position, world.Transform.LocalEuler) = (new Vector3(500, 70, 30), new Vector3(90, 0, 0));
        var nested = Add<Image>("red", m_root.Transform, 100);
        nested.Color = s_red;
        // The canvas stays a child of the root but is shown by the other camera, which is moved
        // and turned. It must still cover the same pixels, 50 to 150.
        var canvas = nested.SceneObject.Add<Canvas>();
        (canvas.OverrideSorting, canvas.Camera) = (true, world);

        // It stands before the right half.
        var hero = new SceneObject("blue").Add<SpriteRenderer>();
        hero.Sprite = Sprites.WholeOf("white", new Texture(1, 1, [Color32.White]));
        (hero.Color, hero.SortingOrder, hero.Size) = (s_blue, 1, new Vector2(world.HeightAt(1) * 50 / Screen.Height));
        (hero.Transform.Position, hero.Transform.Rotation) = (world.ViewportToWorld(new Vector3(0.625f, 0.5f, 1)), world.Transform.Rotation);
        // The sprite is 50 pixels wide around 0.625 of the width, so it covers 100 to 150. Its
        // higher sorting order puts it before the canvas.
        AssertRow(s_black, s_red, s_blue, s_black);
    }

    [PictureFact]
    public void A_canvas_group_fades_and_a_raw_image_shows_a_render_texture()
    {
        var other = new SceneObject("other").Add<Camera>();
        other.Background = s_blue;
        // With no layer to show, the camera fills its target with the plain background.
        other.LayerMask = 0;
        other.Target = new RenderTexture(8, 8);
        var screen = Add<RawImage>("screen", m_root.Transform, 100);
        screen.Texture = other.Target;
        AssertRow(s_black, s_blue, s_blue, s_black);

        screen.SceneObject.Add<CanvasGroup>().Alpha = 0.4f;
        AssertRow(s_black, new Color32(0, 0, 102), new Color32(0, 0, 102), s_black);
        // The group fades the image on the screen to 0.4 * 255 = 102, but the texture itself must
        // keep its full blue.
        Assert.Equal(s_blue, Stage.Draw(other.Target)[0]);
    }

    [PictureFact]
    public void The_background_of_a_window_is_blurred()
    {
        var half = Add<Image>("red", m_root.Transform, 100);
        // Red now covers 0 to 100, which puts a sharp edge at the middle of the picture.
        half.Rect.AnchoredPosition = new Vector2(-50, 0);
        half.Color = s_red;
        var blur = Add<Image>("blur", m_root.Transform, 200);
        blur.Material = new Material(Shader.Find("UI/GrabPassBlur")!);
        var picture = Stage.Draw();
        // Close to the edge both sides must be mixed, with more red on the left. At 50, far from
        // it, the blur may hardly change the colour.
        Assert.InRange(picture.At(97, 150).R, 130, 250);
        Assert.InRange(picture.At(102, 150).R, 5, 125);
        Assert.InRange(picture.At(50, 150).R, 240, 255);
    }

    [PictureFact]
    public void A_list_fades_out_only_where_it_goes_on()
    {
        var list = new SceneObject("list", m_root.Transform, true);
        ((RectTransform)list.Transform).Size = new Vector2(100);
        Add<Image>("rows", list.Transform, 200).Color = s_red;
        var scroll = list.Add<ScrollView>();
        // 1 is the upper end: nothing is hidden above, so that edge stays solid while the lower
        // one fades.
        scroll.VerticalPosition = 1;
        AssertEnds(upper: 255, lower: 0);
        scroll.VerticalPosition = 0;
        AssertEnds(upper: 0, lower: 255);
        scroll.VerticalPosition = 0.5f;
        AssertEnds(upper: 0, lower: 0);

        // The view reaches from 100 to 200, and its middle is always solid.
        static void AssertEnds(int upper, int lower)
        {
            Stage.Draw();
            // The first picture is dropped, so the check sees a frame that follows a complete one
            // at the new scroll position.
            var picture = Stage.Draw();
            // Samples lie one or two pixels inside the ends of the view, where the fade is nearly
            // complete, hence the tolerance of 25.
            Assert.InRange(picture.At(100, 198).R, upper - 25, upper + 25);
            Assert.InRange(picture.At(100, 101).R, lower - 25, lower + 25);
            Assert.Equal(s_red, picture.At(100, 150));
        }
    }

    private static T Add<T>(string name, Transform parent, float size) where T : Graphic
    {
        var rect = (RectTransform)new SceneObject(name, parent, true).Transform;
        // The size is set before the graphic is added, so the component starts out with its final
        // rectangle.
        rect.Size = new Vector2(size);
        return rect.SceneObject.Add<T>();
    }

    /// <summary>Compares four pixels: left of the middle hundred pixels, in their left and right half, and right of them.</summary>
    private static void AssertRow(params Color32[] expected)
    {
        var picture = Stage.Draw();
        // Colours are compared exactly, so samples keep well away from the edges at 50, 100 and
        // 150.
        Assert.Equal(expected, new[] { 30, 75, 125, 170 }.Select(x => picture.At(x, 150)));
    }
}
