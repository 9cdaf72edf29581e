using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>File systems for the bundles on phones.</summary>
public sealed partial class XGameStartup
{
    /// <summary>Reads bundles from the downloads, the installed package and, if it is there, the second package beside it.</summary>
    public static VfsSystem VfsAndroidCreateAbSystem()
    {
        var splitPackPath = Path.Combine(Path.GetDirectoryName(App.DataPath)!, "split_init_pack.apk");
        BLogger.Info("Init driver splitPackPath: {0}", splitPackPath);
        var system = new VfsSystem();
        system.AddVfsDriver(new VfsLocalFsDriver(AssetBundleUtil.m_externAssetBundleDir));
        system.AddVfsDriver(new ZipVfsDriver(App.DataPath));
        system.AddVfsDriver(new ZipVfsDriver(splitPackPath));
        return system;
    }

    /// <summary>Reads bundles from the downloads and from the app's folder.</summary>
    public static VfsSystem VfsIphoneCreateAbSystem()
    {
        var system = new VfsSystem();
        system.AddVfsDriver(new VfsLocalFsDriver(AssetBundleUtil.m_externAssetBundleDir));
        system.AddVfsDriver(new VfsLocalFsDriver(App.StreamingPath + "/ab/"));
        return system;
    }
}
