using SharpCompress.Archives;
using SharpCompress.Archives.SevenZip;
using SharpCompress.Common;
using SharpCompress.Writers.SevenZip;

namespace ZorGame;

/// <summary>Packs and extracts 7z archives, the format of downloaded update files.</summary>
public static class SevenZip
{
    /// <summary>Maximum size of an unpacked file, so that a small damaged archive can't fill the memory. The game's files are far smaller.</summary>
    private const int c_largest = 1 << 28;

    /// <summary>Creates an archive with one file.</summary>
    public static byte[] Pack(string name, byte[] content)
    {
        using var archive = new MemoryStream();
        using (var writer = new SevenZipWriter(archive, new SevenZipWriterOptions(CompressionType.LZMA) { LeaveStreamOpen = true }))
            writer.Write(name, new MemoryStream(content), null);

        return archive.ToArray();
    }

    /// <param name="keepFolders">Whether to keep the archive's folders; otherwise all files are put into one folder.</param>
    /// <param name="only">Extracts only the file with this name, given without folders.</param>
    /// <returns>False if the archive is damaged or has no matching file, or if one is too large, leads out of the folder or can't be written.</returns>
    public static bool Extract(Stream archive, string folder, bool keepFolders, string? only = null)
    {
        try
        {
            using var opened = SevenZipArchive.OpenArchive(archive);
            var found = false;
            foreach (var entry in opened.Entries.Where(static e => !e.IsDirectory))
            {
                var path = (entry.Key ?? "").Replace('\\', '/');
                var name = Path.GetFileName(path);
                if (only is not null && name != only)
                    continue;

                if (!AssetBundleUtil.IsPlainPath(path) || entry.Size > c_largest)
                    return false;

                using var content = new MemoryStream();
                entry.WriteTo(content);
                if (!XFileUtil.WriteToFile(folder, keepFolders ? path : name, content.GetBuffer(), (int)content.Length))
                    return false;

                found = true;
            }

            return found;
        }
        catch (Exception)
        {
            // The library throws exceptions of any type for a damaged header.
            return false;
        }
    }
}
