using SharpCompress.Archives;
using SharpCompress.Archives.SevenZip;
using SharpCompress.Common;
using SharpCompress.Writers.SevenZip;

namespace ZorGame;

/// <summary>7z archives, in which files of an update travel.</summary>
public static class SevenZip
{
    /// <summary>Bytes of an unpacked file. Every file of the game is far smaller, and a few packed bytes could fill the memory.</summary>
    private const int c_largest = 1 << 28;

    /// <summary>An archive of one file.</summary>
    public static byte[] Pack(string name, byte[] content)
    {
        using var archive = new MemoryStream();
        using (var writer = new SevenZipWriter(archive, new SevenZipWriterOptions(CompressionType.LZMA) { LeaveStreamOpen = true }))
            writer.Write(name, new MemoryStream(content), null);
        return archive.ToArray();
    }

    /// <param name="keepFolders">Without it all files land in the one folder.</param>
    /// <param name="only">Takes just this file, by its name without folders.</param>
    /// <returns>False when the archive is damaged, holds no such file or one that is too large, or names a place outside the folder.</returns>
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
                if (only is not null && name != only) continue;
                if (!AssetBundleUtil.IsPlainPath(path) || entry.Size > c_largest) return false;
                using var content = new MemoryStream();
                entry.WriteTo(content);
                found |= XFileUtil.WriteToFile(folder, keepFolders ? path : name, content.GetBuffer(), (int)content.Length);
            }

            return found;
        }
        catch (Exception)
        {
            // A damaged head leads the library to faults of any kind.
            return false;
        }
    }
}
