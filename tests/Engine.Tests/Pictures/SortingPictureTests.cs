/*
 * Draws small scenes and compares single pixels, to check which of several overlapping things ends
 * up on top and where an effect is clipped. The constructor clears the stage and builds two
 * windows, both 200 units high, and a sprite that crosses them. Each test then changes orders,
 * parents or clipping and calls AssertRow, which renders a new frame every time. In pixels the
 * left window ends at x = 120, the right one begins at 80, and the effect covers x from 20 to 180
 * and y from 140 to 160.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

/// <summary>Tests the drawing order with two overlapping windows, and an effect of the lower one that reaches over both.</summary>
public sealed class SortingPictureTests : IDisposable
{
    private static readonly Color32 s_background = new(0, 0, 0), s_lower = new(255, 0, 0), s_upper = new(0, 255, 0), s_effect = new(0, 0, 255);

    private readonly Canvas m_root, m_left, m_right;
    private readonly SpriteRenderer m_glow;

    public SortingPictureTests()
    {
        Stage.Clear();
        var camera = new SceneObject("camera").Add<Camera>();
        m_root = new SceneObject("root", isRect: true).Add<Canvas>();
        m_root.Camera = camera;
        m_left = AddWindow("left", -50, s_lower, 1000);
        m_right = AddWindow("right", 50, s_upper, 1050);

        // The effect is 160 units wide and 20 high, in the middle of the screen.
        m_glow = new SceneObject("glow", m_left.Transform, true).Add<SpriteRenderer>();
        m_glow.Sprite = Sprites.WholeOf("white", new Texture(1, 1, [Color32.White]));
        m_glow.Transform.LocalScale = new Vector3(16000, 2000, 1);
        // The parent window is 50 units left of the middle, so the effect is put at the root's
        // position to reach equally far over both windows.
        m_glow.Transform.Position = m_root.Transform.Position;
        m_glow.Color = s_effect;
        m_glow.SortingOrder = 1001;
    }

    public void Dispose() => EngineLoop.Reset();

    [PictureFact]
    public void An_effect_is_drawn_between_its_window_and_the_next()
    {
        // Orders 1000, 1001 and 1050 put the effect above the left window and below the right one,
        // which hides it from x = 80 on. Row 180 is above the effect and shows the windows alone.
        AssertRow(150, (30, s_effect), (70, s_effect), (90, s_upper), (175, s_upper));
        AssertRow(180, (30, s_lower), (70, s_lower), (90, s_upper));

        // The lower window is moved to the front with its effect.
        m_left.SortingOrder = 1100;
        m_glow.SortingOrder = 1101;
        AssertRow(150, (30, s_effect), (110, s_effect), (175, s_effect));
        AssertRow(180, (30, s_lower), (110, s_lower), (130, s_upper));
    }

    [PictureFact]
    public void An_effect_created_before_its_window_is_drawn_above_it()
    {
        m_right.SceneObject.SetActive(false);
        var late = AddWindow("late", 50, s_upper, 1050);
        // With equal orders something else must decide: as a child of the other window, the older
        // effect is below the late one, and as its own child above it.
        m_glow.SortingOrder = 1050;
        AssertRow(150, (30, s_effect), (90, s_upper));
        m_glow.Transform.SetParent(late.Transform);
        AssertRow(150, (30, s_effect), (90, s_effect), (175, s_effect));
    }

    [PictureFact]
    public void An_effect_is_clipped_by_the_mask_of_its_parents()
    {
        var view = (RectTransform)new SceneObject("view", m_left.Transform, true).Transform;
        view.Size = new Vector2(40, 200);
        view.SceneObject.Add<RectMask>();
        m_right.SceneObject.SetActive(false);
        m_glow.Transform.SetParent(view);
        // The view spans x from 30 to 70, but with its first material the sprite ignores the mask.
        // Only the material set next cuts it there.
        AssertRow(150, (30, s_effect), (50, s_effect), (100, s_effect));

        m_glow.SharedMaterial = new Material(Shader.Find("Orvel/Effect/Blend UI Effect Mask")!);
        AssertRow(150, (25, s_lower), (32, s_effect), (50, s_effect), (68, s_effect), (75, s_lower), (130, s_background));
    }

    [PictureFact]
    public void An_effect_is_clipped_by_the_rectangle_in_its_property_block()
    {
        m_right.SceneObject.SetActive(false);
        m_glow.Material.SetKeyword(Material.ClipKeyword, true);
        m_glow.Block = new ShaderValues();
        var camera = m_root.Camera!;
        // The rectangle is compared in world space, so the pixels 40 to 120 and 145 to 155 are
        // converted first. It goes into the vector as low x, low y, high x, high y.
        var (low, high) = (camera.ScreenToWorld(new Vector3(40, 145, 100)), camera.ScreenToWorld(new Vector3(120, 155, 100)));
        m_glow.Block.Set(Material.ClipRectName, new Vector4(low.X, low.Y, high.X, high.Y));
        AssertRow(150, (35, s_lower), (45, s_effect), (115, s_effect), (125, s_background));
    }

    private static void AssertRow(int y, params ReadOnlySpan<(int X, Color32 Color)> expected)
    {
        var picture = Stage.Draw();
        foreach (var (x, color) in expected)
            Assert.Equal((x, color), (x, picture.At(x, y)));
    }

    /// <summary>Adds a window of 140 by 200 units, whose centre is so far from the middle of the screen.</summary>
    private Canvas AddWindow(string name, float x, Color color, int order)
    {
        var rect = (RectTransform)new SceneObject(name, m_root.Transform, true).Transform;
        rect.Size = new Vector2(140, 200);
        rect.AnchoredPosition = new Vector2(x, 0);
        var window = rect.SceneObject.Add<Canvas>();
        window.OverrideSorting = true;
        window.SortingOrder = order;
        rect.SceneObject.Add<Image>().Color = color;
        return window;
    }
}
