namespace Engine;

/// <summary>
/// Takes pictures of the assets off the device when it holds too many, those first that were drawn longest ago.
/// They come back when they are drawn.
/// </summary>
internal sealed class PictureBudget(long pixels)
{
    /// <summary>Seconds in which a picture counts as in use.</summary>
    private const double InUse = 20;

    private readonly Dictionary<Texture, double> m_lastDrawn = new(ReferenceEqualityComparer.Instance);
    private double m_now;

    /// <summary>Of all pictures on the device.</summary>
    public long HeldPixels { get; private set; }

    public void MarkDrawn(Texture texture)
    {
        if (texture.Packed is not null)
        {
            HeldPixels += m_lastDrawn.ContainsKey(texture) ? 0 : PixelsOf(texture);
            m_lastDrawn[texture] = m_now;
        }
    }

    /// <param name="now">In seconds.</param>
    public void Trim(double now)
    {
        m_now = now;
        while (HeldPixels > pixels && LongestUnused() is { } texture)
        {
            m_lastDrawn.Remove(texture);
            HeldPixels -= PixelsOf(texture);
            texture.LeaveDevice();
        }
    }

    private static long PixelsOf(Texture texture) => (long)texture.Width * texture.Height;

    private Texture? LongestUnused()
    {
        var (oldest, since) = (default(Texture), m_now - InUse);
        foreach (var (texture, drawn) in m_lastDrawn)
        {
            if (drawn < since)
            {
                (oldest, since) = (texture, drawn);
            }
        }

        return oldest;
    }
}
