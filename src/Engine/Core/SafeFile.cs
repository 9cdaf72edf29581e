namespace Engine;

/// <summary>Writes files so that a crash never leaves a half written one.</summary>
public static class SafeFile
{
    /// <summary>Extension of files that are being written.</summary>
    private const string c_unfinished = ".new";

    /// <summary>Number of attempts to replace a file that other programs use, 50 milliseconds apart.</summary>
    private const int c_tries = 20;

    /// <summary>Writes a temporary file and moves it over the old one. Creates the folder when it is missing.</summary>
    /// <param name="isPrivate">No other user of the machine may read it.</param>
    /// <param name="spare">The path to which the old file is moved; null deletes it.</param>
    /// <param name="isPatient">Retries for up to a second while other programs use the file.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool isPrivate = false, string? spare = null, bool isPatient = true)
    {
        Directory.CreateDirectory(FolderOf(path));

        // Two running games must not write into each other's new file.
        var next = $"{path}.{Environment.ProcessId}{c_unfinished}";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (isPrivate && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;

        try
        {
            using (var file = new FileStream(next, options))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }

            RetryWhileLocked(isPatient ? c_tries : 1, () =>
            {
                if (spare is not null && File.Exists(path))
                    File.Replace(next, path, spare);
                else
                    File.Move(next, path, overwrite: true);
            });
        }
        catch
        {
            File.Delete(next);
            throw;
        }
    }

    /// <summary>
    /// Deletes the temporary files of interrupted writes for all files whose path begins with this one. None of them may be written at the moment.
    /// </summary>
    public static void DeleteLeftovers(string path)
    {
        foreach (var file in Directory.GetFiles(FolderOf(path), $"{Path.GetFileName(path)}.*{c_unfinished}"))
            File.Delete(file);
    }

    /// <summary>Whether the folder's disk has less than 1 MB free, to explain a failed write. The folder needn't exist.</summary>
    public static bool IsDiskFull(string folder)
    {
        const int little = 1 << 20;
        var known = new DirectoryInfo(folder);
        while (known is { Exists: false, Parent: { } parent })
            known = parent;

        try
        {
            return new DriveInfo(known.FullName).AvailableFreeSpace < little;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
    }

    /// <summary>Retries while another program has the file open: on Windows, virus scanners and backups lock every file for a moment.</summary>
    private static void RetryWhileLocked(int tries, Action replace)
    {
        const int inUse = unchecked((int)0x80070020), refused = unchecked((int)0x80070005);

        // Errors of File.Replace, by which of the files couldn't be moved. With the last one the old file has become the spare already.
        const int oldStays = unchecked((int)0x80070497), newStays = unchecked((int)0x80070498), halfDone = unchecked((int)0x80070499);
        for (var i = 1; ; i++)
        {
            try
            {
                replace();
                return;
            }
            catch (Exception e) when (OperatingSystem.IsWindows() && i < tries && e.HResult is inUse or refused or oldStays or newStays or halfDone)
            {
                Thread.Sleep(50);
            }
        }
    }

    private static string FolderOf(string path) => Path.GetDirectoryName(Path.GetFullPath(path))!;
}
