/*
 * Finds files by appending their names to the folder path, and opens them for reading. A
 * successful OpenReader passes the open stream to the reader, which keeps it until Dispose.
 * Existence checks go through a cache, but OpenReader goes straight to the disk.
 */
namespace ZorGame;

/// <summary>Files of one folder.</summary>
/// <param name="folderPath">Ends with a separator.</param>
public sealed class VfsLocalFsDriver(string folderPath) : IVfsDriver
{
    private readonly Dictionary<string, bool> m_existCache = [];

    public IVfsFileReader? OpenReader(string fileName, ref string errInfo)
    {
        var path = folderPath + fileName;
        try
        {
            // The sharing flags let others write, replace or delete the file while a reader holds
            // it open.
            var fs = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            // An empty file counts as a failure; no reader takes over the stream then, so it is
            // closed here.
            if (fs.Length > 0)
                return new VfsLocalFsFileReader(path, fs);

            fs.Dispose();
            errInfo = XFileUtil.EmptyError(path);
        }
        catch (Exception e) when (XFileUtil.IsFileError(e))
        {
            errInfo = XFileUtil.ReadError(path, e);
        }

        return null;
    }

    public void ClearFileExistCache() => m_existCache.Clear();

    public bool IsFileExist(string fileName, ref string errInfo)
    {
        // Misses are remembered too: a file created after a failed lookup stays unknown until
        // ClearFileExistCache.
        if (!m_existCache.TryGetValue(fileName, out var exists))
            m_existCache[fileName] = exists = File.Exists(folderPath + fileName);

        return exists;
    }

    public void Destroy()
    {
    }

    public string? GetWWWPath(string fileName, out UInt128 hash128)
    {
        var ignored = "";
        hash128 = 0;
        return IsFileExist(fileName, ref ignored) ? folderPath + fileName : null;
    }
}

public sealed class VfsLocalFsFileReader(string path, FileStream fs) : IVfsFileReader
{
    private FileStream? m_fs = fs;

    public long GetLen() => m_fs?.Length ?? 0;

    public byte[]? Read(ref string errInfo)
    {
        if (m_fs is null)
        {
            errInfo = "file not init";
            return null;
        }

        var data = new byte[m_fs.Length];
        // Going back to the start lets Read be called repeatedly.
        m_fs.Seek(0, SeekOrigin.Begin);
        // Fewer bytes arrive only if the file has shrunk since its length was taken.
        var count = m_fs.ReadAtLeast(data, data.Length, throwOnEndOfStream: false);
        if (count > 0 && count == data.Length)
            return data;

        errInfo = data.Length == 0 ? "file is empty" : $"read file failed: {path}, expect size: {data.Length}, read len: {count}";
        return null;
    }

    public void Dispose()
    {
        m_fs?.Dispose();
        m_fs = null;
    }
}
