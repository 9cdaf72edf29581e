using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Copies a picture together with a text; other programs take the format that they support. They ask for it only when the player pastes, so it is
/// kept until the next copy.
/// </summary>
internal static unsafe class WindowClipboard
{
    /// <summary>The offered data by MIME type, in unmanaged memory that SDL reads.</summary>
    private static readonly Dictionary<string, (nint Data, nuint Size)> s_offers = [];

    /// <summary>Copies a picture, with a text for programs that take none. False when it can't be read or copied.</summary>
    public static bool WritePicture(byte[] png, string text)
    {
        if (!PictureCodec.TryDecode(png, out var width, out var height, out var pixels))
            return false;

        // Also frees the data of the last copy.
        SDL_ClearClipboardData();
        Offer("image/png", png);
        Offer("image/bmp", EncodeBmp(width, height, pixels));
        if (text.Length > 0)
            Offer("text/plain;charset=utf-8", Encoding.UTF8.GetBytes(text));

        var names = s_offers.Keys.Select(Marshal.StringToCoTaskMemUTF8).ToArray();
        fixed (nint* kinds = names)
        {
            var isTaken = SDL_SetClipboardData(&ProvideData, &FreeOffers, 0, (byte**)kinds, (nuint)names.Length);
            foreach (var name in names)
                Marshal.FreeCoTaskMem(name);

            return isTaken;
        }
    }

    private static void Offer(string kind, ReadOnlySpan<byte> data)
    {
        var copy = NativeMemory.Alloc((nuint)data.Length);
        data.CopyTo(new Span<byte>(copy, data.Length));
        s_offers[kind] = ((nint)copy, (nuint)data.Length);
    }

    /// <summary>Called by SDL when another program pastes: returns the data of the requested MIME type.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static nint ProvideData(nint userdata, byte* kind, nuint* size)
    {
        var offer = kind is null ? default : s_offers.GetValueOrDefault(Marshal.PtrToStringUTF8((nint)kind)!);
        *size = offer.Size;
        return offer.Data;
    }

    /// <summary>Called by SDL when the clipboard is replaced.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void FreeOffers(nint userdata)
    {
        foreach (var (data, _) in s_offers.Values)
            NativeMemory.Free((void*)data);

        s_offers.Clear();
    }

    /// <summary>Encodes the picture as BMP, the only image format that some systems pass on.</summary>
    private static byte[] EncodeBmp(int width, int height, Color32[] pixels)
    {
        const int headSize = 54, infoSize = 40, bits = 32;

        // Places of the values in the file's head. One number holds the count of colour planes and, above it, the bits of a pixel.
        const int fileSizeAt = 2, pixelsAt = 10, infoAt = 14, widthAt = 18, heightAt = 22, planesAt = 26, pixelSizeAt = 34;
        var file = new byte[headSize + (pixels.Length * 4)];
        "BM"u8.CopyTo(file);
        Write(fileSizeAt, file.Length);
        Write(pixelsAt, headSize);
        Write(infoAt, infoSize);
        Write(widthAt, width);
        Write(heightAt, height);
        Write(planesAt, 1 | (bits << 16));
        Write(pixelSizeAt, pixels.Length * 4);
        for (var i = 0; i < pixels.Length; i++)
        {
            // Rows go from the bottom up, and blue comes first.
            var at = headSize + ((((height - 1 - (i / width)) * width) + (i % width)) * 4);
            file[at] = pixels[i].B;
            file[at + 1] = pixels[i].G;
            file[at + 2] = pixels[i].R;
            file[at + 3] = pixels[i].A;
        }

        return file;

        void Write(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(at), value);
    }
}
