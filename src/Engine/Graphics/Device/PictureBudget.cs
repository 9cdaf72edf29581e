namespace Engine;

/// <summary>
/// Keeps asset textures in graphics memory, even when nothing uses them any more, so that returning to a window uploads nothing. When they exceed
/// the limit, the least recently drawn are released; they are uploaded again when they are drawn.
/// </summary>
internal sealed class PictureBudget(long pixels)
{
    /// <summary>Textures that were drawn this recently aren't released.</summary>
    private const double c_inUseSeconds = 20;

    private readonly Dictionary<Texture, double> m_lastDrawn = new(ReferenceEqualityComparer.Instance);
    private double m_now;

    /// <summary>Pixels of all asset textures in graphics memory.</summary>
    public long HeldPixels { get; private set; }

    public void MarkDrawn(Texture texture)
    {
        if (texture.EncodedFile is not null)
        {
            HeldPixels += m_lastDrawn.ContainsKey(texture) ? 0 : PixelsOf(texture);
            m_lastDrawn[texture] = m_now;
        }
    }

    /// <summary>Releases the textures that weren't drawn for the longest time, until the others are within the limit.</summary>
    /// <param name="now">In seconds.</param>
    public void Trim(double now)
    {
        m_now = now;
        while (HeldPixels > pixels && LongestUnused() is { } texture)
        {
            m_lastDrawn.Remove(texture);
            HeldPixels -= PixelsOf(texture);
            texture.ReleaseDeviceData();
        }
    }

    private static long PixelsOf(Texture texture) => (long)texture.Width * texture.Height;

    private Texture? LongestUnused()
    {
        var oldest = default(Texture);
        var since = m_now - c_inUseSeconds;
        foreach (var (texture, drawn) in m_lastDrawn)
        {
            if (drawn < since)
            {
                oldest = texture;
                since = drawn;
            }
        }

        return oldest;
    }
}
