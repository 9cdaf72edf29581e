using ZorGame;

namespace Q9Game;

/// <summary>Games of one program share the folder that it installs to: one at a time prepares or renews it, and the others wait.</summary>
public static class InstallTurn
{
    private static FileStream? s_held;

    /// <returns>False while another game has it. True too where nothing can be written: whoever installs tells of that.</returns>
    public static bool TryTake()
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
    public static void End()
    {
        s_held?.Dispose();
        s_held = null;
    }
}
