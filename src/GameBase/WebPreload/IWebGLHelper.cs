using ZorGame;

namespace Q9Game;

/// <summary>
/// Preloads groups of resources, for builds that can't load them synchronously. The resources of a group are added between
/// <see cref="BeginPreload"/> and <see cref="EndPreload"/>.
/// </summary>
public interface IWebGLHelper
{
    void BeginPreload()
    {
    }

    /// <param name="path">Path of the resource or scene.</param>
    /// <param name="useCount">Number of uses after which it is released; below 0: released when its last group is cleared; 0: kept.</param>
    /// <param name="needLoadObject">Whether the template is loaded too, not only its bundle.</param>
    void AddPreloadAsset(string groupKey, AssetBundleLoadFromType sourceType, string path, int useCount, bool needLoadObject)
    {
    }

    /// <returns>Null if the group is empty.</returns>
    WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed) => null;

    void ClearPreloadAsset(string groupKey)
    {
    }

    bool IsCurrInPreload(string resPath) => false;

    int GetPreloadResourceCount() => 0;
}

/// <summary>A running preload.</summary>
public sealed class WebGLHelperPreloadAsyncOper
{
    /// <summary>Whether it has finished, even if some loads have failed.</summary>
    public bool fin;
}

/// <summary>The player's answer to the question whether to retry.</summary>
public enum WebGLPreloadFailOperStatus
{
    StatusWaitConfirm = 0,
    StatusConfirmOK = 1,
    StatusConfirmCancel = 2,
}

/// <summary>The question whether to retry a failed preload. Only the first answer is used.</summary>
public sealed class WebGLPreloadFailOper(Action<bool> onAction)
{
    /// <summary>The failed bundle.</summary>
    public string m_path = "";

    public WebGLPreloadFailOperStatus m_status;

    /// <summary>Answers the question. False when it was answered before.</summary>
    public bool ConfirmRetry(bool retry)
    {
        if (m_status != WebGLPreloadFailOperStatus.StatusWaitConfirm)
            return false;

        m_status = retry ? WebGLPreloadFailOperStatus.StatusConfirmOK : WebGLPreloadFailOperStatus.StatusConfirmCancel;
        onAction(retry);
        return true;
    }
}
