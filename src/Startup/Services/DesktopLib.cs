using System.Runtime.InteropServices;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Device and system functions of a desktop.</summary>
public sealed class DesktopLib : DesktopChannel, IZorLib, IZorLibNative
{
    private string? m_dataDir;

    public void RestartApp() => App.Restart();

    public string GetDeviceID() => App.DeviceId;

    public string GetArchName() => RuntimeInformation.ProcessArchitecture.ToString();

    public string GetDataDir() => m_dataDir ??= ChooseDataDir();

    public byte[]? LoadStreamAssetFile(string filePath) => AssetBundleUtil.ReadFile(filePath);

    /// <summary>
    /// Returns the folder "data" beside the program; the one in the player's save folder if that isn't writable or is inside a macOS app, because macOS refuses
    /// to start a changed app. A server in another process has a folder of its own, so that its updates don't change the game for good.
    /// </summary>
    private static string ChooseDataDir()
    {
        if (LocalPracticeServer.ExternalAddress is { } server)
            return Path.Combine(App.SaveFolder, "servers", AssetBundleUtil.Md5Sum(server));

        var beside = Path.GetFullPath(Path.Combine(App.DataPath, "..", "data"));
        return !beside.Contains(".app/Contents/") && CanWrite(beside) ? beside : Path.Combine(App.SaveFolder, "data");
    }

    private static bool CanWrite(string dir)
    {
        try
        {
            Directory.CreateDirectory(dir);
            File.Create(Path.Combine(dir, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
