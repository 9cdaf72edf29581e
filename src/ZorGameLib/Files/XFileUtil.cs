namespace ZorGame;

/// <summary>Told of each folder that is made: a platform may want to keep it out of backups.</summary>
public delegate void SetFolderNoSave(string dir);

/// <summary>File operations that answer false instead of raising.</summary>
public static class XFileUtil
{
    public static SetFolderNoSave? m_setImpFunc;

    /// <summary>Makes the folder when it is missing. The file is never half written: until all of it is on disk the old one stays.</summary>
    public static bool WriteToFile(string dirOut, string fileName, byte[] data, int length) =>
        dirOut.Length > 0 && Try(() => Engine.SafeFile.Write($"{dirOut}/{fileName}", data.AsSpan(0, length)));

    public static bool IsFileExist(string path) => File.Exists(path);

    /// <summary>Makes the folder and those above it, the uppermost first.</summary>
    public static bool CreateDir(string dir)
    {
        if (dir.Length == 0) return false;
        if (Path.GetDirectoryName(dir) is { Length: > 0 } parent && parent != dir) CreateDir(parent);
        if (Directory.Exists(dir)) return true;
        return Try(() =>
        {
            Directory.CreateDirectory(dir);
            m_setImpFunc?.Invoke(dir);
        });
    }

    public static void DeleteFile(string path) => Try(() => File.Delete(path));

    public static bool DeleteDir(string dir) => !Directory.Exists(dir) || Try(() => Directory.Delete(dir, recursive: true));

    /// <summary>Deletes the files of a folder; folders in it stay.</summary>
    public static void DeleteFiles(string dir) => Try(() =>
    {
        foreach (var file in Directory.GetFiles(dir)) DeleteFile(file);
    });

    /// <returns>Null, with the reason, when the file is missing, empty or can't be read.</returns>
    public static byte[]? ReadFile(string path, ref string errInfo)
    {
        try
        {
            var data = File.ReadAllBytes(path);
            if (data.Length > 0) return data;
            errInfo = EmptyError(path);
        }
        catch (Exception e) when (IsFileError(e))
        {
            errInfo = ReadError(path, e);
        }

        return null;
    }

    internal static string EmptyError(string path) => $"read file failed, empty: {path}, expect size: 0";

    internal static string ReadError(string path, Exception e) => $"read file[{path}] failed:{e.Message}";

    internal static bool IsFileError(Exception e) => e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException;

    private static bool Try(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (IsFileError(e))
        {
            return false;
        }
    }
}
