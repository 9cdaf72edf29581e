using System.Numerics;
using Engine;

namespace ZorGame;

/// <summary>Creates scene objects from templates and returns them to their pools.</summary>
public static partial class XResource
{
    /// <summary>Returns an object of a template, from its pool if possible.</summary>
    /// <param name="place">Local position and rotation; if null, a new object keeps those of the template.</param>
    public static SceneObject? AllocOrNewInstanceGo(string resPath, Transform? parentTran, (Vector3 Pos, Quaternion Rot)? place = null, bool initEnable = true)
    {
        if (AllocCacheGo(resPath, parentTran, place, initEnable) is { } pooled)
            return pooled;

        if (LoadAsset<Template>(resPath, true) is { } template)
            return Make(template, resPath, parentTran, place, initEnable);

        BLogger.Warning("XResource.Load failed, ResPath[{0}]", resPath);
        return null;
    }

    /// <summary>Like <see cref="AllocOrNewInstanceGo"/>, but without a place the object is put at the origin of its parent.</summary>
    /// <param name="loadedAction">Called immediately if the pool has an object; not called if the parent is destroyed meanwhile.</param>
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
            if (AssetBundleUtil.traceAssetBundleDebug)
                BLogger.Info("Load resource[{0}] usedTime:{1}", resPath, watch.ElapseTime());

            if (loadedAction is null || parentTran is { IsDestroyed: true })
                return;

            loadedAction(asset is Template template ? Make(template, resPath, parentTran, place, initEnable) : null);
        }, oper);
    }

    /// <summary>Registers a new object, so that it returns to a pool when it is released.</summary>
    public static void AddRecycleGoProperty(string resPath, SceneObject go, Vector3 initScale)
    {
        if (EnableGoPoolRecycle && Cache.IsNeedCache(resPath, out var rule) && rule.m_maxPoolCnt > 0)
            XGoPoolMgr.Instance.AddNewRecycleProperty(go, resPath, initScale);
    }

    /// <summary>Returns an object to its pool or destroys it, immediately or after a delay in seconds of game time.</summary>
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
