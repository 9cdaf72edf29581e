namespace Engine;

/// <summary>
/// A texture. Its pixels stay in memory until they are uploaded, and for good when it is readable. A texture of an asset is kept as the encoded file,
/// and decoded for each upload. Rows run from the top down; texture coordinates have v 0 at the bottom.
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

    /// <summary>Whether the pixels stay in memory after they have gone to the graphics device.</summary>
    public bool IsReadable { get; set; } = true;

    /// <summary>The pixels, to be read or written; call <see cref="Apply()"/> after writing.</summary>
    public Color32[] Pixels => m_pixels ??=
        EncodedFile is not null && PictureCodec.TryDecode(EncodedFile, out _, out _, out var unpacked) ? unpacked
        : IsReadable || ContentVersion == 0 ? new Color32[Width * Height]
        : throw new InvalidOperationException($"the pixels of {this} have gone to the graphics device");

    /// <summary>The image file that the texture is decoded from at upload; null for textures made by code.</summary>
    internal byte[]? EncodedFile { get; init; }

    /// <summary>The rows that changed since the last upload.</summary>
    internal (int First, int End) ChangedRows { get; private set; } = (0, int.MaxValue);

    /// <summary>What the graphics device keeps for this texture.</summary>
    internal object? DeviceData { get; set; }

    public void Apply() => Apply(0, Height);

    /// <summary>Has the changed rows uploaded again. Call it after writing to the pixels.</summary>
    public void Apply(int firstRow, int rowCount)
    {
        ContentVersion++;
        ChangedRows = (Math.Min(ChangedRows.First, firstRow), Math.Max(ChangedRows.End, firstRow + rowCount));
    }

    /// <summary>Replaces the content by that of an encoded image.</summary>
    /// <returns>False, with the texture as it was, when the bytes are no image.</returns>
    public bool Decode(ReadOnlySpan<byte> picture)
    {
        if (!PictureCodec.TryDecode(picture, out var width, out var height, out var pixels))
            return false;

        Width = width;
        Height = height;
        m_pixels = pixels;
        Apply();
        return true;
    }

    /// <summary>Scales the texture down until no side is longer than this.</summary>
    public void ShrinkTo(int side)
    {
        var scale = (float)side / Math.Max(Width, Height);
        if (scale >= 1)
            return;

        var (width, height) = (Math.Max(1, (int)(Width * scale)), Math.Max(1, (int)(Height * scale)));
        m_pixels = PictureCodec.Scale(Pixels, Width, Height, width, height);
        Width = width;
        Height = height;
        Apply();
    }

    /// <summary>Resizes the texture without scaling: adds or removes pixels at the right and at the bottom.</summary>
    public void Resize(int width, int height)
    {
        var old = Pixels;
        var resized = new Color32[width * height];
        for (var y = 0; y < Math.Min(height, Height); y++)
            old.AsSpan(y * Width, Math.Min(width, Width)).CopyTo(resized.AsSpan(y * width));

        Width = width;
        Height = height;
        m_pixels = resized;
        Apply();
    }

    /// <summary>Called when the changed rows are uploaded.</summary>
    internal void MarkFetched()
    {
        ChangedRows = (int.MaxValue, 0);
        if (!IsReadable)
            m_pixels = null;
    }

    internal void ReleaseDeviceData()
    {
        (DeviceData as IDisposable)?.Dispose();
        DeviceData = null;
    }

    protected internal override void Release()
    {
        ReleaseDeviceData();
        m_pixels = null;
        base.Release();
    }
}
