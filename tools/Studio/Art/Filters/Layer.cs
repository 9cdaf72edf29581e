/*
 * Holds the pixels that filter steps hand to one another, in an array rented from the shared pool.
 * Steps read and write them through Pixels, with Unpack and Pack between bytes and floats, or let
 * Skia draw into them with Paint; DrawOn puts the result on a canvas. Dispose a layer once and
 * don't touch its pixels afterwards, since the pool may lend the array to another layer.
 */
using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>The result of a filter step: RGBA pixels with premultiplied alpha. Not cleared at first, as its memory is pooled.</summary>
internal sealed class Layer(int width, int height) : IDisposable
{
    private readonly uint[] m_pixels = ArrayPool<uint>.Shared.Rent(width * height);

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>
    /// The pool may lend a longer array, so the surplus is cut off here.
    /// </summary>
    public Span<uint> Pixels => m_pixels.AsSpan(0, Width * Height);

    private SKImageInfo Info => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>Returns the channels, each from 0 to 255.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector4 Unpack(uint pixel) =>
        Vector128.ConvertToSingle(Vector128.WidenLower(Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixel).AsByte())).AsInt32()).AsVector4();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Pack(Vector4 colour)
    {
        // Adding a half before the cut rounds to the nearest number: 127.5 becomes 128. Clamping
        // first keeps each channel within one byte.
        var whole = Vector128.ConvertToInt32Native((Vector4.ClampNative(colour, Vector4.Zero, new Vector4(255)) + new Vector4(0.5f)).AsVector128());
        // Gathers the lowest byte of each channel, which leaves red in the lowest byte of the
        // pixel and alpha in the highest.
        return Vector128.Shuffle(whole.AsByte(), Vector128.Create((byte)0, 4, 8, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0)).AsUInt32().ToScalar();
    }

    /// <summary>Interpolates the colour between four pixels. Those outside the layer are transparent.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector4 Sample(Vector2 place)
    {
        // Floor, unlike a cast, also works left of zero: -0.25 lies between pixels -1 and 0, with
        // part 0.75.
        var corner = Vector128.Floor(place.AsVector128Unsafe()).AsVector2();
        var (x, y, part) = (float.ConvertToIntegerNative<int>(corner.X), float.ConvertToIntegerNative<int>(corner.Y), place - corner);
        var (a, b, c, d) = (GetPixel(x, y), GetPixel(x + 1, y), GetPixel(x, y + 1), GetPixel(x + 1, y + 1));
        return a == b && a == c && a == d
            ? Unpack(a)
            : Vector4.Lerp(Vector4.Lerp(Unpack(a), Unpack(b), part.X), Vector4.Lerp(Unpack(c), Unpack(d), part.X), part.Y);
    }

    public unsafe void Paint(Action<SKCanvas> paint)
    {
        // Skia draws over what is there, and pooled memory holds old pixels.
        Pixels.Clear();
        fixed (uint* pixels = m_pixels)
        {
            using var surface = SKSurface.Create(Info, (nint)pixels);
            paint(surface.Canvas);
        }
    }

    public unsafe void DrawOn(SKCanvas canvas, SKPointI corner)
    {
        // Filters leave many rows empty above and below a shape.
        var (first, last) = (Pixels.IndexOfAnyExcept(0u), Pixels.LastIndexOfAnyExcept(0u));
        if (first < 0)
            return;

        // With width 100, first 250 and last 730 give rows 2 up to, but without, 8.
        var (top, bottom) = (first / Width, last / Width + 1);
        fixed (uint* pixels = &m_pixels[top * Width])
        {
            using var image = SKImage.FromPixels(Info.WithSize(Width, bottom - top), (nint)pixels);
            canvas.Save();
            // The corner counts in pixels of the canvas, so its scale must not apply.
            canvas.ResetMatrix();
            canvas.DrawImage(image, corner.X, corner.Y + top, SKSamplingOptions.Default);
            canvas.Restore();
        }
    }

    public void Dispose() => ArrayPool<uint>.Shared.Return(m_pixels);

    /// <summary>
    /// As uint, a negative coordinate becomes huge, so one comparison checks both ends.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private uint GetPixel(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height ? m_pixels[y * Width + x] : 0;
}
