/*
 * Fills a layer with fractal noise made from random slopes at the corners of a grid. Fill takes
 * the tables for the seed from a cache, maps each row of pixels to the grid and lets AddOctave add
 * ever finer and weaker noise to it. AddOctave goes cell by cell, and Blend reduces each side of a
 * cell to a function linear in x. The tables change only in the constructor, so all fills with one
 * seed can share them.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Fractal = ShimSkiaSharp.PerlinNoiseFractalNoiseShader;

namespace ContentBuilder;

/// <summary>The noise of a brush: the same as the library's, many times as fast.</summary>
internal sealed class Noise
{
    private const int c_count = 256;

    private static readonly ConcurrentDictionary<float, Noise> s_cache = [];

    private readonly int[] m_order = [.. Enumerable.Range(0, c_count)];

    /// <summary>Slopes at the corners of the noise's grid, one for each channel.</summary>
    private readonly (Vector4 X, Vector4 Y)[] m_slopes = new (Vector4, Vector4)[c_count];

    private Noise(float seed)
    {
        // The generator would stay at 0 forever, so seeds below 1 count as 1.
        var random = Math.Max(1, (int)seed);
        var slopes = new (Vector4 X, Vector4 Y)[c_count];
        for (var channel = 0; channel < 4; channel++)
        {
            foreach (ref var slope in slopes.AsSpan())
            {
                // The order of the calls to Next decides the picture. Seed 1 yields 16807 and
                // 282475249, so the first slope points along (167, -15).
                var way = Vector2.Normalize(new Vector2(Next() % (2 * c_count) - c_count, Next() % (2 * c_count) - c_count));
                (slope.X[channel], slope.Y[channel]) = (way.X, way.Y);
            }
        }

        for (var i = c_count - 1; i > 0; i--)
        {
            var other = Next() % c_count;
            (m_order[i], m_order[other]) = (m_order[other], m_order[i]);
        }

        // Applying the order here saves Blend a second lookup for each corner.
        for (var i = 0; i < c_count; i++)
            m_slopes[i] = slopes[m_order[i]];

        int Next() => random = (int)(random * 16807L % int.MaxValue);
    }

    public static void Fill(Layer layer, Fractal kind, Matrix3x2 pixelsToDrawing)
    {
        var noise = s_cache.GetOrAdd(kind.Seed, static seed => new Noise(seed));
        // The leftmost matrix applies first. With no transformation and a frequency of 0.1, pixel
        // (0, 0) lands at 0.1 on both axes.
        var toGrid = Matrix3x2.CreateTranslation(0.5f, 0.5f) * pixelsToDrawing
            * Matrix3x2.CreateTranslation(0.5f, 0.5f) * Matrix3x2.CreateScale(kind.BaseFrequencyX, kind.BaseFrequencyY);
        var colours = new Vector4[layer.Width];
        for (var y = 0; y < layer.Height; y++)
        {
            var (start, step) = (Vector2.Transform(new Vector2(0, y), toGrid), new Vector2(toGrid.M11, toGrid.M12));
            // The octaves swing around zero, so they are added to a middle value.
            Array.Fill(colours, new Vector4(0.5f));
            for (var (octave, size) = (0, 1f); octave < kind.NumOctaves; octave++, size *= 2)
                noise.AddOctave(colours, start * size, step * size, 0.5f / size);

            var row = layer.Pixels.Slice(y * layer.Width, layer.Width);
            for (var x = 0; x < row.Length; x++)
            {
                var colour = Vector4.ClampNative(colours[x], Vector4.Zero, Vector4.One);
                // Premultiplies: red 0.5 with alpha 0.4 is stored as 51 and 102.
                row[x] = Layer.Pack(colour * (new Vector4(255 * colour.W) with { W = 255 }));
            }
        }
    }

    private void AddOctave(Vector4[] colours, Vector2 start, Vector2 step, float strength)
    {
        for (var i = 0; i < colours.Length;)
        {
            // Computed from i for each cell, so rounding errors don't pile up along the row.
            var place = start + step * i;
            var (column, line) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
            var (x, y) = (place.X - column, place.Y - line);
            // The mask wraps columns into the table, negative ones too: -1 becomes 255.
            var (left, right) = (m_order[column & (c_count - 1)] + line, m_order[(column + 1) & (c_count - 1)] + line);
            var (slope, height) = Blend(left, y, strength);
            // The right corner lies at x - 1, so its slope is also taken off its height. What
            // remains is the difference between right and left, which Smooth(x) fades in.
            var (slopeChange, heightChange) = Blend(right, y, strength);
            (slopeChange, heightChange) = (slopeChange - slope, heightChange - slopeChange - height);

            // Pixels of a level row share the corners of their cell.
            do
            {
                colours[i++] += slope * x + height + (slopeChange * x + heightChange) * Smooth(x);
                x += step.X;
            }
            while (step.Y == 0 && x is >= 0 and < 1 && i < colours.Length);
        }
    }

    /// <summary>Blends the upper and the lower corner of a cell's side.</summary>
    private (Vector4 Slope, Vector4 Height) Blend(int corner, float y, float strength)
    {
        // The lower corner is one unit further on, hence y - 1 for its distance.
        var (upper, lower, part) = (m_slopes[corner & (c_count - 1)], m_slopes[(corner + 1) & (c_count - 1)], Smooth(y));
        return (strength * Vector4.Lerp(upper.X, lower.X, part), strength * Vector4.Lerp(upper.Y * y, lower.Y * (y - 1), part));
    }

    /// <summary>
    /// Flat at both ends, so neighbouring cells join without a crease: 0.25 gives 0.156, and 0.5
    /// stays 0.5.
    /// </summary>
    private static float Smooth(float part) => part * part * (3 - 2 * part);
}
