using ZorGame;

namespace Q9Game;

/// <summary>Lists the files of a web build that must stay in the browser's cache: those preloaded at the start.</summary>
public sealed class AssetFileSetMgr : BSingleton<AssetFileSetMgr>
{
    private readonly Dictionary<string, WebGLAssetFileInfo> m_listFileSet = [];
    private WebGLAssetFileSet? m_abFileSet;

    public void InitAssetFileSet(WebGLAssetFileSet set) => m_abFileSet = set;

    public WebGLAssetFileInfo? GetAssetFileInfo(string abPath) => m_abFileSet?.FindFileInfo(abPath);

    public void RegPersistAssetBundleList()
    {
        foreach (var item in AssetBundleDepend.Instance.GetWebGLPreloadResouceList())
        {
            if (AssetBundleLoader.GetPreloadAssetBundleName(item) is not { } bundle)
            {
                BLogger.EditorWarning("Find preload assetbundle failed: {0}", item.m_resPath);
                continue;
            }

            foreach (var file in AssetBundleLoader.Instance.GetAbAllDependList(bundle).Select(AssetBundleUtil.GetAssetBundleFileName))
            {
                if (GetAssetFileInfo(file) is { } info)
                    m_listFileSet[file] = info;
            }
        }
    }

    /// <summary>Returns the total size of these files in bytes.</summary>
    public int GetRegPersistAssetBundleTotalSize() => m_listFileSet.Values.Sum(static f => f.m_contentSize);
}
