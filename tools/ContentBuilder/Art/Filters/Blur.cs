/*
 * Blurs a layer along its rows and then along its columns. BlurRowsIntoColumns writes each blurred
 * row as a column, so the second call works on rows again and its output is upright. RadiiFor
 * derives the radii of the box blurs from sigma, and Average does one of them. What lies beyond
 * the edges counts as transparent.
 */
using System.Numerics;

namespace ContentBuilder;

/// <summary>Approximates a Gaussian blur by three box blurs.</summary>
internal static class Blur
{
    private const int Passes = 3;

    /// <param name="sigma">In pixels.</param>
    public static void Apply(Layer source, Layer target, Vector2 sigma)
    {
        using var turned = new Layer(source.Height, source.Width);
        BlurRowsIntoColumns(source, turned, sigma.X);
        BlurRowsIntoColumns(turned, target, sigma.Y);
    }

    private static void BlurRowsIntoColumns(Layer source, Layer target, float sigma)
    {
        var radii = RadiiFor(sigma);
        // Colour spreads by each radius in turn; the margin holds what leaves the row and may come
        // back in a later pass.
        var margin = radii.Sum();
        var (line, next) = (new Vector4[source.Width + 2 * margin], new Vector4[source.Width + 2 * margin]);
        var columns = target.Pixels;
        for (var y = 0; y < source.Height; y++)
        {
            var row = source.Pixels.Slice(y * source.Width, source.Width);
            // The arrays are swapped below and still hold the row before.
            Array.Clear(line);
            for (var x = 0; x < row.Length; x++)
            {
                line[margin + x] = Layer.Unpack(row[x]);
            }

            foreach (var radius in radii)
            {
                Average(line, next, radius);
                (line, next) = (next, line);
            }

            for (var x = 0; x < row.Length; x++)
            {
                columns[x * source.Height + y] = Layer.Pack(line[margin + x]);
            }
        }
    }

    /// <summary>Radii of the box blurs. One of radius r has the variance r(r + 1) / 3, and the variances add up to sigma².</summary>
    private static int[] RadiiFor(float sigma)
    {
        var radii = new int[Passes];
        var left = sigma * sigma;
        for (var i = 0; i < Passes; i++)
        {
            // Solves r(r + 1) / 3 = left / remaining passes for r. Sigma 2 starts with 4 and gives
            // the radii 2, 1 and 2. Rounding up can use more than is left, hence the Max.
            radii[i] = (int)MathF.Round(MathF.Sqrt(3 * Math.Max(0, left) / (Passes - i) + 0.25f) - 0.5f);
            left -= radii[i] * (radii[i] + 1) / 3f;
        }

        return radii;
    }

    private static void Average(Vector4[] line, Vector4[] means, int radius)
    {
        var (sum, share) = (Vector4.Zero, 1f / (2 * radius + 1));
        // Starts at -radius to gather the first values; what goes to means[0] before x is 0 gets
        // overwritten. The sum gains the value that enters and loses the one that leaves, so a
        // large radius costs little more.
        for (var x = -radius; x < line.Length; x++)
        {
            sum += (x + radius < line.Length ? line[x + radius] : default) - (x > radius ? line[x - radius - 1] : default);
            means[Math.Max(0, x)] = sum * share;
        }
    }
}
