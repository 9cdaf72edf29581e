/*
 * Turns one drawing into a PNG picture and the icon files of Windows and macOS. Draw hands a
 * single job to Build.RunJobs, which calls Make only if the cache has no files for these sources.
 * Make reads the drawing once, and Png scales that picture to each size; Ico and Icns pack the
 * PNGs into their containers.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;
using System.Xml.Linq;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Renders the program's icon from content/icon.svg in the formats and sizes of each system.</summary>
internal static class Icons
{
    private const string c_source = "content/icon.svg", c_picture = "StreamingAssets/icon.png", c_forWindows = "Icon/game.ico", c_forMac = "Icon/game.icns";

    public static void Draw(Build build)
    {
        var file = Path.Combine(build.Root, c_source);
        if (!File.Exists(file))
            return;

        var brushes = Path.Combine(build.Root, "content/art/brushes.svg");
        // The brushes are a source too, so that a change in them repaints the icon.
        build.RunJobs("Painting the icon", [new Job("Icon", [file, brushes], () => Make(build, file, brushes))]);
    }

    private static IEnumerable<(string, byte[])> Make(Build build, string file, string brushes)
    {
        // When no files are returned, RunJobs keeps those of the previous run.
        if (Drawing.Read(build, file, XDocument.Load(brushes).Root!) is not { } icon)
            return [];

        var info = new SKImageInfo(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var full = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes<Engine.Color32>(icon.Pixels));
        return
        [
            (c_picture, Png(full, 128)),
            (c_forWindows, Ico(full, 16, 24, 32, 48, 64, 256)),
            (c_forMac, Icns(full, ("ic07", 128), ("ic08", 256), ("ic09", 512))),
        ];
    }

    /// <summary>Writes an ICO file: a header, an entry for each size, and the pictures.</summary>
    private static byte[] Ico(SKImage full, params int[] sizes)
    {
        const int head = 6, entry = 16, bits = 32;
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        var pictures = sizes.Select(size => Png(full, size)).ToArray();
        writer.Write((short)0);
        writer.Write((short)1);
        writer.Write((short)sizes.Length);
        // Offsets count from the start of the file: with six sizes, the first picture lies at 6 +
        // 16 * 6 = 102.
        var at = head + (entry * sizes.Length);
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            writer.Write((byte)size); // 256 is 0.
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write((short)1);
            writer.Write((short)bits);
            writer.Write(picture.Length);
            writer.Write(at);
            at += picture.Length;
        }

        // Must follow the order of the entries, as their offsets were added up that way.
        foreach (var picture in pictures)
            writer.Write(picture);

        return bytes.ToArray();
    }

    /// <summary>Writes an ICNS file: a block for each size inside one outer block. Each begins with its name and length.</summary>
    private static byte[] Icns(SKImage full, params (string Name, int Size)[] sizes) =>
        Block("icns", [.. sizes.SelectMany(size => Block(size.Name, Png(full, size.Size)))]);

    /// <summary>
    /// The name must have four ASCII characters, as the length follows at byte 4. That length is
    /// big-endian and includes the head: 100 bytes of content give 108, and an outer block around
    /// it 116.
    /// </summary>
    private static byte[] Block(string name, byte[] content)
    {
        const int head = 8;
        var block = new byte[head + content.Length];
        Encoding.ASCII.GetBytes(name, block);
        BinaryPrimitives.WriteInt32BigEndian(block.AsSpan(4), block.Length);
        content.CopyTo(block, head);
        return block;
    }

    private static byte[] Png(SKImage full, int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Mipmaps average the pixels when shrinking; without them, fine lines would break up at 16
        // pixels. A drawing that isn't square is stretched to a square.
        surface.Canvas.DrawImage(full, SKRect.Create(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var small = surface.Snapshot();
        using var png = small.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
