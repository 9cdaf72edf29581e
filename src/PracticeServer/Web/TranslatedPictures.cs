using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>The game's pictures with Chinese writing, drawn in English: the word tiles of the collecting festival.</summary>
public static class TranslatedPictures
{
    private const string c_language = "en";

    /// <summary>Sides of the picture, which is about as large as the game shows it, and of the drawing.</summary>
    private const int c_size = 96, c_drawing = 192;

    private const float c_letterPitch = 13, c_letterGap = 3, c_letterHeight = 16, c_stroke = 1.3f;

    /// <summary>The letters are slender, and leave a margin.</summary>
    private const float c_scaleX = 2.9f, c_scaleY = 4.3f;

    /// <summary>Half the width of the brush's edge. It is held at a slant, so that strokes are thick one way and thin the other.</summary>
    private const float c_nib = 1.3f;

    /// <summary>The words by the name of the sprite that they replace.</summary>
    private static readonly Dictionary<string, string> s_words = new()
    {
        ["welfare_word_1"] = "GOOD", ["welfare_word_2"] = "LUCK", ["welfare_word_3"] = "ALL", ["welfare_word_4"] = "YEAR",
    };

    /// <summary>The strokes of each letter, on a grid of 10 by 16.</summary>
    private static readonly Dictionary<char, string> s_letters = new()
    {
        ['A'] = "M0 16 5 0 10 16M2 11H8", ['C'] = "M9 3Q8 0 5 0 0 0 0 8 0 16 5 16 8 16 9 13", ['D'] = "M0 0V16H4Q10 16 10 8 10 0 4 0z",
        ['E'] = "M9 0H0V16H9M0 8H7", ['G'] = "M9 3Q8 0 5 0 0 0 0 8 0 16 5 16 9 16 9 12V9H6", ['K'] = "M0 0V16M9 0 0 9M3 6 10 16", ['L'] = "M0 0V16H9",
        ['O'] = "M5 0Q0 0 0 8 0 16 5 16 10 16 10 8 10 0 5 0z", ['R'] = "M0 16V0H5Q9 0 9 4.5 9 9 5 9H0M5 9 10 16", ['U'] = "M0 0V11Q0 16 5 16 10 16 10 11V0",
        ['Y'] = "M0 0 5 8 10 0M5 8V16",
    };

    /// <summary>Lists the pictures that replace the client's own, with checksums by which it detects changes.</summary>
    public static object List(string language) =>
        from name in language == c_language ? [.. s_words.Keys] : Array.Empty<string>()
        select new { spritename = name, filename = name, md5 = Convert.ToHexStringLower(MD5.HashData(Draw(s_words[name]))) };

    public static IResult Serve(string language, string name) =>
        language == c_language && s_words.TryGetValue(name, out var word) ? Results.File(Draw(word), "image/png") : Results.NotFound();

    private static byte[] Draw(string word)
    {
        using var surface = SKSurface.Create(new SKImageInfo(c_size, c_size));
        var canvas = surface.Canvas;
        canvas.Clear();
        canvas.Scale((float)c_size / c_drawing);
        canvas.Translate(c_drawing / 2, c_drawing / 2);
        using var tile = SKPath.ParseSvgPathData("M-91-55Q-40-60 4-56 50-60 90-57 94-20 91 3 94 30 89 57 40 60-2 57-50 61-89 56-94 20-91-4-94-30-91-55z");
        using var paint = new SKPaint { IsAntialias = true };
        using (paint.Shader = SKShader.CreateRadialGradient(new(-30, -30), 130, [0xffd65a45, 0xffb93c2c, 0xff8f2418], SKShaderTileMode.Clamp))
            canvas.DrawPath(tile, paint);

        paint.Shader = null;
        paint.Color = 0xff2b2622;
        paint.IsStroke = true;
        paint.StrokeWidth = 6;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(tile, paint);
        canvas.Scale(c_scaleX, c_scaleY);
        canvas.Translate((c_letterGap - (word.Length * c_letterPitch)) / 2, -c_letterHeight / 2);
        paint.Color = 0xffffe9a8;
        paint.StrokeWidth = c_stroke;
        foreach (var letter in word)
        {
            using var strokes = SKPath.ParseSvgPathData(s_letters[letter]);
            for (var slant = -c_nib; slant <= c_nib; slant += c_nib / 4)
            {
                using var edge = new SKPath(strokes);
                edge.Transform(SKMatrix.CreateTranslation(slant, -slant / 2));
                canvas.DrawPath(edge, paint);
            }

            canvas.Translate(c_letterPitch, 0);
        }

        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        return file.ToArray();
    }
}
