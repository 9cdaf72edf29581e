/*
 * Tests a cover that is rubbed away and the texture areas that a masked map sprite hands to its
 * shader. The constructor lays a cover of 200 over a frame of 300 and has the mask watch a square
 * of 100 in the middle. Points are erased either directly or by simulated strokes, then the
 * cleaned percentage and the state are read back.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class MaskTests : WindowTest
{
    private readonly RectTransform m_frame, m_inside;
    private readonly UIEraseMask m_mask;

    public MaskTests()
    {
        m_frame = CreateNode("frame", Mgr.CanvasTrans!, 300);
        m_inside = CreateNode("inside", m_frame, 100);
        var cover = CreateNode("cover", m_frame, 200).SceneObject;
        cover.Add<RawImage>();
        m_mask = new(cover, m_frame, Mgr.Camera, 200, 200, new Texture(64, 64), 20, Vector2.Zero, 60, Call("over"));
        m_mask.SetCleanRect([m_inside]);
    }

    [Fact]
    public void Rubbing_erases_a_circle_and_finishes_at_the_required_share()
    {
        var middle = InputSimulator.PixelOf(m_frame)!.Value;
        m_mask.CheckPoint(middle);
        // A circle of radius 20 has an area of about 1257, which is 12 percent of the square's
        // 10,000 after rounding down.
        Assert.Equal(12, m_mask.CheckRectClean(m_inside));
        // This point lies outside the watched square, which ends at -50, so the share stays at 12.
        m_mask.CheckPoint(PixelAt(-100, 0));
        Assert.Equal((12, 2), (m_mask.CheckRectClean(m_inside), m_mask.CheckEraseState()));

        // Five strokes 20 apart cross the whole square, and their circles overlap, so hardly
        // anything is left between them.
        for (var y = -40; y <= 40; y += 20)
        {
            InputSimulator.Press(PixelAt(-50, y));
            for (var x = -40; x <= 50; x += 10)
            {
                InputSimulator.Move(PixelAt(x, y));
                Frame();
            }

            InputSimulator.Release(PixelAt(50, y));
            Frame();
        }

        Assert.True(m_mask.CheckRectClean(m_inside) > 90);
        m_mask.CheckEraseProgress();
        // The second call shows that the callback is raised just once.
        m_mask.CheckEraseProgress();
        Assert.Equal(["over"], Calls);
        Assert.Equal(3, m_mask.CheckEraseState());

        // Puts the cover back: the share returns to 0 and the state from 3 to 1.
        m_mask.RefreshShow();
        Assert.Equal((0, 1), (m_mask.CheckRectClean(m_inside), m_mask.CheckEraseState()));
    }

    [Fact]
    public void The_map_sprites_shader_gets_the_areas_of_sprite_and_mask()
    {
        var texture = new Texture(100, 100);
        var renderer = new SceneObject("sprite").Add<SpriteRenderer>();
        renderer.Sprite = new("own", texture, new Rect(0, 0, 50, 100), Vector2.Zero);
        renderer.SharedMaterial = new(Shader.Find("Orvel/Map Sprite")!);
        var mask = renderer.SceneObject.Add<MapSpriteMask>();
        // Areas hold offset and size as fractions of the texture: 50 of 100 pixels in width gives
        // 0.5. Without a mask sprite, the mask's area is the whole texture.
        Assert.Equal((new Vector4(0, 0, 0.5f, 1), new Vector4(0, 0, 1, 1)), Areas());

        mask.MaskSprite = new("mask", texture, new Rect(50, 0, 50, 50), Vector2.Zero);
        Frame();
        Assert.Equal((new Vector4(0, 0, 0.5f, 1), new Vector4(0.5f, 0, 0.5f, 0.5f)), Areas());

        (Vector4, Vector4) Areas() => (renderer.Material.Values.GetVector("_SpriteUVAndWH"), renderer.Material.Values.GetVector("_MaskUVAndWH"));
    }

    private static RectTransform CreateNode(string name, Transform parent, float size)
    {
        var rect = (RectTransform)new SceneObject(name, parent, true).Transform;
        rect.SizeDelta = new(size);
        return rect;
    }

    private Vector2 PixelAt(float x, float y) => Mgr.Camera!.WorldToScreen(m_frame.LocalToWorld(new(x, y, 0))).AsVector2();
}
