using System.Text;
using ZorGame;

namespace Q9Game;

/// <summary>
/// File with the list of downloaded files that are being installed. It exists from the end of the download to the end of the
/// installation, so that the next start can complete an interrupted one.
/// </summary>
internal static class InstallJournal
{
    private const string c_fileName = "install_list.bytes";

    private static string FilePath => $"{ReleaseUtil.GetDataDir()}/{c_fileName}";

    /// <summary>Notes the files that are about to be installed. False when the note could not be written.</summary>
    public static bool BeginInstall(IEnumerable<string> files) =>
        AssetBundleUtil.WriteToFile(ReleaseUtil.GetDataDir(), c_fileName, Encoding.UTF8.GetBytes(string.Join('\n', files)));

    /// <summary>Returns the files; empty if no installation is unfinished.</summary>
    public static List<string> ReadPendingFiles() => AssetBundleUtil.ReadTextFile(FilePath) is { } text ? AssetBundleUtil.ReadTextStringList(text) : [];

    public static void EndInstall() => AssetBundleUtil.DeleteFile(FilePath);
}
