using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Reads and writes picture files.</summary>
public static class PictureCodec
{
    public static bool TryDecode(ReadOnlySpan<byte> picture, out int width, out int height, out Color32[] pixels)
    {
        (width, height, pixels) = (0, 0, []);
        using var data = SKData.CreateCopy(picture);
        using var codec = SKCodec.Create(data);
        if (codec is null)
        {
            return false;
        }

        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var decoded = new Color32[info.Width * info.Height];
        unsafe
        {
            fixed (Color32* target = decoded)
            {
                if (codec.GetPixels(info, (nint)target) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                {
                    return false;
                }
            }
        }

        (width, height, pixels) = (info.Width, info.Height, decoded);
        return true;
    }

    public static byte[] EncodePng(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels));
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
