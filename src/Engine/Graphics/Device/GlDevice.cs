using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws with OpenGL 3.3. The screen is a texture until it is presented, so that it can be read and blurred at any time.</summary>
internal sealed class GlDevice : GraphicsDevice
{
    /// <summary>The background of a blurred window is halved until it is no higher, so that it looks the same in any window.</summary>
    private const int c_blurredHeight = 100;

    /// <summary>Smallest alpha at which a mask's shape counts as covered.</summary>
    private const float c_maskAlpha = 0.5f;

    /// <summary>Smallest alpha at which a pixel counts as covered by a renderer that doesn't add up.</summary>
    private const float c_coveredAlpha = 0.02f;

    /// <summary>Parts of the stencil buffer: the number of masks around a pixel, and whether a renderer that doesn't add up has covered it.</summary>
    private const uint c_depthBits = 0x7F, c_coveredBit = 0x80;

    /// <summary>
    /// Limit for asset textures in graphics memory, in pixels: 320 MB with mipmaps. The home screen and one window fit, so that going back uploads
    /// nothing.
    /// </summary>
    private const long c_maxAssetPixels = 60 << 20;

    private static readonly Color s_barColor = new(0.11f, 0.1f, 0.09f);

    private readonly GL m_gl;
    private readonly GlDeletionQueue m_deletions;
    private readonly PictureBudget m_budget = new(c_maxAssetPixels);
    private readonly uint m_vertices, m_indices;
    private readonly Texture m_white = new(1, 1, [Color32.White]) { Name = "white" };

    /// <summary>Copies of the background, each half as large as the one before.</summary>
    private readonly RenderTexture?[] m_blurred = new RenderTexture?[16];

    private RenderTexture m_screen = new(1, 1);
    private RenderTexture? m_background;

    /// <summary>Number of camera views drawn so far.</summary>
    private int m_pass;

    /// <summary>Pixels in graphics memory at the last <see cref="FreeMemory"/>.</summary>
    private long m_heldPixels;

    public GlDevice(Func<string, nint> getAddress)
    {
        m_gl = GL.GetApi(getAddress);
        m_deletions = new GlDeletionQueue(m_gl);
        m_gl.BindVertexArray(m_gl.GenVertexArray());
        m_vertices = m_gl.GenBuffer();
        m_indices = m_gl.GenBuffer();
        m_gl.BindBuffer(BufferTargetARB.ArrayBuffer, m_vertices);
        m_gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, m_indices);
        DescribeVertices();
        m_gl.Enable(EnableCap.Blend);
        m_gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        GraphicsInfo.Name = m_gl.GetStringS(StringName.Renderer);
        GraphicsInfo.Vendor = m_gl.GetStringS(StringName.Vendor);
        GraphicsInfo.Version = "OpenGL " + m_gl.GetStringS(StringName.Version);
        GraphicsInfo.Formats = With("OES_compressed_ETC1_RGB8_texture", TextureFormats.Etc1)
            | With("ARB_ES3_compatibility", TextureFormats.Etc1 | TextureFormats.Etc2)
            | With("KHR_texture_compression_astc_ldr", TextureFormats.Astc) | With("IMG_texture_compression_pvrtc", TextureFormats.Pvrtc)
            | With("EXT_texture_compression_s3tc", TextureFormats.Dxt1);
        GraphicsInfo.Memory = ReadMemory();
        Log.Info($"drawing with {GraphicsInfo.Name}, {GraphicsInfo.Version}");

        TextureFormats With(string extension, TextureFormats formats) => m_gl.IsExtensionPresent(extension) ? formats : TextureFormats.None;
    }

    /// <summary>Returns the graphics memory in megabytes; 0 where the driver doesn't tell it.</summary>
    private int ReadMemory()
    {
        const int nvidia = 0x9047, amd = 0x87FC, kilobytes = 1024;
        if (m_gl.IsExtensionPresent("NVX_gpu_memory_info"))
            return m_gl.GetInteger((GetPName)nvidia) / kilobytes;

        if (!m_gl.IsExtensionPresent("ATI_meminfo"))
            return 0;

        Span<int> pool = stackalloc int[4];
        m_gl.GetInteger((GetPName)amd, pool);
        return pool[0] / kilobytes;
    }

    public override void BeginFrame()
    {
        FreeMemory();
        if ((m_screen.Width, m_screen.Height) != (Screen.Width, Screen.Height))
        {
            m_screen.Release();
            m_screen = new RenderTexture(Screen.Width, Screen.Height) { Name = "screen" };
        }

        BindTarget(m_screen);
        Clear(Color.Black);
    }

    public override void Draw(Batches batches, Camera camera)
    {
        var target = camera.Target.OrNull() ?? m_screen;
        BindTarget(target);
        if (camera.Clear == ClearMode.Color)
            Clear(camera.Background);

        m_gl.StencilMask(c_depthBits | c_coveredBit);
        m_gl.ClearStencil(0);
        m_gl.Clear(ClearBufferMask.StencilBufferBit);
        if (batches.All.Length == 0)
            return;

        m_pass++;
        m_gl.BufferData(BufferTargetARB.ArrayBuffer, batches.Mesh.AllVertices, BufferUsageARB.StreamDraw);
        m_gl.BufferData(BufferTargetARB.ElementArrayBuffer, batches.Mesh.AllIndices, BufferUsageARB.StreamDraw);
        var viewProjection = camera.ViewProjection;
        foreach (ref readonly var batch in batches.All)
            Draw(batch, target, viewProjection);
    }

    /// <summary>Copies the screen to the window, whose buffers the caller then swaps.</summary>
    /// <param name="left">Width in pixels of the dark bar on each side.</param>
    public void Present(int width, int height, int left)
    {
        m_gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, DataOf(m_screen).Framebuffer);
        m_gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        if (left > 0)
            Clear(s_barColor);

        m_gl.BlitFramebuffer(
            0, 0, m_screen.Width, m_screen.Height, left, 0, width - left, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
    }

    public override Color32[] Read(RenderTexture? source, int x, int y, int width, int height)
    {
        var pixels = new Color32[width * height];
        BindTarget(source.OrNull() ?? m_screen);
        m_gl.ReadPixels(x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, out pixels[0]);
        var kept = new Color32[width];
        for (var row = 0; row < height / 2; row++)
        {
            var upper = pixels.AsSpan(row * width, width);
            var lower = pixels.AsSpan((height - 1 - row) * width, width);
            upper.CopyTo(kept);
            lower.CopyTo(upper);
            kept.CopyTo(lower);
        }

        return pixels;
    }

    public override void Dispose()
    {
        m_screen.Release();
        m_deletions.DeleteAll();
        m_gl.Dispose();
    }

    private void FreeMemory()
    {
        m_budget.Trim(Clock.RealTime);
        m_deletions.DeleteAll();
        if (m_heldPixels != m_budget.HeldPixels)
        {
            m_heldPixels = m_budget.HeldPixels;
            NativeHeap.Trim();
        }
    }

    /// <summary>Tells OpenGL the fields of <see cref="Vertex"/>, in their order: number, type and offset in bytes of their values.</summary>
    private unsafe void DescribeVertices()
    {
        Attribute(0, 3, VertexAttribPointerType.Float, 0);
        Attribute(1, 4, VertexAttribPointerType.UnsignedByte, 12);
        Attribute(2, 2, VertexAttribPointerType.Float, 16);
        Attribute(3, 2, VertexAttribPointerType.Float, 24);
        Attribute(4, 2, VertexAttribPointerType.Float, 32);

        void Attribute(uint index, int size, VertexAttribPointerType type, int offset)
        {
            m_gl.EnableVertexAttribArray(index);
            m_gl.VertexAttribPointer(index, size, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(Vertex), (void*)offset);
        }
    }

    private unsafe void Draw(in Batch batch, RenderTexture target, in Matrix4x4 viewProjection)
    {
        var shader = batch.Material.Shader;
        var program = (GlProgram)(shader.DeviceData ??= GlProgram.Make(m_gl, shader));
        if (program.NeedsBackground)
            BlurBackground(target);

        m_gl.UseProgram(program.Id);
        program.SetCameraUniforms(m_pass, viewProjection, new Vector2(target.Width, target.Height));
        program.SetUniforms(batch.Material, batch.Block);
        BindTextures(program, batch);
        SetMask(program, batch);
        m_gl.DrawElements(PrimitiveType.Triangles, (uint)batch.IndexCount, DrawElementsType.UnsignedInt, (void*)(batch.FirstIndex * sizeof(int)));
    }

    private void BindTextures(GlProgram program, in Batch batch)
    {
        for (var i = program.Textures.Length - 1; i >= 0; i--)
        {
            m_gl.ActiveTexture(TextureUnit.Texture0 + i);
            var texture = FindTexture(program.Textures[i], batch).OrNull() ?? m_white;
            DataOf(texture).Bind(texture);
            m_budget.MarkDrawn(texture);
        }
    }

    /// <summary>Returns the texture for a name in the shader: the renderer's own before the material's.</summary>
    private Texture? FindTexture(string name, in Batch batch)
    {
        if (name == "_PictureTex")
            return m_background;

        if (name == "_MainTex" && batch.Texture.OrNull() is { } main)
            return main;

        return batch.Block is not null && batch.Block.TryGet(name, out Texture? own) ? own : batch.Material.Values.GetTexture(name);
    }

    /// <summary>
    /// Sets up the stencil test: a mask's shape changes the depth of the pixels that it covers, and its content is drawn only where the depth is right.
    /// </summary>
    private void SetMask(GlProgram program, in Batch batch)
    {
        var isShape = batch.Step is MaskStep.Open or MaskStep.Close;
        var isOnce = batch.Step == MaskStep.Once;
        program.SetAlphaCutoff(isShape ? c_maskAlpha : isOnce ? c_coveredAlpha : 0);
        m_gl.ColorMask(!isShape, !isShape, !isShape, !isShape);
        if (batch.MaskDepth == 0 && batch.Step == MaskStep.None)
        {
            m_gl.Disable(EnableCap.StencilTest);
            return;
        }

        m_gl.Enable(EnableCap.StencilTest);
        m_gl.StencilMask(isOnce ? c_coveredBit : c_depthBits);
        m_gl.StencilFunc(
            StencilFunction.Equal, batch.MaskDepth + (batch.Step == MaskStep.Close ? 1 : 0), isOnce ? c_depthBits | c_coveredBit : c_depthBits);
        m_gl.StencilOp(StencilOp.Keep, StencilOp.Keep, batch.Step switch
        {
            MaskStep.Open => StencilOp.Incr,
            MaskStep.Close => StencilOp.Decr,
            MaskStep.Once => StencilOp.Invert,
            _ => StencilOp.Keep,
        });
    }

    /// <summary>Blurs what is drawn so far: halves it a few times, and the smallest copy is later drawn large again.</summary>
    private void BlurBackground(RenderTexture target)
    {
        m_gl.ColorMask(true, true, true, true);
        var source = target;
        for (var i = 0; i == 0 || source.Height > c_blurredHeight; i++)
        {
            var (width, height) = (Math.Max(1, source.Width / 2), Math.Max(1, source.Height / 2));
            if (m_blurred[i] is not { } smaller || (smaller.Width, smaller.Height) != (width, height))
            {
                m_blurred[i]?.Release();
                m_blurred[i] = smaller = new RenderTexture(width, height) { Name = "blur" };
            }

            var (from, to) = (FramebufferOf(source), FramebufferOf(smaller));
            m_gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
            m_gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
            m_gl.BlitFramebuffer(
                0, 0, source.Width, source.Height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
            source = smaller;
        }

        m_background = source;
        BindTarget(target);
    }

    private void BindTarget(RenderTexture target)
    {
        m_gl.BindFramebuffer(FramebufferTarget.Framebuffer, FramebufferOf(target));
        m_gl.Viewport(0, 0, (uint)target.Width, (uint)target.Height);
    }

    private uint FramebufferOf(RenderTexture target)
    {
        var data = DataOf(target);
        data.Bind(target);
        return data.Framebuffer;
    }

    private void Clear(Color color)
    {
        m_gl.ColorMask(true, true, true, true);
        m_gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        m_gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    private GlTexture DataOf(Texture texture) => (GlTexture)(texture.DeviceData ??= new GlTexture(m_gl, m_deletions));
}
