using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Encodes and decodes image files.</summary>
public static class PictureCodec
{
    /// <summary>Largest width and height. Larger images are refused: a small file can decode to gigabytes, and some come from other players.</summary>
    public const int LargestSide = 4096;

    public static bool TryDecode(ReadOnlySpan<byte> picture, out int width, out int height, out Color32[] pixels)
    {
        width = 0;
        height = 0;
        pixels = [];
        using var data = SKData.CreateCopy(picture);
        using var codec = SKCodec.Create(data);
        if (codec is null || !IsReadable(codec.Info))
            return false;

        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var decoded = new Color32[info.Width * info.Height];
        unsafe
        {
            fixed (Color32* target = decoded)
            {
                if (codec.GetPixels(info, (nint)target) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    return false;
            }
        }

        width = info.Width;
        height = info.Height;
        pixels = decoded;
        return true;
    }

    internal static unsafe Color32[] Scale(Color32[] pixels, int width, int height, int newWidth, int newHeight)
    {
        var scaled = new Color32[newWidth * newHeight];
        fixed (Color32* source = pixels, target = scaled)
        {
            using var before = new SKPixmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)source);
            using var after = new SKPixmap(new(newWidth, newHeight, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)target);
            before.ScalePixels(after, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }

        return scaled;
    }

    internal static (int Width, int Height)? SizeOf(byte[] picture)
    {
        using var codec = SKCodec.Create(new MemoryStream(picture));
        return codec is null || !IsReadable(codec.Info) ? null : (codec.Info.Width, codec.Info.Height);
    }

    /// <summary>Decodes an image with premultiplied alpha, outside the managed heap.</summary>
    internal static SKBitmap? Unpack(byte[] picture)
    {
        using var codec = SKCodec.Create(new MemoryStream(picture));
        return codec is null ? null : SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }

    public static byte[] EncodePng(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels));
        using var pixmap = image.PeekPixels();

        // Stronger compression takes several times as long, for files a little smaller.
        using var data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, zLibLevel: 3))!;
        return data.ToArray();
    }

    /// <summary>Encodes a painting in an eighth of a PNG's size; it looks the same at twice its size. Strong colours of thin lines fade a little.</summary>
    public static byte[] EncodeWebp(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        const float quality = 95;
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), MemoryMarshal.AsBytes(pixels));
        using var pixmap = image.PeekPixels();
        using var data = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality))!;
        return data.ToArray();
    }

    private static bool IsReadable(SKImageInfo picture) => picture is { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide };
}
