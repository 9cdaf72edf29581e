/*
 * Blurs along rows only: each of two passes reads rows and writes them as columns, so the second
 * covers the other axis and turns the picture back. BoxesFor derives three boxes from sigma, and
 * Average slides each along a padded copy of the row. The target needs the size of the source.
 */
using System.Numerics;

namespace ContentBuilder;

/// <summary>Approximates a Gaussian blur by three box blurs.</summary>
internal static class Blur
{
    /// <param name="sigma">In pixels.</param>
    public static void Apply(Layer source, Layer target, Vector2 sigma)
    {
        using var turned = new Layer(source.Height, source.Width);
        BlurRowsIntoColumns(source, turned, sigma.X);
        BlurRowsIntoColumns(turned, target, sigma.Y);
    }

    private static void BlurRowsIntoColumns(Layer source, Layer target, float sigma)
    {
        var boxes = BoxesFor(sigma);
        // Covers the spread of all three boxes: for sigma 2 they reach back 2, 1 and 2 pixels, so
        // the margin is 6.
        var margin = boxes.Sum(static box => box.Before) + 1;
        var (line, next) = (new Vector4[source.Width + 4 * margin], new Vector4[source.Width + 4 * margin]);
        var columns = target.Pixels;
        // Empty rows are skipped below, so their columns must be clear already.
        columns.Clear();
        for (var y = 0; y < source.Height; y++)
        {
            var row = source.Pixels.Slice(y * source.Width, source.Width);
            var (first, last) = (row.IndexOfAnyExcept(0u), row.LastIndexOfAnyExcept(0u));
            if (first < 0)
                continue;

            // The line has only the part of the row that isn't empty, between margins.
            var start = first - 2 * margin;
            var length = last + 1 + 2 * margin - start;
            Array.Clear(line, 0, length);
            Array.Clear(next, 0, length);
            for (var x = first; x <= last; x++)
                line[x - start] = Layer.Unpack(row[x]);

            foreach (var (before, after) in boxes)
            {
                Average(line.AsSpan(0, length), next.AsSpan(0, length), before, after);
                (line, next) = (next, line);
            }

            for (var x = Math.Max(0, first - margin); x < Math.Min(row.Length, last + margin); x++)
                columns[x * source.Height + y] = Layer.Pack(line[x - start]);
        }
    }

    /// <summary>Returns how far each box reaches to either side. The library has the same, so a blur looks the same wherever it is rendered.</summary>
    private static (int Before, int After)[] BoxesFor(float sigma)
    {
        // Sigma 2 gives 3.76 + 0.5, cut to 4: boxes of 4, 4 and 5 pixels. The two even ones lean
        // opposite ways, so the picture doesn't shift.
        var width = Math.Max(1, (int)(sigma * 3 * MathF.Sqrt(MathF.Tau) / 4 + 0.5f));
        var half = width / 2;
        return width % 2 == 1 ? [(half, half), (half, half), (half, half)] : [(half, half - 1), (half - 1, half), (half, half)];
    }

    private static void Average(ReadOnlySpan<Vector4> line, Span<Vector4> means, int before, int after)
    {
        var (sum, width) = (Vector4.Zero, before + 1 + after);
        var share = 1f / width;
        var leaving = line[..^width];
        var entering = line.Slice(width, leaving.Length);
        means = means.Slice(before + 1, leaving.Length);
        for (var i = 0; i < means.Length; i++)
        {
            // The sum may start at zero only because the line begins with empty padding. It now
            // covers entries i + 1 to i + width.
            sum += entering[i] - leaving[i];
            means[i] = sum * share;
        }
    }
}
