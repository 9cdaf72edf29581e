/*
 * Computes filter results one pixel after another, from spans of premultiplied pixels into a
 * target span whose length sets the number of steps. Mixing and masking work on the premultiplied
 * channels directly. Recolour and LookUp need the plain colour, so they go through UnpackPlain and
 * PackPlain, and they copy the previous result where a source pixel repeats. For that the source
 * and the target must be different memory.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using ShimSkiaSharp;
using static ContentBuilder.Layer;

namespace ContentBuilder;

/// <summary>The SVG filter steps that work pixel by pixel.</summary>
internal static class PixelSteps
{
    private const float c_full = 255;

    public static void Mix(ArithmeticImageFilter mix, Span<uint> front, Span<uint> back, Span<uint> target)
    {
        // The factors are meant for channels from 0 to 1, but these run to 255: a product is 255
        // times too large, and the offset 255 times too small.
        var (both, ofFront, ofBack, plus) = (mix.K1 / c_full, mix.K2, mix.K3, new Vector4(mix.K4 * c_full));
        for (var i = 0; i < target.Length; i++)
        {
            var (a, b) = (Unpack(front[i]), Unpack(back[i]));
            target[i] = Pack(a * b * both + a * ofFront + b * ofBack + plus);
        }
    }

    public static void KeepInside(Span<uint> front, Span<uint> back, Span<uint> target)
    {
        // The alpha of the back scales all four channels of the front, which keeps the result
        // premultiplied.
        for (var i = 0; i < target.Length; i++)
            target[i] = Pack(Unpack(front[i]) * (Unpack(back[i]).W * (1 / c_full)));
    }

    public static void KeepOutside(Span<uint> front, Span<uint> back, Span<uint> target)
    {
        for (var i = 0; i < target.Length; i++)
            target[i] = Pack(Unpack(front[i]) * (1 - Unpack(back[i]).W * (1 / c_full)));
    }

    public static void LayOver(Span<uint> front, Span<uint> target)
    {
        for (var i = 0; i < target.Length; i++)
        {
            var colour = Unpack(front[i]);
            // The target is both the back and the result. A front alpha of 102 lets 0.6 of it show
            // through.
            target[i] = Pack(colour + Unpack(target[i]) * (1 - colour.W * (1 / c_full)));
        }
    }

    /// <param name="m">A 4×5 colour matrix: a row for each channel, with four factors and an offset.</param>
    public static void Recolour(float[] m, Span<uint> source, Span<uint> target)
    {
        // Vector4.Transform multiplies a row vector, so the matrix is given transposed: its first
        // row says what red adds to each channel.
        var factors = new Matrix4x4(m[0], m[5], m[10], m[15], m[1], m[6], m[11], m[16], m[2], m[7], m[12], m[17], m[3], m[8], m[13], m[18]);
        var plus = new Vector4(m[4], m[9], m[14], m[19]) * c_full;
        // When the three colour rows are zero, offsets included, each result is black and only
        // alpha needs computing.
        if (!m.AsSpan(0, 15).ContainsAnyExcept(0f))
        {
            MakeMask(new Vector4(m.AsSpan(15, 4)), plus.W, source, target);
            return;
        }

        for (var i = 0; i < target.Length; i++)
        {
            if (IsLikeLast(source, i))
            {
                target[i] = target[i - 1];
                continue;
            }

            // Clamped before PackPlain premultiplies: a red of 400 with alpha 102 would otherwise
            // end up at 160, above its alpha.
            target[i] = PackPlain(Vector4.ClampNative(Vector4.Transform(UnpackPlain(source[i]), factors) + plus, Vector4.Zero, new Vector4(c_full)));
        }
    }

    /// <summary>Colours everything black, with an alpha that a matrix's last row gives: how noise becomes a mask.</summary>
    private static void MakeMask(Vector4 factors, float plus, Span<uint> source, Span<uint> target)
    {
        for (var i = 0; i < target.Length; i++)
        {
            var alpha = Vector4.Dot(UnpackPlain(source[i]), factors) + plus;
            // Black stays 0 when premultiplied, so alpha alone makes the pixel.
            target[i] = (uint)(Math.Clamp(alpha, 0, c_full) + 0.5f) << 24;
        }
    }

    public static void LookUp(byte[] red, byte[] green, byte[] blue, byte[] alpha, Span<uint> source, Span<uint> target)
    {
        // If the tables keep 0 at 0, black pixels of whatever alpha stay black and need only the
        // alpha table.
        var keepsBlack = (red[0] | green[0] | blue[0]) == 0;
        for (var i = 0; i < target.Length; i++)
        {
            // The shift drops alpha, so this asks whether red, green and blue are all 0.
            if (keepsBlack && source[i] << 8 == 0)
            {
                target[i] = (uint)alpha[source[i] >> 24] << 24;
                continue;
            }

            if (IsLikeLast(source, i))
            {
                target[i] = target[i - 1];
                continue;
            }

            // Rounds the plain colour back to bytes, which then serve as indexes; each table needs
            // 256 entries.
            var plain = Pack(UnpackPlain(source[i]));
            var (r, g, b, a) = (red[(byte)plain], green[(byte)(plain >> 8)], blue[(byte)(plain >> 16)], alpha[plain >> 24]);
            target[i] = PackPlain(Unpack((uint)(r | g << 8 | b << 16 | a << 24)));
        }
    }

    public static void Flood(SKColor colour, Span<uint> target) => target.Fill(PackPlain(new Vector4(colour.Red, colour.Green, colour.Blue, colour.Alpha)));

    /// <summary>Displaces pixels horizontally by the map's red channel and vertically by its green one.</summary>
    public static void Displace(Layer source, Span<uint> map, Matrix3x2 reach, Span<uint> target)
    {
        for (int y = 0, i = 0; y < source.Height; y++)
        {
            for (var x = 0; x < source.Width; x++, i++)
            {
                // A channel of 0 pushes by -0.5 and 255 by 0.5, which reach turns into pixels. The
                // push moves the place that is read: with a reach of 20, red 255 fetches the pixel
                // 10 to the right. A transparent map pixel counts as 0, not as the middle.
                var push = UnpackPlain(map[i]).AsVector2() * (1 / c_full) - new Vector2(0.5f);
                target[i] = Pack(source.Sample(new Vector2(x, y) + Vector2.TransformNormal(push, reach)));
            }
        }
    }

    /// <summary>Whether the pixel has the colour of the one before it, as in plain areas and outside the shape. Then the result is the same too.</summary>
    private static bool IsLikeLast(Span<uint> pixels, int i) => i > 0 && pixels[i] == pixels[i - 1];

    /// <summary>Returns the colour without premultiplied alpha.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector4 UnpackPlain(uint pixel)
    {
        var colour = Unpack(pixel);
        // Taking at least 1 avoids a division by zero for transparent pixels and changes no other
        // alpha. Red 51 with alpha 102 gives 127.5.
        return colour * (new Vector4(c_full / float.MaxNative(colour.W, 1)) with { W = 1 });
    }

    /// <summary>
    /// Undoes UnpackPlain: red 200 with alpha 102 is stored as 80, while alpha itself stays.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint PackPlain(Vector4 colour) => Pack(colour * (new Vector4(colour.W * (1 / c_full)) with { W = 1 }));
}
