using ZorGame;

namespace Q9Game;

/// <summary>File lock for the shared bundle folder: only one running game at a time installs or updates it.</summary>
public static class InstallLock
{
    private static FileStream? s_held;

    /// <summary>Takes the lock, unless it is taken.</summary>
    /// <returns>False if another process has the lock. Also true if the folder can't be written, so that the installation reports the error.</returns>
    public static bool TryAcquire()
    {
        if (s_held is not null)
            return true;

        var file = Path.TrimEndingDirectorySeparator(AssetBundleUtil.m_externAssetBundleDir) + ".lock";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            s_held = new(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return e is UnauthorizedAccessException || !File.Exists(file);
        }
    }

    /// <summary>Releases the lock if it is held. The system releases it when the process ends.</summary>
    public static void Release()
    {
        s_held?.Dispose();
        s_held = null;
    }
}
