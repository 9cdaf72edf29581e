using System.Numerics;

namespace Engine;

/// <summary>Takes screenshots. Call it at the end of a frame: before, the frame is only drawn in part.</summary>
public static class ScreenCapture
{
    /// <summary>Reads a part of the screen in pixels from the lower left corner, or all of it.</summary>
    /// <returns>Rows from the top down; black where nothing can be drawn or beyond the edge.</returns>
    public static Color32[] Read(Rect? area = null)
    {
        var (from, size) = area is { } part ? (part.Min, part.Size) : (Vector2.Zero, Screen.Size);
        var (width, height) = ((int)size.X, (int)size.Y);
        var pixels = Rendering.Device?.Read(null, (int)from.X, (int)from.Y, width, height) ?? new Color32[width * height];
        foreach (ref var pixel in pixels.AsSpan())
            pixel = pixel with { A = 255 };

        return pixels;
    }

    /// <summary>Reads a texture that a camera drew into, with its alpha.</summary>
    public static Color32[] Read(RenderTexture source)
    {
        var pixels = Rendering.Device?.Read(source, 0, 0, source.Width, source.Height) ?? new Color32[source.Width * source.Height];
        foreach (ref var pixel in pixels.AsSpan())
        {
            // Render textures have premultiplied alpha.
            var color = (Color)pixel;
            pixel = color.A is > 0 and < 1 ? new Color(color.R / color.A, color.G / color.A, color.B / color.A, color.A) : pixel;
        }

        return pixels;
    }

    /// <summary>Writes the whole screen to a file.</summary>
    public static void Save(string file) => File.WriteAllBytes(file, PictureCodec.EncodePng(Screen.Width, Screen.Height, Read()));
}
