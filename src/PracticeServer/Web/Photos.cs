using System.Security.Cryptography;
using Engine;
using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>Stores the photos that players upload, no larger than clients show them, and serves them.</summary>
public sealed class Photos(string folder)
{
    /// <summary>Maximum size of an upload, and of all stored photos together, in bytes.</summary>
    private const int c_largest = 8 << 20, c_mostInAll = 128 << 20;

    /// <summary>Result code of a refused upload.</summary>
    private const int c_refused = 1;

    /// <summary>Minimum width and height in pixels.</summary>
    private const int c_smallest = 16;

    /// <summary>Maximum width and height in pixels. Larger photos are scaled down.</summary>
    private const int c_side = 512;

    private static readonly byte[] s_png = [0x89, (byte)'P', (byte)'N', (byte)'G'], s_jpg = [0xFF, 0xD8, 0xFF];

    /// <summary>How long an uploaded photo is kept before a hero uses it.</summary>
    private static readonly TimeSpan s_unusedLifetime = TimeSpan.FromHours(1);

    private readonly Lock m_storing = new();

    public static string FolderOf(SaveFile save) => Path.Combine(save.Folder, "photos");

    /// <summary>Whether this is the address of a stored photo, just as its upload was answered: clients name the files of their cache after it.</summary>
    public static bool Contains(SaveFile save, string url) =>
        Directory.Exists(FolderOf(save)) && Directory.EnumerateFiles(FolderOf(save)).Any(file => AddressOf(Path.GetFileName(file)) == url);

    /// <summary>Simulates the photo review, which accepts pictures of at least 16 by 16 pixels.</summary>
    public static bool IsFit(SaveFile save, string url)
    {
        var file = Path.Combine(FolderOf(save), Path.GetFileName(url));
        return File.Exists(file) && SKBitmap.DecodeBounds(file) is { Width: >= c_smallest, Height: >= c_smallest };
    }

    /// <summary>Stores an uploaded photo. Its file name is a hash of its content, so that no upload can choose a path.</summary>
    /// <param name="owned">The photos that heroes use. Others are deleted when there is no more room.</param>
    public async Task<IResult> Upload(HttpRequest request, HashSet<string> owned)
    {
        var form = await request.ReadFormAsync();
        if (form.Files.GetFile("upload_img") is not { Length: > 0 and <= c_largest } file)
            return Results.Json(new { ret = c_refused });

        using var copy = new MemoryStream();
        await file.CopyToAsync(copy);
        if (Store(copy.ToArray(), owned) is not { } name)
            return Results.Json(new { ret = c_refused });

        return Results.Json(new { ret = 0, data = new { file = AddressOf(name) } });
    }

    public IResult Serve(string name)
    {
        var path = Path.Combine(folder, Path.GetFileName(name));
        if (!File.Exists(path))
            return Results.NotFound();

        // Earlier versions kept photos as they came.
        return Results.File(path, Path.GetExtension(name) switch { ".png" => "image/png", ".jpg" => "image/jpeg", _ => "image/webp" });
    }

    private static string AddressOf(string name) => "/" + name;

    /// <summary>Decodes a photo and encodes it anew in a form that may be transparent, as some portraits are.</summary>
    /// <returns>Null when it is no PNG or JPEG, or larger than clients can load.</returns>
    private static byte[]? Shrink(byte[] upload)
    {
        var photo = new Texture(1, 1);
        if (!(upload.AsSpan().StartsWith(s_png) || upload.AsSpan().StartsWith(s_jpg)) || !photo.Decode(upload))
            return null;

        photo.ShrinkTo(c_side);
        return PictureCodec.EncodeWebp(photo.Width, photo.Height, photo.Pixels);
    }

    /// <returns>The file's name; null when it is no photo, or when all photos together would take too much room.</returns>
    private string? Store(byte[] upload, HashSet<string> owned)
    {
        // One at a time, because a decoded upload can take 64 MB of memory.
        lock (m_storing)
        {
            if (Shrink(upload) is not { } photo)
                return null;

            var name = $"{Convert.ToHexStringLower(MD5.HashData(photo))}.webp";
            if (File.Exists(Path.Combine(folder, name)))
                return name;

            var files = Directory.CreateDirectory(folder).GetFiles();
            var latest = DateTime.UtcNow - s_unusedLifetime;
            var size = files.Sum(static file => file.Length) + photo.Length;
            foreach (var file in files.Where(file => !owned.Contains(file.Name) && file.LastWriteTimeUtc < latest))
            {
                if (size <= c_mostInAll)
                    break;

                size -= file.Length;
                file.Delete();
            }

            if (size > c_mostInAll)
                return null;

            SafeFile.Write(Path.Combine(folder, name), photo);
            return name;
        }
    }
}
