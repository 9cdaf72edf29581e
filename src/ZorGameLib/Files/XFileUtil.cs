namespace ZorGame;

/// <summary>Called for each created folder, so that a platform can exclude it from backups.</summary>
public delegate void SetFolderNoSave(string dir);

/// <summary>File operations that return false instead of throwing exceptions.</summary>
public static class XFileUtil
{
    public static SetFolderNoSave? m_setImpFunc;

    /// <summary>Writes a file atomically: the old one is only replaced when the new one is complete. Creates the folder if necessary.</summary>
    public static bool WriteToFile(string dirOut, string fileName, byte[] data, int length) =>
        dirOut.Length > 0 && Try(() => Engine.SafeFile.Write($"{dirOut}/{fileName}", data.AsSpan(0, length)));

    public static bool IsFileExist(string path) => File.Exists(path);

    /// <summary>Creates a folder with its parent folders.</summary>
    public static bool CreateDir(string dir)
    {
        if (dir.Length == 0)
            return false;

        if (Path.GetDirectoryName(dir) is { Length: > 0 } parent && parent != dir)
            CreateDir(parent);

        if (Directory.Exists(dir))
            return true;

        return Try(() =>
        {
            Directory.CreateDirectory(dir);
            m_setImpFunc?.Invoke(dir);
        });
    }

    public static void DeleteFile(string path) => Try(() => File.Delete(path));

    public static bool DeleteDir(string dir) => !Directory.Exists(dir) || Try(() => Directory.Delete(dir, recursive: true));

    /// <summary>Deletes the files in a folder, but not its subfolders.</summary>
    public static void DeleteFiles(string dir) => Try(() =>
    {
        foreach (var file in Directory.GetFiles(dir))
            DeleteFile(file);
    });

    /// <returns>Null if the file is missing, empty or can't be read; <paramref name="errInfo"/> then has the reason.</returns>
    public static byte[]? ReadFile(string path, ref string errInfo)
    {
        try
        {
            var data = File.ReadAllBytes(path);
            if (data.Length > 0)
                return data;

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

    /// <summary>Runs the action. False when the file system refuses.</summary>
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
