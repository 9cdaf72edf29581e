/*
 * Renders sprites and lines to check that shaders compile and that edges, rims and overlapping
 * washes look right. The constructor clears the stage, starts listening to the log and adds a
 * camera. Shader failures arrive as log lines, which Listen collects in m_errors, so a test draws
 * first and looks at the list afterwards. Other tests judge single pixels of the picture.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class ShaderPictureTests : IDisposable
{
    private readonly List<string> m_errors = [];

    public ShaderPictureTests()
    {
        Stage.Clear();
        // Subscribed after the stage is cleared, so errors logged by clearing don't count. The
        // event is static, and Dispose must unsubscribe or the listener would outlive the test.
        Log.Written += Listen;
        new SceneObject("camera").Add<Camera>();
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        EngineLoop.Reset();
    }

    [PictureFact]
    public void All_shaders_of_the_engine_compile()
    {
        const string prefix = "shaders/";
        var names = typeof(Shader).Assembly.GetManifestResourceNames().Where(n => n.StartsWith(prefix) && !n.Contains('.')).Select(n => n[prefix.Length..]);
        // Without this check, a changed resource prefix would leave nothing to compile and the
        // test would pass.
        Assert.NotEmpty(names);
        foreach (var name in names)
            AddSprite().SharedMaterial = new Material(Shader.Find(name)!);

        Stage.Draw();
        Assert.Empty(m_errors);
    }

    [PictureFact]
    public void A_broken_shader_logs_one_error_and_is_replaced()
    {
        AddSprite().SharedMaterial = new Material(Shader.Add("Broken", "vec4 shade() { return nothing; }"));
        Stage.Draw();
        // Drawing a second time shows that the error is logged once and not in each frame, and
        // that the replacement colour, magenta, is there.
        var picture = Stage.Draw();
        var line = Assert.Single(m_errors);
        Assert.StartsWith("shader Broken doesn't compile: ", line);
        Assert.Contains(new Color32(255, 0, 255), picture);
    }

    [PictureFact]
    public void A_slanted_edge_is_antialiased()
    {
        var line = new SceneObject("line").Add<LineRenderer>();
        line.PointCount = 2;
        // The slight slope makes the edge cross pixels at varying heights.
        line[1] = new Vector3(2, 0.3f, 0);
        var picture = Stage.Draw();
        var across = Enumerable.Range(0, Screen.Height).Select(y => picture.At((Screen.Width / 2) + 5, y).G).ToArray();
        Assert.Contains(across, static green => green > 250);
        // A hard edge would give just the full colour or none, so a value in between proves the
        // smoothing.
        Assert.Contains(across, static green => green is > 20 and < 235);
    }

    [PictureFact]
    public void A_paper_rim_shows_the_edge_of_what_is_hidden()
    {
        // A size of 1 shows 2 units over 300 pixels, or 150 pixels per unit. The sprite of one
        // unit thus reaches from 25 to 175 across, and its rim on to 183.
        new SceneObject("camera").Add<Camera>().OrthographicSize = 1;
        var figure = new SceneObject("figure");
        figure.Add<PaperRim>().SortingOrder = 2;
        AddSprite().Transform.SetParent(figure.Transform);
        var cover = AddSprite();
        (cover.Color, cover.SortingOrder, cover.Transform.LocalScale) = (Color.Black, 1, new(2, 2, 1));

        // The sprite is 150 pixels wide, and the rim 8.
        var picture = Stage.Draw();
        // 172 lies inside the sprite, which the black cover hides, and 185 lies beyond the rim.
        // Just 177 falls on the rim, which is sorted above the cover.
        Assert.Equal([0, 0], [picture.At(172, 150).R, picture.At(185, 150).R]);
        Assert.InRange(picture.At(177, 150).R, 60, 244);
    }

    [PictureFact]
    public void Sprites_that_dont_add_up_make_one_even_wash()
    {
        new SceneObject("camera").Add<Camera>().OrthographicSize = 1;
        // Moved by 30 pixels to either side, the sprites cover -5 to 145 and 55 to 205. At 20
        // there is one of them, at 100 both.
        foreach (var x in (float[])[-0.2f, 0.2f])
        {
            var sprite = AddSprite();
            (sprite.AddsUp, sprite.Color, sprite.Transform.LocalPosition) = (false, Color.White with { A = 0.5f }, new(x, 0, 0));
        }

        var picture = Stage.Draw();
        Assert.InRange(picture.At(20, 150).R, 120, 135);
        // Half opaque white gives about 127. Blending both in turn would give about 191 where they
        // overlap.
        Assert.Equal(picture.At(20, 150), picture.At(100, 150));

        // A rim is drawn with a mask, which the wash below it must not disturb.
        var figure = new SceneObject("figure");
        figure.Add<PaperRim>().SortingOrder = 1;
        AddSprite().Transform.SetParent(figure.Transform);
        var before = picture.At(177, 150).R;
        // 177 lies on the rim of the new sprite and within the right wash, so the rim must come
        // out brighter than the wash alone.
        Assert.InRange(Stage.Draw().At(177, 150).R, before + 20, 244);
    }

    private static SpriteRenderer AddSprite()
    {
        var sprite = new SceneObject("sprite").Add<SpriteRenderer>();
        // The texture needs 100 * 100 = 10,000 pixels. It comes out one world unit wide, on which
        // the pixel positions in the tests rely.
        sprite.Sprite = Sprites.WholeOf("white", new Texture(100, 100, [.. Enumerable.Repeat(Color32.White, 10000)]));
        return sprite;
    }

    private void Listen(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            m_errors.Add(line);
    }
}
