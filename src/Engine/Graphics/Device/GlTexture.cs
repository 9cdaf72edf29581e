/*
 * Keeps the OpenGL side of a Texture: its pixels and, once it is drawn into, a framebuffer with a
 * stencil buffer. Bind does the work: it compares version and size with those of the last upload,
 * reserves memory when the size differs, and then fills it from the encoded file or from the
 * changed rows. A RenderTexture only gets memory, as its content is drawn. Rows are turned over on
 * the way, because OpenGL counts them from the bottom. Dispose deletes nothing itself but hands
 * the names to GlDeletionQueue, which GlDevice empties at the start of a frame and when it is
 * disposed.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A texture in graphics memory; freed with the texture, or when it is garbage collected.</summary>
internal sealed class GlTexture(GL gl, GlDeletionQueue deletions) : IDisposable
{
    /// <summary>Number of mipmap levels below the full size. The gaps between sprites in an atlas are wide enough for that many.</summary>
    private const int c_mipmapLevels = 3;

    /// <summary>Mipmap LOD bias; a negative one keeps the sharper level a little longer.</summary>
    private const float c_lodBias = -0.4f;

    /// <summary>
    /// Shared by all textures and grown to the largest upload so far, so only one thread may
    /// upload.
    /// </summary>
    private static Color32[] s_buffer = [];
    private uint m_framebuffer, m_stencil;
    private int m_version = -1;
    private (int Width, int Height) m_size;

    ~GlTexture() => Dispose();

    public uint Id { get; private set; } = gl.GenTexture();

    /// <summary>The framebuffer for drawing into the texture. Created at the first call.</summary>
    public uint Framebuffer => m_framebuffer != 0 ? m_framebuffer : MakeFramebuffer();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        deletions.Add(Id, m_framebuffer, m_stencil);
        Id = 0;
        m_framebuffer = 0;
        m_stencil = 0;
    }

    /// <summary>Binds the texture, and uploads what has changed.</summary>
    public void Bind(Texture texture)
    {
        // Binds to the active texture unit, which the caller selects. It comes before the check
        // because the uploads below also go to the bound texture.
        gl.BindTexture(TextureTarget.Texture2D, Id);
        if (m_version == texture.ContentVersion && m_size == (texture.Width, texture.Height))
            return;

        // Must be worked out before m_size is overwritten.
        var isNew = m_size != (texture.Width, texture.Height);
        m_version = texture.ContentVersion;
        m_size = (texture.Width, texture.Height);
        if (isNew)
            Allocate();

        if (texture.EncodedFile is { } picture)
        {
            Upload(picture, texture.Name);
            GenerateMipmaps();
        }
        else if (texture is not RenderTexture)
        {
            // New memory has no content, so all rows are sent; otherwise only the changed ones,
            // clamped to the texture.
            var first = isNew ? 0 : Math.Max(0, texture.ChangedRows.First);
            Upload(texture, first, isNew ? texture.Height : Math.Min(texture.Height, texture.ChangedRows.End));
            texture.MarkFetched();
            if (!texture.IsReadable)
                GenerateMipmaps();
        }
    }

    /// <summary>Generates mipmaps, so that icons stay smooth where they are drawn smaller. Only for textures that don't change.</summary>
    private void GenerateMipmaps()
    {
        // Set before generating, so that no further levels are made: a picture 1024 pixels wide
        // gets copies of 512, 256 and 128.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, c_mipmapLevels);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, c_lodBias);
        gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    /// <summary>Reserves graphics memory for the current size.</summary>
    private unsafe void Allocate()
    {
        var (width, height) = ((uint)m_size.Width, (uint)m_size.Height);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        // OpenGL's default filter expects mipmaps, and a texture without them can't be sampled.
        // GenerateMipmaps replaces this filter where there are some.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        // The stencil buffer must grow with the texture, since drawing is limited to the area that
        // both cover. It stays attached, so the framebuffer needn't be made again.
        if (m_stencil != 0)
        {
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, m_stencil);
            gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)m_size.Width, (uint)m_size.Height);
        }
    }

    private void Upload(byte[] picture, string name)
    {
        using var unpacked = PictureCodec.Unpack(picture);
        if (unpacked is null)
        {
            // Bind has already noted the version, so a broken picture isn't unpacked again until
            // its version or size changes.
            Log.Error($"the picture {name} is broken");
            return;
        }

        var pixels = unpacked.GetPixelSpan();
        FlipRows(pixels, unpacked.RowBytes);
        var (width, height) = ((uint)m_size.Width, (uint)m_size.Height);
        // OpenGL reads width * height * 4 bytes from here without knowing the span's length, so
        // the unpacked picture must have the texture's size and no gaps between rows.
        gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, 0, 0, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, in pixels[0]);
    }

    private static void FlipRows(Span<byte> rows, int rowLength)
    {
        // Swaps the outermost rows, then narrows the span by one row at each end. Of five rows, 0
        // and 4 change places, then 1 and 3, and the middle one stays.
        for (var spare = new byte[rowLength]; rows.Length > rowLength; rows = rows[rowLength..^rowLength])
        {
            rows[..rowLength].CopyTo(spare);
            rows[^rowLength..].CopyTo(rows);
            spare.CopyTo(rows[^rowLength..]);
        }
    }

    /// <summary>Uploads rows of pixels, as OpenGL needs them: the lowest first, and colours multiplied by their alpha.</summary>
    private unsafe void Upload(Texture texture, int first, int end)
    {
        var width = texture.Width;
        var rows = end - first;
        if (rows <= 0)
            return;

        if (s_buffer.Length < width * rows)
            s_buffer = new Color32[width * rows];

        // Goes from the last row up. In a texture 10 high, rows 2 to 4 (first 2, end 5) are stored
        // as 4, 3, 2 and uploaded from OpenGL's row 10 - 5 = 5.
        for (var y = 0; y < rows; y++)
            PremultiplyAlpha(texture.Pixels.AsSpan((end - 1 - y) * width, width), s_buffer.AsSpan(y * width, width));

        gl.TexSubImage2D<Color32>(
            TextureTarget.Texture2D, 0, 0, texture.Height - end, (uint)width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, in s_buffer[0]);
    }

    private static void PremultiplyAlpha(ReadOnlySpan<Color32> from, Span<Color32> to)
    {
        for (var x = 0; x < from.Length; x++)
        {
            var c = from[x];
            to[x] = c.A == 255 ? c : new Color32(Premultiply(c.R, c.A), Premultiply(c.G, c.A), Premultiply(c.B, c.A), c.A);
        }
    }

    /// <summary>
    /// Adding 127 rounds to the nearest value: 101 at alpha 128 is 50.7 and gives 51. The largest
    /// result is 255, so the cast loses nothing.
    /// </summary>
    private static byte Premultiply(byte value, byte alpha) => (byte)(((value * alpha) + 127) / 255);

    /// <summary>
    /// Leaves the new framebuffer bound, so callers must fetch the names they need before they bind
    /// any. The 8 stencil bits hold the mask depth and covered bit of GlDevice.
    /// </summary>
    private uint MakeFramebuffer()
    {
        m_framebuffer = gl.GenFramebuffer();
        m_stencil = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, m_stencil);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)m_size.Width, (uint)m_size.Height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, m_framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, 0);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, m_stencil);
        return m_framebuffer;
    }
}

/// <summary>OpenGL objects to delete. Finalizers add them, because only the render thread may delete them.</summary>
internal sealed class GlDeletionQueue(GL gl)
{
    /// <summary>
    /// Concurrent, because the finalizer thread may add while the render thread takes entries out.
    /// </summary>
    private readonly System.Collections.Concurrent.ConcurrentQueue<(uint Texture, uint Framebuffer, uint Stencil)> m_gone = new();

    public void Add(uint texture, uint framebuffer, uint stencil) => m_gone.Enqueue((texture, framebuffer, stencil));

    public void DeleteAll()
    {
        // A texture that was never drawn into has 0 for framebuffer and stencil, which OpenGL
        // ignores when deleting.
        while (m_gone.TryDequeue(out var gone))
        {
            gl.DeleteTexture(gone.Texture);
            gl.DeleteFramebuffer(gone.Framebuffer);
            gl.DeleteRenderbuffer(gone.Stencil);
        }
    }
}
