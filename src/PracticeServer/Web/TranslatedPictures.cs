using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>The game's pictures with Chinese writing, drawn in English: the word tiles of the collecting festival.</summary>
public static class TranslatedPictures
{
    private const string c_language = "en";
    private const int c_size = 192;
    private const float c_letterPitch = 14, c_letterGap = 4, c_letterHeight = 16, c_stroke = 3;

    /// <summary>The words by the name of the sprite that they replace.</summary>
    private static readonly Dictionary<string, string> s_words = new()
    {
        ["welfare_word_1"] = "HEAVEN", ["welfare_word_2"] = "UNDER", ["welfare_word_3"] = "GREAT", ["welfare_word_4"] = "PEACE",
    };

    /// <summary>The strokes of each letter, on a grid of 10 by 16.</summary>
    private static readonly Dictionary<char, string> s_letters = new()
    {
        ['A'] = "M0 16 5 0 10 16M2 11H8", ['C'] = "M9 3Q8 0 5 0 0 0 0 8 0 16 5 16 8 16 9 13", ['D'] = "M0 0V16H4Q10 16 10 8 10 0 4 0z",
        ['E'] = "M9 0H0V16H9M0 8H7", ['G'] = "M9 3Q8 0 5 0 0 0 0 8 0 16 5 16 9 16 9 12V9H6", ['H'] = "M0 0V16M10 0V16M0 8H10",
        ['N'] = "M0 16V0L10 16V0", ['P'] = "M0 16V0H5Q9 0 9 4.5 9 9 5 9H0", ['R'] = "M0 16V0H5Q9 0 9 4.5 9 9 5 9H0M5 9 10 16",
        ['T'] = "M0 0H10M5 0V16", ['U'] = "M0 0V11Q0 16 5 16 10 16 10 11V0", ['V'] = "M0 0 5 16 10 0",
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
        canvas.Translate(c_size / 2, c_size / 2);
        using var tile = SKPath.ParseSvgPathData("M-89-47 87-50 90 47-87 50z");
        using var paint = new SKPaint { Color = 0xffca4c39, IsAntialias = true };
        canvas.DrawPath(tile, paint);
        paint.Color = 0xff2b2622;
        paint.IsStroke = true;
        paint.StrokeWidth = 6;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(tile, paint);
        canvas.Scale(1.95f, 3.2f);
        canvas.Translate((c_letterGap - (word.Length * c_letterPitch)) / 2, -c_letterHeight / 2);
        (paint.Color, paint.StrokeWidth) = (0xffffe9a8, c_stroke);
        foreach (var letter in word)
        {
            using var strokes = SKPath.ParseSvgPathData(s_letters[letter]);
            canvas.DrawPath(strokes, paint);
            canvas.Translate(c_letterPitch, 0);
        }

        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        return file.ToArray();
    }
}
