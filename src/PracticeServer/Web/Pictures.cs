using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>The pictures that the game fetches by their addresses, drawn in red.</summary>
public static class Pictures
{
    public const string Seal = "seal.png";

    private const int c_size = 200;

    private static readonly Dictionary<string, string> s_strokes = new()
    {
        [Seal] = "M14 14H186V186H14ZM40 40H88V88H40ZM112 40H160V64H112V88H160M40 112H88M64 112V160M40 160H88M112 160V112H160V160H136V136",
    };

    public static string Address(Player player, string name) => $"{player.Server.WebAddress}/picture/{name}";

    public static IResult Show(string name)
    {
        if (!s_strokes.TryGetValue(name, out var strokes)) return Results.NotFound();
        using var surface = SKSurface.Create(new SKImageInfo(c_size, c_size));
        using var path = SKPath.ParseSvgPathData(strokes);
        using var brush = new SKPaint { Color = 0xffb33a2b, IsStroke = true, StrokeWidth = 9, IsAntialias = true };
        (brush.StrokeCap, brush.StrokeJoin) = (SKStrokeCap.Round, SKStrokeJoin.Round);
        surface.Canvas.Clear();
        surface.Canvas.DrawPath(path, brush);
        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        return Results.File(file.ToArray(), "image/png");
    }
}
