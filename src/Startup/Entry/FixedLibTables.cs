using System.Diagnostics;
using BattleCore;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Loads the sine tables of the fixed-point numbers. Without them, battles would differ from the server's, so the game doesn't start.</summary>
internal static class FixedLibTables
{
    private const string c_path = "Config/FixLibData/Fix64LutData";
    private const string c_bundle = "assets_resources_config_fixlibdata_fix64lutdata.bytes.ab";

    /// <returns>False if they are missing; an error is then shown.</returns>
    public static bool Load()
    {
        if (XResource.LoadAsset<DataAsset>(c_path) is { } table)
        {
            Fix64LutData.LoadLut(table.Bytes);
            return true;
        }

        var packaged = PathOf(AssetBundlePrepare.systemAbDir + c_bundle);
        var downloaded = AssetBundleUtil.m_externAssetBundleDir + c_bundle;
        var message = $"[sysAb]Exist:{File.Exists(packaged)}.path:{packaged}.[externAb]Exist:{File.Exists(downloaded)}.path:{downloaded}.";
        DCrashReport.ReportException("[FixedLib] LoadAsset fixedLib fail.", message, new StackTrace().ToString());
        AssetBundlePrepare.ReinstallOnNextStart();
        new SceneObject("Notice").Add<Notice>().Text = StartupTextConfigMgr.Instance.GetText(StartupTextDefine.ID_STARTUP_FILES_UNREADABLE);
        return false;
    }

    private static string PathOf(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsFile ? uri.LocalPath : address;
}
