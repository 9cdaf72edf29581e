namespace Engine;

/// <summary>
/// A picture. Its pixels are kept in memory until they have gone to the graphics device, and for good when it is readable.
/// Rows run from the top down; texture coordinates have v 0 at the bottom.
/// </summary>
public class Texture : EngineObject
{
    private Color32[]? m_pixels;

    public Texture(int width, int height, Color32[]? pixels = null)
    {
        Width = width;
        Height = height;
        m_pixels = pixels;
    }

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>Grows with every change of the pixels, so that the device uploads them once.</summary>
    public int ContentVersion { get; private set; }

    /// <summary>The pixels, to be read or written; call <see cref="Apply"/> after writing.</summary>
    public Color32[] Pixels => m_pixels ??= new Color32[Width * Height];

    public void Apply() => ContentVersion++;

    /// <summary>Takes over the size and the pixels of an encoded picture.</summary>
    /// <returns>False, with the texture as it was, when the bytes are no picture.</returns>
    public bool Decode(ReadOnlySpan<byte> picture)
    {
        if (!PictureCodec.TryDecode(picture, out var width, out var height, out var pixels))
        {
            return false;
        }

        (Width, Height, m_pixels) = (width, height, pixels);
        Apply();
        return true;
    }
}
