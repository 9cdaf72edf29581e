/*
 * Collects resources between BeginPreload and EndPreload, then has the AssetBundleLoader load them
 * in a coroutine. The caller gets an operation object at once and waits until its fin is set.
 * Clearing and queries go straight to the loader, which holds what is preloaded.
 */
using System.Collections;
using ZorGame;

namespace Q9Game;

/// <summary>Preloads resources in web builds.</summary>
public sealed class WebGLHelperImp : IWebGLHelper
{
    private List<AssetPreloadResWebGLItem> m_listAssetList = [];

    private static AssetBundleLoader Loader => AssetBundleLoader.Instance;

    /// <summary>
    /// Creates a new list instead of clearing the old one, because a running CortPreload may still
    /// be reading that.
    /// </summary>
    public void BeginPreload() => m_listAssetList = [];

    public void AddPreloadAsset(string groupKey, AssetBundleLoadFromType sourceType, string path, int useCount, bool needLoadObject) =>
        m_listAssetList.Add(new AssetPreloadResWebGLItem(groupKey, path, useCount, sourceType, needLoadObject));

    public WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        // Null means there is nothing to wait for, and no coroutine starts.
        if (m_listAssetList.Count == 0)
            return null;

        var oper = new WebGLHelperPreloadAsyncOper();
        Loader.StartRoutine(CortPreload(oper, m_listAssetList, maxCountOnce, onLoadFailed));
        return oper;
    }

    public void ClearPreloadAsset(string groupKey) => Loader.ClearWebGLPreload(groupKey);

    public bool IsCurrInPreload(string resPath) => Loader.IsCurrInPreload(resPath);

    public int GetPreloadResourceCount() => Loader.GetPreloadResourceCount();

    private static IEnumerator CortPreload(
        WebGLHelperPreloadAsyncOper oper, List<AssetPreloadResWebGLItem> listItem, int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        AssetBundleLoadFailed? ask = onLoadFailed is null
            ? null
            : (failOper, abPath) => onLoadFailed(new WebGLPreloadFailOper(failOper.ConfirmRetry) { m_path = abPath });
        yield return Loader.PreloadWebGLResList(listItem, maxCountOnce, null, ask);
        // Reached only after the loader's routine has ended, so fin must stay the last step.
        oper.fin = true;
    }
}
