using ZorGame;

namespace Q9Game;

/// <summary>File lock for the shared bundle folder: only one running game at a time installs or updates it.</summary>
public static class InstallLock
{
    private static FileStream? s_held;

    /// <returns>False while another game has it. True too where nothing can be written: whoever installs tells of that.</returns>
    public static bool TryAcquire()
    {
        if (s_held is not null) return true;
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

    /// <summary>Does nothing when it isn't held. A game that ends lets go of it, however it ends.</summary>
    public static void Release()
    {
        s_held?.Dispose();
        s_held = null;
    }
}
