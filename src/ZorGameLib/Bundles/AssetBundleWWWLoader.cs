/*
 * Turns a bundle name into an address and opens the bundle there, either at once or through a
 * request to wait for. Init must run first, because both ways search the file system that it
 * stores. Web builds can only use the request, which then works from the address itself.
 */
using Engine;

namespace ZorGame;

/// <summary>Opens bundle files by their address in the virtual file system.</summary>
public sealed class AssetBundleWWWLoader
{
    private VfsSystem? m_vfsSystem;

    public void Init() => m_vfsSystem = AssetBundleFileMgr.Instance.GetVfsSystem();

    /// <returns>Null if the bundle is missing or damaged.</returns>
    public AssetBundle? StartSyncLoad(string abPath)
    {
        if (!GameCoreConfig.RunWebGLMode)
            return FindAddress(abPath) is { } address && AssetBundle.OpenFile(address, IsEnciphered(abPath)) is { } file ? new AssetBundle(file) : null;

        BLogger.Fatal("WEBGL not support sync load: {0}", abPath);
        return null;
    }

    /// <param name="wwwUrl">Address of the bundle.</param>
    /// <returns>Null if the bundle is missing.</returns>
    public AssetBundleAsyncLoadRequest? StartAsyncLoad(string abPath, out string wwwUrl)
    {
        wwwUrl = "";
        if (FindAddress(abPath) is not { } address)
            return null;

        wwwUrl = address;
        if (GameCoreConfig.RunWebGLMode)
            return new AssetBundleAsyncLoadWebGLRequest(address);

        // Looked up before the task starts, so that the encryption manager is asked on the
        // caller's thread and the task only opens the file.
        var isEnciphered = IsEnciphered(abPath);
        return new AssetBundleAsyncLoadFsRequest(Task.Run(() => AssetBundle.OpenFile(address, isEnciphered)).TrackAsBackgroundWork());
    }

    private static bool IsEnciphered(string abPath) => AssetBundleEncMgr.Instance.IsAbFileEncrypt(AssetBundleUtil.GetAssetBundleFileName(abPath));

    /// <summary>
    /// Before Init this returns null, just as for an address that isn't found, so callers see a
    /// missing bundle.
    /// </summary>
    private string? FindAddress(string abPath)
    {
        var address = m_vfsSystem?.GetWWWPath(AssetBundleUtil.GetAssetBundleFileName(abPath), out _);
        var message = address is null ? "invalid ab www path: {0}" : "StartSyncLoad ab www path: {0},{1}";
        if (AssetBundleUtil.traceAssetBundleDebug)
            BLogger.Info(message, abPath, address);

        return address;
    }
}
