using System.IO.Compression;

namespace ZorGame;

/// <summary>Reads a zip archive of bundles. If it can't be opened, it has no entries.</summary>
public sealed class XMiniZipFile : IDisposable
{
    private const string c_bundleFolder = "assets/ab/";

    private readonly ZipArchive? m_archive;
    private readonly Dictionary<string, int> m_mapEntry = [];

    public XMiniZipFile(string zipFilePath) : this(() => ZipFile.OpenRead(zipFilePath))
    {
    }

    public XMiniZipFile(byte[] data, int dataLength) : this(() => new ZipArchive(new MemoryStream(data, 0, dataLength)))
    {
    }

    private XMiniZipFile(Func<ZipArchive> open)
    {
        try
        {
            m_archive = open();
            for (var i = 0; i < EntryCount; i++)
            {
                if (NormalizeFilePath(m_archive.Entries[i].FullName) is { Length: > 0 } name)
                    m_mapEntry.TryAdd(name, i);
            }
        }
        catch (Exception e) when (e is InvalidDataException || XFileUtil.IsFileError(e))
        {
            m_archive = null;
        }
    }

    public int EntryCount => m_archive?.Entries.Count ?? 0;

    /// <summary>Removes the bundle folder from a path, because bundles are looked up by file name.</summary>
    public static string NormalizeFilePath(string path) => path.StartsWith(c_bundleFolder, StringComparison.Ordinal) ? path[c_bundleFolder.Length..] : path;

    public string GetEntryName(int idx) => NormalizeFilePath(m_archive!.Entries[idx].FullName);

    public XMiniZipEntry? FindFileEntry(string fileName) => m_mapEntry.TryGetValue(fileName, out var idx) ? GetFileEntryByIdx(idx) : null;

    public XMiniZipEntry? GetFileEntryByIdx(int idx) => idx < EntryCount ? new XMiniZipEntry(m_archive!.Entries[idx]) : null;

    public bool IsFileExist(string fileName) => m_mapEntry.ContainsKey(fileName);

    public void Dispose() => m_archive?.Dispose();
}

/// <summary>A file in a zip archive.</summary>
public sealed class XMiniZipEntry(ZipArchiveEntry entry)
{
    private const int c_blockSize = 1 << 20;
    /// <summary>Values of <see cref="lastError"/>, for a damaged and for an empty entry.</summary>
    private const int c_notOpened = -1000, c_nothingLeft = -10000;

    public int lastError { get; private set; }

    /// <summary>Whether the last <see cref="Read"/> failed because the entry is damaged, not because it is empty.</summary>
    public bool IsDamaged => lastError == c_notOpened;

    /// <returns>Null if the entry is empty or damaged.</returns>
    public byte[]? Read()
    {
        try
        {
            using var source = entry.Open();
            using var content = new MemoryStream();
            var block = new byte[c_blockSize];
            int count;
            do
            {
                count = source.ReadAtLeast(block, c_blockSize, throwOnEndOfStream: false);
                content.Write(block, 0, count);
            }
            while (count == c_blockSize);

            if (count == 0)
                lastError = c_nothingLeft;

            return content.Length > 0 ? content.ToArray() : null;
        }
        catch (Exception e) when (e is InvalidDataException or IOException)
        {
            lastError = c_notOpened;
            return null;
        }
    }
}
