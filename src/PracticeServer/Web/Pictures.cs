/*
 * Draws two PNG images from vector outlines, anew for each request. Serve chooses the size and the
 * painting method by name; the first Draw sets up a blank surface and a paint, runs that method on
 * them and encodes the result. Both painting methods work through the second Draw and change the
 * shared paint as they go, so the order of their steps matters.
 */
using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>The pictures that the game fetches by their addresses: a seal printed in cinnabar, and a portrait.</summary>
public static class Pictures
{
    /// <summary>
    /// Each name is both the last part of an address and the case that Serve matches.
    /// </summary>
    public const string Seal = "seal.png", Steward = "steward.png";

    /// <summary>
    /// The outlines are in pixels of these sizes and nothing scales them, so a new size needs new
    /// outlines too.
    /// </summary>
    private const int c_sealSize = 200, c_portraitSize = 320;

    private const uint c_ink = 0xff2b2622;

    private const string c_stone = "M7 9 62 5 120 8 176 4 194 10 196 74 193 128 196 186 184 196 110 193 54 197 9 194 4 132 7 70z";

    /// <summary>"Peace under heaven", read from the right.</summary>
    private const string c_signs =
        "M116 28 178 26 179 37 115 39zM107 53 184 50 184 61 108 64z" +
        "M140 32 153 32Q152 76 116 97L107 88Q141 68 140 32zM152 58Q160 80 185 86L177 98Q150 90 142 64z" +
        "M107 113 184 109 184 121 108 124zM138 117 152 117 150 186 139 184zM152 131Q170 138 180 151L170 160Q162 148 147 142z" +
        "M17 47 93 43 93 55 18 58z" +
        "M48 21 61 21Q62 76 26 97L17 88Q48 68 48 21zM60 52Q66 80 94 87L86 98Q58 88 51 58zM42 79 53 74Q60 82 61 94L50 98Q49 88 42 79z" +
        "M23 113 89 109 89 120 24 124zM31 130 42 126Q49 133 50 142L39 145Q38 136 31 130zM71 126 82 130Q78 139 69 146L61 139Q68 134 71 126z" +
        "M15 149 95 146 95 157 16 160zM49 117 62 117 61 187 50 185z";

    /// <summary>A man with a white beard under a straw hat. Each part is filled, outlined in ink, or both.</summary>
    private static readonly (uint Fill, float Line, string Path)[] s_steward =
    [
        (0xff8fb3a4, 0, "M0 0H320V320H0z"),
        (0xffa9c6b6, 0, "M0 214Q50 150 92 186 132 120 186 170 232 122 320 196V320H0z"),
        (0xff4f7f9c, 5, "M34 330Q44 262 112 238L160 262 208 238Q276 262 286 330z"),
        (0xfff4ead2, 4, "M110 232 130 226 196 330H164zM190 226 210 232 178 290 164 270z"),
        (0xfff0cda6, 5, "M104 130Q98 196 130 220 160 238 190 220 222 196 216 130z"),
        (0x70845a3a, 0, "M104 130H216Q217 148 213 160 160 176 107 160 103 148 104 130z"),
        (0, 5, "M122 176Q134 165 147 176M173 176Q186 165 198 176"),
        (0, 3.5f, "M160 176Q169 190 158 193"),
        (0xffece7dc, 4, "M111 186Q116 204 134 206 160 198 186 206 204 204 209 186 216 244 160 298 104 244 111 186z"),
        (0xfffaf7ef, 3.5f, "M160 200Q140 192 118 216 144 222 160 207 176 222 202 216 180 192 160 200z"),
        (0, 2, "M138 226Q140 250 152 274M160 226V282M182 226Q180 250 168 274"),
        (0, 4, "M152 219Q160 225 168 219"),
        (0xffdcae62, 6, "M160 34Q200 82 296 132 300 144 284 146 160 172 36 146 20 144 24 132 120 82 160 34z"),
        (0, 2, "M160 38Q140 92 62 148M160 38Q150 96 112 156M160 38V160M160 38Q170 96 208 156M160 38Q180 92 258 148"),
        (0, 2, "M132 66Q160 76 188 66M98 92Q160 110 222 92M60 116Q160 142 260 116"),
        (0xffb33a2b, 4, "M148 38Q150 22 160 22 170 22 172 38 160 46 148 38z"),
    ];

    /// <summary>
    /// The path must match the route "/picture/{name}" that WebServer maps to Serve.
    /// </summary>
    public static string Address(Player player, string name) => $"{player.Server.WebAddress}/picture/{name}";

    public static IResult Serve(string name) => name switch
    {
        Seal => Draw(c_sealSize, PrintSeal),
        Steward => Draw(c_portraitSize, PaintSteward),
        _ => Results.NotFound(),
    };

    private static IResult Draw(int size, Action<SKCanvas, SKPaint> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using var paint = new SKPaint { IsAntialias = true };
        // Starts out transparent, and whatever a painting method leaves bare or cuts out stays so
        // in the PNG.
        surface.Canvas.Clear();
        draw(surface.Canvas, paint);
        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        // The bytes are copied out because the response is sent after the picture's data is
        // disposed.
        return Results.File(file.ToArray(), "image/png");
    }

    private static void PrintSeal(SKCanvas canvas, SKPaint paint)
    {
        // Breaks outlines into pieces about 7 pixels long and shifts them by up to 1.3, which
        // makes the edges ragged.
        using var chips = SKPathEffect.CreateDiscrete(7, 1.3f);
        paint.Color = 0xffb33a2b;
        paint.PathEffect = chips;
        Draw(canvas, c_stone, paint);
        // From here on, drawing erases: only the source's opacity counts, not its colour. The
        // signs are cut out of the stone, and the grain below wears it thin.
        paint.BlendMode = SKBlendMode.DstOut;
        Draw(canvas, c_signs, paint);
        // Where the paste was thin, paper shows.
        using var grain = SKShader.CreatePerlinNoiseFractalNoise(0.09f, 0.09f, 4, 5);
        // Opacity becomes 7 × red − 4.4, limited to 0 to 1. Noise with red below about 0.63 erases
        // nothing, 0.7 erases half, and above about 0.77 all.
        using var thin = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 7, 0, 0, 0, -4.4f]);
        paint.Shader = grain;
        paint.ColorFilter = thin;
        paint.PathEffect = null;
        canvas.DrawPaint(paint);
    }

    private static void PaintSteward(SKCanvas canvas, SKPaint paint)
    {
        using var disc = SKPath.ParseSvgPathData("M0 160A160 160 0 0 1 320 160 160 160 0 0 1 0 160z");
        // Must precede the parts, so that the corners outside the circle stay transparent.
        canvas.ClipPath(disc, antialias: true);
        (paint.StrokeCap, paint.StrokeJoin) = (SKStrokeCap.Round, SKStrokeJoin.Round);
        // Parts are painted from back to front, so later ones cover earlier ones. A fill of 0 is
        // fully transparent, and such a part shows only its lines.
        foreach (var (fill, line, path) in s_steward)
        {
            (paint.Color, paint.IsStroke) = (fill, false);
            Draw(canvas, path, paint);
            // Skia draws a stroke of width 0 as a hairline, so parts without an outline must stop
            // here.
            if (line == 0)
                continue;

            paint.Color = c_ink;
            paint.IsStroke = true;
            paint.StrokeWidth = line;
            Draw(canvas, path, paint);
        }
    }

    private static void Draw(SKCanvas canvas, string outline, SKPaint paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }
}
