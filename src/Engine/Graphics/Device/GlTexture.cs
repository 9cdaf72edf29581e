using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A texture's pixels on the graphics device; freed with the texture, or when nobody holds it any more.</summary>
internal sealed class GlTexture(GL gl, GlTrash trash) : IDisposable
{
    /// <summary>How often a picture of the assets is halved for being shown smaller. Sprites on a sheet stand apart for that many.</summary>
    private const int Halvings = 3;

    /// <summary>Takes the sharper of two halvings a little longer.</summary>
    private const float Sharpness = -0.4f;

    private static Color32[] s_buffer = [];
    private uint m_framebuffer, m_stencil;
    private int m_version = -1;
    private bool? m_repeats;
    private (int Width, int Height) m_size;

    ~GlTexture() => Dispose();

    public uint Id { get; private set; } = gl.GenTexture();

    /// <summary>Draws into the texture go through this; made at the first call.</summary>
    public uint Framebuffer => m_framebuffer != 0 ? m_framebuffer : MakeFramebuffer();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        trash.Add(Id, m_framebuffer, m_stencil);
        (Id, m_framebuffer, m_stencil) = (0, 0, 0);
    }

    /// <summary>Brings the device's copy up to date; the texture is bound afterwards.</summary>
    public void Bind(Texture texture)
    {
        gl.BindTexture(TextureTarget.Texture2D, Id);
        SetEdge(texture.Repeats);
        if (m_version == texture.ContentVersion && m_size == (texture.Width, texture.Height))
        {
            return;
        }

        var isNew = m_size != (texture.Width, texture.Height);
        m_version = texture.ContentVersion;
        m_size = (texture.Width, texture.Height);
        if (isNew)
        {
            Allocate();
        }

        if (texture.Packed is { } picture)
        {
            Upload(picture, texture.Name);
            Halve();
        }
        else if (texture is not RenderTexture)
        {
            var first = isNew ? 0 : Math.Max(0, texture.ChangedRows.First);
            Upload(texture, first, isNew ? texture.Height : Math.Min(texture.Height, texture.ChangedRows.End));
            texture.MarkFetched();
            if (!texture.IsReadable)
            {
                Halve();
            }
        }
    }

    /// <summary>Only for pictures that stay as they are: icons are drawn at many sizes and would flicker and lose their lines.</summary>
    private void Halve()
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, Halvings);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, Sharpness);
        gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    private void SetEdge(bool repeats)
    {
        if (m_repeats != repeats)
        {
            m_repeats = repeats;
            var wrap = (int)(repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
        }
    }

    private unsafe void Allocate()
    {
        var (width, height) = ((uint)m_size.Width, (uint)m_size.Height);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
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
            Log.Error($"the picture {name} is broken");
            return;
        }

        var pixels = unpacked.GetPixelSpan();
        TurnOver(pixels, unpacked.RowBytes);
        var (width, height) = ((uint)m_size.Width, (uint)m_size.Height);
        gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, 0, 0, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, in pixels[0]);
    }

    private static void TurnOver(Span<byte> rows, int rowLength)
    {
        for (var spare = new byte[rowLength]; rows.Length > rowLength; rows = rows[rowLength..^rowLength])
        {
            rows[..rowLength].CopyTo(spare);
            rows[^rowLength..].CopyTo(rows);
            spare.CopyTo(rows[^rowLength..]);
        }
    }

    /// <summary>The device wants the lowest row first, and colours multiplied by their alpha.</summary>
    private unsafe void Upload(Texture texture, int first, int end)
    {
        var (width, rows) = (texture.Width, end - first);
        if (rows <= 0)
        {
            return;
        }

        if (s_buffer.Length < width * rows)
        {
            s_buffer = new Color32[width * rows];
        }

        for (var y = 0; y < rows; y++)
        {
            Multiply(texture.Pixels.AsSpan((end - 1 - y) * width, width), s_buffer.AsSpan(y * width, width));
        }

        gl.TexSubImage2D<Color32>(
            TextureTarget.Texture2D, 0, 0, texture.Height - end, (uint)width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, in s_buffer[0]);
    }

    private static void Multiply(ReadOnlySpan<Color32> from, Span<Color32> to)
    {
        for (var x = 0; x < from.Length; x++)
        {
            var c = from[x];
            to[x] = c.A == 255 ? c : new Color32(Part(c.R, c.A), Part(c.G, c.A), Part(c.B, c.A), c.A);
        }
    }

    private static byte Part(byte value, byte alpha) => (byte)(((value * alpha) + 127) / 255);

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

/// <summary>Device objects whose owners are gone. Only the thread of the device may delete them.</summary>
internal sealed class GlTrash(GL gl)
{
    private readonly System.Collections.Concurrent.ConcurrentQueue<(uint Texture, uint Framebuffer, uint Stencil)> m_gone = new();

    public void Add(uint texture, uint framebuffer, uint stencil) => m_gone.Enqueue((texture, framebuffer, stencil));

    public void Empty()
    {
        while (m_gone.TryDequeue(out var gone))
        {
            gl.DeleteTexture(gone.Texture);
            gl.DeleteFramebuffer(gone.Framebuffer);
            gl.DeleteRenderbuffer(gone.Stencil);
        }
    }
}
