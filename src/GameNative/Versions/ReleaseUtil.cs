using ZorGame;

namespace Q9Game;

/// <summary>Folders of the start and the update.</summary>
public static partial class ReleaseUtil
{
    public static bool IsPcOrEditor() => DPlatform.IsPcOrEditorPlatform();

    /// <summary>Where the game may write: everything that is downloaded lies below.</summary>
    public static string GetDataDir() => ZorLibUtil.GetZorLib().GetDataDir();

    public static string GetExternStorageDir() => GetDataDir();

    public static string GetDownTempDir() => GetDataDir() + "/download/";

    /// <summary>Deletes the files of a folder; folders in it stay.</summary>
    public static void DeleteFolder(string dir) => XFileUtil.DeleteFiles(dir);
}
