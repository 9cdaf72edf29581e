using ZorGame;

namespace Q9Game;

/// <summary>
/// Loads groups of resources before they are needed, where nothing can be loaded on the spot. A group is declared between
/// <see cref="BeginPreload"/> and <see cref="EndPreload"/>.
/// </summary>
public interface IWebGLHelper
{
    void BeginPreload()
    {
    }

    void AddPreloadAsset(string groupKey, AssetBundleLoadFromType sourceType, string fromSource, int useCount, bool needLoadObject)
    {
    }

    /// <returns>Null when the group is empty.</returns>
    WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed) => null;

    void ClearPreloadAsset(string groupKey)
    {
    }

    bool IsCurrInPreload(string resPath) => false;

    int GetPreloadResourceCount() => 0;
}

/// <summary>A group on its way.</summary>
public sealed class WebGLHelperPreloadAsyncOper
{
    /// <summary>Set also when loads failed and were given up.</summary>
    public bool fin;
}

public enum WebGLPreloadFailOperStatus
{
    StatusWaitConfirm = 0,
    StatusConfirmOK = 1,
    StatusConfirmCancel = 2,
}

/// <summary>The question to the player whether a failed preload is tried again. The first answer counts.</summary>
public sealed class WebGLPreloadFailOper(Action<bool> onAction)
{
    /// <summary>The bundle that failed.</summary>
    public string m_path = "";

    public WebGLPreloadFailOperStatus m_status;

    public bool ConfirmRetry(bool retry)
    {
        if (m_status != WebGLPreloadFailOperStatus.StatusWaitConfirm) return false;
        m_status = retry ? WebGLPreloadFailOperStatus.StatusConfirmOK : WebGLPreloadFailOperStatus.StatusConfirmCancel;
        onAction(retry);
        return true;
    }
}
