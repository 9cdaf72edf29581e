using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>The pictures that the game fetches by their addresses: a seal printed in cinnabar.</summary>
public static class Pictures
{
    public const string Seal = "seal.png";

    private const int c_sealSize = 200;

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

    public static string Address(Player player, string name) => $"{player.Server.WebAddress}/picture/{name}";

    public static IResult Serve(string name) => name == Seal ? DrawSeal() : Results.NotFound();

    private static IResult DrawSeal()
    {
        using var surface = SKSurface.Create(new SKImageInfo(c_sealSize, c_sealSize));
        using var paint = new SKPaint { IsAntialias = true };
        surface.Canvas.Clear();
        PrintSeal(surface.Canvas, paint);
        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        return Results.File(file.ToArray(), "image/png");
    }

    private static void PrintSeal(SKCanvas canvas, SKPaint paint)
    {
        using var chips = SKPathEffect.CreateDiscrete(7, 1.3f);
        paint.Color = 0xffb33a2b;
        paint.PathEffect = chips;
        Draw(canvas, c_stone, paint);
        paint.BlendMode = SKBlendMode.DstOut;
        Draw(canvas, c_signs, paint);
        // Where the paste was thin, paper shows.
        using var grain = SKShader.CreatePerlinNoiseFractalNoise(0.09f, 0.09f, 4, 5);
        using var thin = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 7, 0, 0, 0, -4.4f]);
        paint.Shader = grain;
        paint.ColorFilter = thin;
        paint.PathEffect = null;
        canvas.DrawPaint(paint);
    }

    private static void Draw(SKCanvas canvas, string outline, SKPaint paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }
}
