namespace PracticeServer;

public sealed class SaveInUseException(string path, Exception cause) : IOException($"{path} belongs to a game that runs already", cause);

/// <summary>Locks a save file for one server. The system releases the lock when the process ends, even after a crash.</summary>
public static class SaveLock
{
    /// <summary>Error code for a file that another process has locked.</summary>
    private static readonly int s_taken = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35;

    public static FileStream Acquire(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException e) when (e.HResult == s_taken)
        {
            throw new SaveInUseException(path, e);
        }
    }
}
