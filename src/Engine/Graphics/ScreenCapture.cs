namespace Engine;

/// <summary>Pictures of what is on the screen. Right after a frame is drawn, as at the end of a frame, they show all of it.</summary>
public static class ScreenCapture
{
    /// <summary>Reads a part of the screen in pixels from the lower left corner, or all of it.</summary>
    /// <returns>Rows from the top down; black where nothing can be drawn or beyond the edge.</returns>
    public static Color32[] Read(Rect? area = null) => Read(null, area ?? new Rect(default, Screen.Size));

    /// <summary>Reads a texture that a camera drew into.</summary>
    public static Color32[] Read(RenderTexture source) => Read(source, new Rect(0, 0, source.Width, source.Height));

    /// <summary>Writes the whole screen to a file.</summary>
    public static void Save(string file) => File.WriteAllBytes(file, PictureCodec.EncodePng(Screen.Width, Screen.Height, Read()));

    private static Color32[] Read(RenderTexture? source, Rect area)
    {
        var pixels = Rendering.Device?.Read(source, (int)area.XMin, (int)area.YMin, (int)area.Width, (int)area.Height)
            ?? new Color32[(int)area.Width * (int)area.Height];
        foreach (ref var pixel in pixels.AsSpan())
        {
            pixel = pixel with { A = 255 };
        }

        return pixels;
    }
}
