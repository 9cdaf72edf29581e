/*
 * Fills layers with Perlin noise from tiles that are rendered once and kept for the whole run.
 * Each kind of noise has one cached instance, whose tiles lie on a grid of samples fixed to the
 * units of a drawing. Fill maps each pixel to a place among the samples, GetTile fetches or
 * renders the tile there, and Sample reads the colour. The caches are concurrent, as drawings are
 * read on several threads.
 */
using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;
using Fractal = ShimSkiaSharp.PerlinNoiseFractalNoiseShader;

namespace ContentBuilder;

/// <summary>Caches the noise of a brush in tiles, as it is the same in every drawing. Its resolution follows from its highest frequency.</summary>
internal sealed class Noise(Fractal kind)
{
    private const int TileShift = 6, TileSize = 1 << TileShift;
    /// <summary>
    /// A base frequency of 0.05 with 3 octaves reaches 0.05 * 4 = 0.2 ripples per unit, and six
    /// samples for each make 1.2 samples per unit. Finer noise stops at MostSamples.
    /// </summary>
    private const float SamplesPerRipple = 6, MostSamples = 3;

    private static readonly ConcurrentDictionary<Fractal, Noise> s_cache = [];

    /// <summary>
    /// GetOrAdd may run its factory twice for one tile; Lazy makes sure that the tile itself is
    /// rendered once.
    /// </summary>
    private readonly ConcurrentDictionary<(int X, int Y), Lazy<Layer>> m_tiles = [];

    /// <summary>Samples per unit of a drawing.</summary>
    private readonly Vector2 m_samplesPerUnit = Vector2.Clamp(
        new Vector2(kind.BaseFrequencyX, kind.BaseFrequencyY) * MathF.Pow(2, kind.NumOctaves - 1) * SamplesPerRipple,
        new Vector2(0.01f),
        new Vector2(MostSamples));

    public static Noise GetOrCreate(Fractal kind) => s_cache.GetOrAdd(kind, static k => new Noise(k));

    public void Fill(Layer layer, Matrix3x2 pixelsToDrawing)
    {
        var middle = new Vector2(0.5f);
        // Pixels and samples both have their centre at half a step, so half is added before the
        // change of units and taken off after it.
        var toSamples = Matrix3x2.CreateTranslation(middle) * pixelsToDrawing * Matrix3x2.CreateScale(m_samplesPerUnit) * Matrix3x2.CreateTranslation(-middle);
        var (tile, corner) = (GetTile(0, 0), Vector2.Zero);
        for (var y = 0; y < layer.Height; y++)
        {
            var row = layer.Pixels.Slice(y * layer.Width, layer.Width);
            var (first, step) = (Vector2.Transform(new Vector2(0, y), toSamples), new Vector2(toSamples.M11, toSamples.M12));
            for (var x = 0; x < row.Length; x++)
            {
                var place = first + step * x;
                if (place - corner is { X: < 0 or >= TileSize } or { Y: < 0 or >= TileSize })
                {
                    // Floor and the shift round down below zero too: -0.5 belongs to tile -1, not
                    // 0.
                    var (column, line) = ((int)MathF.Floor(place.X) >> TileShift, (int)MathF.Floor(place.Y) >> TileShift);
                    (tile, corner) = (GetTile(column, line), new Vector2(column, line) * TileSize);
                }

                row[x] = Layer.Pack(tile.Sample(place - corner));
            }
        }
    }

    private Layer GetTile(int x, int y) => m_tiles.GetOrAdd((x, y), static (at, noise) => new Lazy<Layer>(() => noise.RenderTile(at.X, at.Y)), this).Value;

    /// <summary>Renders a tile with one more row and column, so that samples at its edge can be interpolated.</summary>
    private Layer RenderTile(int x, int y)
    {
        var tile = new Layer(TileSize + 1, TileSize + 1);
        using var shader = SKShader.CreatePerlinNoiseFractalNoise(kind.BaseFrequencyX, kind.BaseFrequencyY, kind.NumOctaves, kind.Seed);
        using var paint = new SKPaint { Shader = shader };
        tile.Paint(canvas =>
        {
            // Moved by whole samples before scaling, so the extra last column of a tile repeats
            // the first of the next.
            canvas.Translate(-x * TileSize, -y * TileSize);
            canvas.Scale(m_samplesPerUnit.X, m_samplesPerUnit.Y);
            canvas.DrawPaint(paint);
        });
        return tile;
    }
}
