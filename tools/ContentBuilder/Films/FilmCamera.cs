using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Renders the frames of a film in software: the objects of a stage in front of a meadow.</summary>
internal sealed class FilmCamera : IDisposable
{
    private const int c_width = 540, c_height = 342, c_pixelsAUnit = 100, c_feet = 262, c_quality = 60;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Position of the field, chosen so that its plants frame the fight.</summary>
    private static readonly Vector3 s_fieldPosition = new(0.2f, 1, 0);

    /// <summary>Colour laid over the ground, so that the fight stands out.</summary>
    private static readonly SKColor s_mist = new(0xf4, 0xec, 0xd8, 0x50);

    private static readonly SKImageInfo s_frame = new(c_width, c_height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque);

    private readonly Dictionary<Texture, SKImage> m_images = [];
    private readonly MeshBuilder m_mesh = new();
    private readonly SKImage m_stroke = PaintStroke();
    private SKImage? m_ground;

    /// <returns>The frame as a JPEG file, painted and encoded on another thread. A WebP file would be a third smaller, but takes ten times as long.</returns>
    public Task<byte[]> CaptureFrame(SceneObject stage)
    {
        m_ground ??= PaintGround();
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(s_frame.Rect);
        canvas.DrawImage(m_ground, 0, 0, SKSamplingOptions.Default);
        foreach (var renderer in stage.GetAllInChildren<Renderer>().Where(static renderer => renderer.IsLive))
            Draw(renderer, canvas);

        var frame = recorder.EndRecording();
        return Task.Run(() =>
        {
            using var strokes = frame;
            using var surface = SKSurface.Create(s_frame);
            surface.Canvas.DrawPicture(strokes);
            using var picture = surface.Snapshot();
            using var file = picture.Encode(SKEncodedImageFormat.Jpeg, c_quality);
            return file.ToArray();
        });
    }

    public void Dispose()
    {
        foreach (var image in m_images.Values)
            image.Dispose();

        m_stroke.Dispose();
        m_ground?.Dispose();
    }

    /// <summary>Renders the background: the meadow of the story's first fights, seen from above.</summary>
    private SKImage PaintGround()
    {
        using var surface = SKSurface.Create(s_frame);
        var field = (Assets.Load<Template>("Map/Bamboo/Field_1") ?? throw new FileNotFoundException("there is no Map/Bamboo/Field_1")).Make(null);
        (field.Transform.LocalPosition, field.Transform.LocalRotation) = (s_fieldPosition, Quaternion.Identity);
        var parts = field.GetAllInChildren<SpriteRenderer>();
        foreach (var part in parts)
            part.RefreshKey();

        foreach (var part in parts.OrderBy(static part => part.SortKey))
            Draw(part, surface.Canvas);

        EngineObject.Destroy(field);
        surface.Canvas.DrawColor(s_mist, SKBlendMode.SrcOver);
        return surface.Snapshot();
    }

    private void Draw(Renderer renderer, SKCanvas canvas)
    {
        m_mesh.Clear();
        renderer.BuildPart(m_mesh, renderer.Transform.ToWorld);
        if (m_mesh.IndexCount == 0)
            return;

        var (vertices, image) = (m_mesh.Vertices.ToArray(), GetImage(renderer));
        using var triangles = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [.. vertices.Select(static v => ToPixel(v.Position))],
            [.. vertices.Select(v => new SKPoint(v.Uv.X * (image?.Width ?? 0), (1 - v.Uv.Y) * (image?.Height ?? 0)))],
            [.. vertices.Select(static v => new SKColor(v.Color.R, v.Color.G, v.Color.B, v.Color.A))],
            [.. m_mesh.AllIndices.ToArray().Select(static index => (ushort)index)]);
        using var shader = image?.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, s_smooth);
        var blend = renderer is ParticleSystem { Glows: true } ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        using var paint = new SKPaint { Shader = shader, Color = SKColors.White, BlendMode = blend };
        canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }

    private static SKPoint ToPixel(Vector3 place) => new((c_width / 2) + (place.X * c_pixelsAUnit), c_feet - (place.Y * c_pixelsAUnit));

    private SKImage? GetImage(Renderer renderer) => renderer.MainTexture is { } texture
        ? m_images.GetValueOrDefault(texture) ?? (m_images[texture] = Shrink(texture))
        : renderer is RibbonRenderer ? m_stroke : null;

    /// <summary>Halves a texture. Models are drawn at less than half their size here, and triangles are drawn without mipmaps.</summary>
    private static SKImage Shrink(Texture texture)
    {
        var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var whole = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(texture.Pixels.AsSpan()));
        using var half = SKSurface.Create(new SKImageInfo((texture.Width + 1) / 2, (texture.Height + 1) / 2));
        half.Canvas.DrawImage(whole, half.Canvas.LocalClipBounds, new SKSamplingOptions(SKFilterMode.Linear));
        return half.Snapshot();
    }

    /// <summary>Paints the texture of trails that have none: a brush stroke whose bristles end at different lengths.</summary>
    private static SKImage PaintStroke()
    {
        using var band = SKSurface.Create(new SKImageInfo(128, 32));
        using var hair = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 8; i++)
            band.Canvas.DrawLine(4, 4 + (i * 3.4f), 60 + (i * 37 % 64), 4 + (i * 3.4f), hair);

        return band.Snapshot();
    }
}
