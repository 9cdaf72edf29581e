/*
 * Answers a request from the cache if possible and otherwise loads the asset over several frames.
 * The callback gets null for an empty path, a request cancelled while waiting or a failed load.
 * Loaded assets aren't added to the cache here.
 */
using System.Collections;
using Engine;

namespace ZorGame;

/// <summary>Loads built-in resources asynchronously.</summary>
public sealed class ResourceInst : BBehaviourSingleton<ResourceInst>
{
    private readonly ResourceLoadingList m_resourceLoading = new();

    public Routine StartLoadResourceAsync(string resPath, Type type, Action<EngineObject?>? loadedAction, BAsyncOper? oper = null) =>
        StartRoutine(CortLoadResource(resPath, type, loadedAction, oper));

    /// <param name="oper">If it is cancelled before the load starts, nothing is read.</param>
    public IEnumerator CortLoadResource(string resPath, Type type, Action<EngineObject?>? loadedAction, BAsyncOper? oper)
    {
        var cached = resPath.Length == 0 ? null : XResCacheMgr.Instance.GetCacheData(resPath, out _);
        if (cached is not null || resPath.Length == 0)
        {
            loadedAction?.Invoke(cached);
            yield break;
        }

        // Taken before the first wait, so that the check after the loop notices a cancellation in
        // between.
        var operId = oper?.CurrOperId ?? 0;
        yield return null;
        // There is no yield between the end of this loop and Add, so no other routine can start
        // the same load meanwhile.
        while (m_resourceLoading.IsFull || m_resourceLoading.Contains(resPath))
            yield return null;

        if (oper is not null && !oper.IsCurrOperValid(operId))
        {
            loadedAction?.Invoke(null);
            yield break;
        }

        var load = Assets.Library.LoadAsync(resPath, type);
        m_resourceLoading.Add(resPath);
        // If the path stayed in the list, later requests for it would wait forever.
        try
        {
            yield return load;
        }
        finally
        {
            m_resourceLoading.Remove(resPath);
        }

        // What the callback creates from the asset comes in a frame of its own.
        if (load.Asset is not null)
            yield return null;

        loadedAction?.Invoke(load.Asset);
    }
}
