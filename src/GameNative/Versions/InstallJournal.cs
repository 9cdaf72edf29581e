using System.Text;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Names the downloaded files that are being put in place. It stands from the moment when all of them are there and checked
/// until the last one is installed, so a start that finds it goes on with that work.
/// </summary>
internal static class InstallJournal
{
    private const string c_fileName = "install_list.bytes";

    private static string FilePath => $"{ReleaseUtil.GetDataDir()}/{c_fileName}";

    public static bool Begin(IEnumerable<string> files) =>
        AssetBundleUtil.WriteToFile(ReleaseUtil.GetDataDir(), c_fileName, Encoding.UTF8.GetBytes(string.Join('\n', files)));

    /// <summary>None when nothing is left to do.</summary>
    public static List<string> Read() => AssetBundleUtil.ReadTextFile(FilePath) is { } text ? AssetBundleUtil.ReadTextStringList(text) : [];

    public static void End() => AssetBundleUtil.DeleteFile(FilePath);
}
