namespace ZorGame;

/// <summary>Opens the files of bundles, wherever they lie.</summary>
public sealed class AssetBundleWWWLoader
{
    private VfsSystem? m_vfsSystem;

    public void Init() => m_vfsSystem = AssetBundleFileMgr.Instance.GetVfsSystem();

    /// <returns>Null when there is no such bundle, or it is damaged.</returns>
    public AssetBundle? StartSyncLoad(string abPath)
    {
        if (GameCoreConfig.RunWebGLMode)
        {
            BLogger.Fatal("WEBGL not support sync load: {0}", abPath);
            return null;
        }

        return Find(abPath, out var address, out var encrypted) && OpenFile(abPath, address, encrypted) is { } file ? new AssetBundle(file) : null;
    }

    /// <param name="wwwUrl">Where the bundle is looked for.</param>
    /// <returns>Null when there is no such bundle.</returns>
    public AssetBundleAsyncLoadRequest? StartAsyncLoad(string abPath, out string wwwUrl)
    {
        if (!Find(abPath, out var address, out var encrypted))
        {
            wwwUrl = "";
            return null;
        }

        wwwUrl = address;
        return GameCoreConfig.RunWebGLMode
            ? new AssetBundleAsyncLoadWebGLRequest(address)
            : new AssetBundleAsyncLoadFsRequest(Task.Run(() => OpenFile(abPath, address, encrypted)));
    }

    private bool Find(string abPath, out string address, out byte[]? encrypted)
    {
        var fileName = AssetBundleUtil.GetAssetBundleFileName(abPath);
        var ignored = "";
        address = m_vfsSystem?.GetWWWPath(fileName, out _) ?? "";
        encrypted = !GameCoreConfig.RunWebGLMode && address.Length > 0 && AssetBundleEncMgr.Instance.IsAbFileEncrypt(fileName)
            ? AssetBundleFileMgr.Instance.ReadNormalFile(fileName, ref ignored) ?? []
            : null;
        if (AssetBundleUtil.traceAssetBundleDebug) BLogger.Info(address.Length > 0 ? "load ab www path: {0},{1}" : "invalid ab www path: {0}", abPath, address);
        return address.Length > 0;
    }

    /// <param name="encrypted">The bytes of an enciphered bundle.</param>
    private static BundleFile? OpenFile(string abPath, string address, byte[]? encrypted)
    {
        if (encrypted is null) return AssetBundle.OpenFile(address);
        AssetBundleUtil.DecodeAb(ref encrypted);
        return AssetBundle.OpenBytes(abPath, encrypted);
    }
}
