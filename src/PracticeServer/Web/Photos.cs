using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;
using SkiaSharp;

namespace PracticeServer;

/// <summary>Stores the photos that players upload, and serves them.</summary>
public sealed class Photos(string folder)
{
    private const int c_largest = 8 << 20, c_mostInAll = 128 << 20, c_refused = 1;

    /// <summary>Minimum width and height in pixels.</summary>
    private const int c_smallest = 16;

    private static readonly byte[] s_png = [0x89, (byte)'P', (byte)'N', (byte)'G'], s_jpg = [0xFF, 0xD8, 0xFF];

    /// <summary>How long an uploaded photo is kept before a hero uses it.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromHours(1);

    private readonly Lock m_storing = new();

    public static string FolderOf(SaveFile save) => Path.Combine(save.Folder, "photos");

    /// <summary>Simulates the photo review, which accepts pictures of at least 16 by 16 pixels.</summary>
    public static bool IsFit(SaveFile save, string url)
    {
        var file = Path.Combine(FolderOf(save), Path.GetFileName(url));
        return !File.Exists(file) || SKBitmap.DecodeBounds(file) is { Width: >= c_smallest, Height: >= c_smallest } photo && !IsTooLarge(photo);
    }

    /// <summary>Stores an uploaded photo. Its file name is a hash of its content, so that no upload can choose a path.</summary>
    /// <param name="owned">The photos that heroes use. Others are deleted when there is no more room.</param>
    public async Task<IResult> Upload(HttpRequest request, HashSet<string> owned)
    {
        var form = await request.ReadFormAsync();
        if (form.Files.GetFile("upload_img") is not { Length: > 0 and <= c_largest } file) return Results.Json(new { ret = c_refused });
        using var copy = new MemoryStream();
        await file.CopyToAsync(copy);
        var photo = copy.ToArray();
        var kind = photo.AsSpan().StartsWith(s_png) ? "png" : photo.AsSpan().StartsWith(s_jpg) ? "jpg" : "";
        if (kind.Length == 0 || IsTooLarge(SKBitmap.DecodeBounds(photo))) return Results.Json(new { ret = c_refused });
        var name = $"{Convert.ToHexStringLower(MD5.HashData(photo))}.{kind}";
        return Store(name, photo, owned) ? Results.Json(new { ret = 0, data = new { file = $"/{name}" } }) : Results.Json(new { ret = c_refused });
    }

    public IResult Serve(string name)
    {
        var path = Path.Combine(folder, Path.GetFileName(name));
        if (!File.Exists(path)) return Results.NotFound();
        return Results.File(path, name.EndsWith("png", StringComparison.Ordinal) ? "image/png" : "image/jpeg");
    }

    /// <summary>Whether the picture is larger than clients can load.</summary>
    private static bool IsTooLarge(SKImageInfo photo) => Math.Max(photo.Width, photo.Height) > Engine.PictureCodec.LargestSide;

    /// <returns>False when the photos together would take too much room.</returns>
    private bool Store(string name, byte[] photo, HashSet<string> owned)
    {
        lock (m_storing)
        {
            if (File.Exists(Path.Combine(folder, name))) return true;
            var (files, latest) = (Directory.CreateDirectory(folder).GetFiles(), DateTime.UtcNow - s_patience);
            var size = files.Sum(static file => file.Length) + photo.Length;
            foreach (var file in files.Where(file => !owned.Contains(file.Name) && file.LastWriteTimeUtc < latest))
            {
                if (size <= c_mostInAll) break;
                size -= file.Length;
                file.Delete();
            }

            if (size > c_mostInAll) return false;
            Engine.SafeFile.Write(Path.Combine(folder, name), photo);
            return true;
        }
    }
}
