using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Loads templates, over several frames where their resources must be downloaded first.</summary>
public abstract partial class UIWindowBase
{
    private const int c_maxLoadsAtOnce = 10;

    private List<string>? m_preloadList;
    private Signal? m_onLoadingOver;
    private bool m_visibleInLoading = true;

    /// <summary>Key of the resources that are preloaded for this.</summary>
    public string GetPreloadKey() => GetType().Name;

    public void AddPreloadResource(string path) => (m_preloadList ??= []).Add(path);

    public void ClearPreloadResource() => DWebGLHelper.ClearPreloadAsset(GetPreloadKey());

    /// <summary>Adds an action that runs once loading is finished. Only valid while loading.</summary>
    public void AddOnLoadingOverAction(Action action) => (m_onLoadingOver ??= new()).Add(action);

    /// <summary>Adds the further resources that this can't open without, with <see cref="AddPreloadResource"/>.</summary>
    protected virtual void CustomAddPreloadResource()
    {
    }

    /// <summary>Called when the template can't be loaded.</summary>
    protected virtual void OnLoadFailed() => Destroy();

    /// <summary>Creates the objects of the template: within this call, unless resources must be downloaded first.</summary>
    protected internal void CreateUIAsync(string resPath, Transform? parent, Action<SceneObject>? onCreated)
    {
        m_loadUIOper.Begin();
        m_isInLoading = true;
        CustomAddPreloadResource();
        var key = GetPreloadKey();
        var preload = DUIDepend.PreloadUIDepend(key, resPath, m_preloadList, c_maxLoadsAtOnce, UIPreloadFailConfirmMgr.Instance.OnLoadFailed);
        var operId = m_loadUIOper.CurrOperId;
        if (preload is null || preload.fin)
            OnPreloaded();
        else
            CoroutineMgr.Instance.StartGlobalCoroutine("UIAysncLoad" + key, WaitPreloadAbFin(preload, OnPreloaded));

        void OnPreloaded()
        {
            if (m_loadUIOper.IsCurrOperValid(operId))
                FinishLoading(resPath, parent, onCreated);
        }
    }

    private IEnumerator WaitPreloadAbFin(WebGLHelperPreloadAsyncOper preload, Action onLoaded)
    {
        while (!preload.fin && !m_freed)
            yield return null;

        if (!m_freed)
            onLoaded();
    }

    private void FinishLoading(string resPath, Transform? parent, Action<SceneObject>? onCreated)
    {
        if (DResources.AllocGameObject(resPath, parent) is not { } go)
        {
            DLogger.Warning("load ui prefab failed: {0}", resPath);
            OnLoadFailed();
            return;
        }

        m_isInLoading = false;
        onCreated?.Invoke(go);
        if (m_freed)
            return;

        Show(m_visibleInLoading);
        m_onLoadingOver?.Raise();
        m_onLoadingOver = null;
    }

    /// <summary>Ends the loading of a window that is closed before its template has loaded.</summary>
    private void EndLoading()
    {
        OnLoadingDestroy();
        DLogger.EditorWarning("close loading ui: {0}", GetType().Name);
        GameEvent.Get<ICommUI>().RemoveAsyncWaitRecord(GetType().Name);
    }
}
