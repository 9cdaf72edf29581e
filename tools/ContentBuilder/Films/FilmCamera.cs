using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Draws what stands on a stage, before a landscape and without a graphics device.</summary>
internal sealed class FilmCamera : IDisposable
{
    private const int c_width = 540, c_height = 342, c_pixelsAUnit = 100, c_ground = 290, c_quality = 60;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private readonly SKSurface m_surface = SKSurface.Create(new SKImageInfo(c_width, c_height));
    private readonly Dictionary<Texture, SKImage> m_images = [];
    private readonly MeshBuilder m_mesh = new();
    private SKImage? m_landscape;

    /// <returns>The file of a picture, which is packed while the play goes on.</returns>
    public Task<byte[]> Take(SceneObject stage)
    {
        m_surface.Canvas.DrawImage(m_landscape ??= PaintLandscape(), 0, 0, SKSamplingOptions.Default);
        foreach (var renderer in stage.GetAllInChildren<Renderer>().Where(static renderer => renderer.IsLive)) Draw(renderer);
        var snapshot = m_surface.Snapshot();
        return Task.Run(() =>
        {
            using var picture = snapshot;
            using var file = picture.Encode(SKEncodedImageFormat.Webp, c_quality);
            return file.ToArray();
        });
    }

    public void Dispose()
    {
        foreach (var image in m_images.Values) image.Dispose();
        m_landscape?.Dispose();
        m_surface.Dispose();
    }

    /// <summary>A strip of the title's picture, which ends in mist above a meadow.</summary>
    private SKImage PaintLandscape()
    {
        var paper = new SKColor(0xf4, 0xec, 0xd8);
        var sprite = Sprites.Find("login") ?? throw new FileNotFoundException("there is no sprite login");
        var (area, top) = (sprite.Area, sprite.Texture.Height - sprite.Area.YMax + (sprite.Area.Height * 0.3f));
        m_surface.Canvas.DrawImage(
            ImageOf(sprite.Texture), SKRect.Create(area.XMin, top, area.Width, area.Width * c_height / c_width), new SKRect(0, 0, c_width, c_height), s_smooth);
        using var fade = SKShader.CreateLinearGradient(
            default, new(0, c_ground), [paper.WithAlpha(0x70), paper, new(0xd9, 0xd6, 0xb4)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        using var mist = new SKPaint { Shader = fade };
        m_surface.Canvas.DrawPaint(mist);
        return m_surface.Snapshot();
    }

    private void Draw(Renderer renderer)
    {
        m_mesh.Clear();
        renderer.BuildPart(m_mesh, renderer.Transform.ToWorld);
        if (m_mesh.IndexCount == 0) return;
        var (vertices, image) = (m_mesh.Vertices.ToArray(), renderer.MainTexture is { } texture ? ImageOf(texture) : null);
        using var triangles = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [.. vertices.Select(static v => PixelOf(v.Position))],
            [.. vertices.Select(v => new SKPoint(v.Uv.X * (image?.Width ?? 0), (1 - v.Uv.Y) * (image?.Height ?? 0)))],
            [.. vertices.Select(static v => new SKColor(v.Color.R, v.Color.G, v.Color.B, v.Color.A))],
            [.. m_mesh.AllIndices.ToArray().Select(static index => (ushort)index)]);
        using var shader = image?.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, s_smooth);
        var blend = renderer is ParticleSystem { Glows: true } ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        using var paint = new SKPaint { Shader = shader, Color = SKColors.White, BlendMode = blend };
        m_surface.Canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }

    private static SKPoint PixelOf(Vector3 place) => new((c_width / 2) + (place.X * c_pixelsAUnit), c_ground - (place.Y * c_pixelsAUnit));

    private SKImage ImageOf(Texture texture) => m_images.GetValueOrDefault(texture) ?? (m_images[texture] = SKImage.FromPixelCopy(
        new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul),
        System.Runtime.InteropServices.MemoryMarshal.AsBytes(texture.Pixels.AsSpan())));
}
