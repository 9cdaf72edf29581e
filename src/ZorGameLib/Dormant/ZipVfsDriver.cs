/*
 * Finds bundles in one zip archive and hands out a reader for each opened entry, which keeps the
 * bytes after its first successful read.
 */
namespace ZorGame;

/// <summary>Bundles in an installed package. The archive stays open as long as the game runs.</summary>
public sealed class ZipVfsDriver(string zipFilePath) : IVfsDriver
{
    private readonly XMiniZipFile m_zipFile = new(zipFilePath);

    public IVfsFileReader? OpenReader(string fileName, ref string errInfo) => m_zipFile.FindFileEntry(fileName) is { } entry ? new ZipVfsReader(entry) : null;

    public void ClearFileExistCache()
    {
    }

    public bool IsFileExist(string fileName, ref string errInfo) => m_zipFile.IsFileExist(fileName);

    public void Destroy()
    {
    }

    /// <summary>
    /// Builds the address from the names alone, without looking into the archive, so a result
    /// doesn't show that the file exists.
    /// </summary>
    public string? GetWWWPath(string fileName, out UInt128 hash128)
    {
        hash128 = 0;
        return $"jar:file://{zipFilePath}!/assets/ab/{fileName}";
    }
}

public sealed class ZipVfsReader(XMiniZipEntry zipEntry) : IVfsFileReader
{
    private byte[]? m_zipData;

    /// <summary>
    /// A null result isn't kept, so the next call reads the entry again.
    /// </summary>
    public byte[]? Read(ref string errInfo) => m_zipData ??= zipEntry.Read();

    public int GetErr() => zipEntry.lastError;

    public void Dispose()
    {
    }
}
