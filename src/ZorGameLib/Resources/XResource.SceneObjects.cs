using System.Numerics;
using Engine;

namespace ZorGame;

/// <summary>Copies of templates, and the pools where they rest.</summary>
public static partial class XResource
{
    /// <summary>A copy of a template, out of its pool where one rests there.</summary>
    /// <param name="place">Place and turn below the parent; without it a new copy stands where its template says.</param>
    public static SceneObject? AllocOrNewInstanceGo(string resPath, Transform? parentTran, (Vector3 Pos, Quaternion Rot)? place = null, bool initEnable = true)
    {
        if (AllocCacheGo(resPath, parentTran, place, initEnable) is { } pooled) return pooled;
        if (LoadAsset<Template>(resPath, true) is { } template) return Make(template, resPath, parentTran, place, initEnable);
        BLogger.Warning("XResource.Load failed, ResPath[{0}]", resPath);
        return null;
    }

    /// <summary>Like <see cref="AllocOrNewInstanceGo"/>, but without a place the copy stands in the middle of its parent.</summary>
    /// <param name="loadedAction">Called at once when a copy rests in the pool; never when the parent is gone meanwhile.</param>
    public static Routine? AllocOrNewInstanceGoAsync(
        string resPath, Action<SceneObject?>? loadedAction, Transform? parentTran, (Vector3 Pos, Quaternion Rot)? place = null,
        BAsyncOper? oper = null, bool initEnable = true)
    {
        place ??= (Vector3.Zero, Quaternion.Identity);
        if (AllocCacheGo(resPath, parentTran, place, initEnable) is { } pooled)
        {
            loadedAction?.Invoke(pooled);
            return null;
        }

        var watch = new BTickWatcher();
        return LoadAsync(resPath, typeof(Template), asset =>
        {
            if (AssetBundleUtil.traceAssetBundleDebug) BLogger.Info("Load resource[{0}] usedTime:{1}", resPath, watch.ElapseTime());
            if (loadedAction is null || parentTran is { IsDestroyed: true }) return;
            loadedAction(asset is Template template ? Make(template, resPath, parentTran, place, initEnable) : null);
        }, oper);
    }

    /// <summary>Records a new object, so that it goes to a pool when it is released.</summary>
    public static void AddRecycleGoProperty(string resPath, SceneObject go, Vector3 initScale)
    {
        if (EnableGoPoolRecycle && Cache.IsNeedCache(resPath, out var rule) && rule.m_maxPoolCnt > 0)
            XGoPoolMgr.Instance.AddNewRecycleProperty(go, resPath, initScale);
    }

    /// <summary>Gives an object back to its pool, or destroys it, now or after some seconds of game time.</summary>
    public static void FreeGameObject(SceneObject go, float delayTime = 0, bool forceNoPool = false)
    {
        if (EnableGoPoolRecycle && XGoPoolMgr.HasInstance && XGoPoolMgr.Instance.IsNeedRecycle(go, out var property, forceNoPool))
            XGoPoolMgr.Instance.DelayDestroy(go, property!, delayTime);
        else
            EngineObject.Destroy(go, delayTime);
    }

    private static SceneObject? AllocCacheGo(string resPath, Transform? parentTran, (Vector3 Pos, Quaternion Rot)? place, bool initEnable) =>
        XGoPoolMgr.Instance.AllocCacheGo(resPath, parentTran, place is not null, place?.Pos ?? default, place?.Rot ?? Quaternion.Identity, initEnable);

    private static SceneObject Make(Template template, string resPath, Transform? parentTran, (Vector3 Pos, Quaternion Rot)? place, bool initEnable)
    {
        var go = template.Make(parentTran);
        if (place is { } at)
        {
            go.Transform.LocalPosition = at.Pos;
            go.Transform.LocalRotation = at.Rot;
        }

        go.Name = template.Name;
        AddRecycleGoProperty(resPath, go, go.Transform.LocalScale);
        go.SetActive(initEnable);
        return go;
    }
}
