/*
 * Static entry point to the resource system: calls go to the IResources implementation in the
 * inherited m_imp, or to an empty one while that is null. The other parts of the class, for assets
 * and scene objects, use the same Resources property. A few methods bypass it and act on the
 * runtime or on GameCoreConfig. Settings made before an implementation is set are lost if they go
 * through the property, because the empty one ignores them.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IResources"/>
public sealed partial class DResources : BaseClsTemplate<IResources>
{
    private static readonly IResources s_none = new NoResources();

    /// <summary>
    /// Looked up at each call and not stored, so replacing the implementation affects the next
    /// call.
    /// </summary>
    private static IResources Resources => m_imp ?? s_none;

    public static void InitCacheConfig() => Resources.InitCacheConfig();

    public static void MarkResourceHotUnload(string resPath) => Resources.MarkResourceHotUnload(resPath);

    public static void UnloadUnusedAssets() => Resources.UnloadUnusedAssets();

    public static void UnloadUnusedAb(bool unloadNeverExpireAb) => Resources.UnloadUnusedAb(unloadNeverExpireAb);

    public static void UnloadBinResource(string resPath) => Resources.UnloadBinResource(resPath);

    public static void FreeCacheAndPool() => Resources.FreeCacheAndPool();

    /// <summary>
    /// Collects managed memory of all generations and blocks while doing so. It doesn't release
    /// cached assets or pooled objects; FreeCacheAndPool does that.
    /// </summary>
    public static void CollectGC() => GC.Collect();

    public static int GetAllAssetBundleCount() => Resources.GetAllAssetBundleCount();

    public static int GetAssetBundleLoadingStackCount() => Resources.GetAssetBundleLoadingStackCount();

    public static void SetGoPoolEnable(bool enable) => Resources.SetGoPoolEnable(enable);

    public static void SetPoolFullLog(bool enable) => Resources.SetPoolFullLog(enable);

    public static bool IsGoPoolEnable() => Resources.IsGoPoolEnable();

    public static void PauseAllCache() => Resources.PauseAllCache();

    public static void ResumeAllCache() => Resources.ResumeAllCache();

    public static void StopAssetBundleAutoExpire() => Resources.StopAssetBundleAutoExpire();

    public static void StartAssetBundleAutoExpire() => Resources.StartAssetBundleAutoExpire();

    public static void SetPoolWaitReuseTime(float time) => Resources.SetPoolWaitReuseTime(time);

    public static void SetPoolCacheFreeEnable(bool enable) => Resources.SetPoolCacheFreeEnable(enable);

    /// <summary>
    /// Depends on the implementation: without one it is false, even if
    /// GameCoreConfig.UseAssetBundle is set, which is what DPlatform.IsUseAssetBundle returns.
    /// </summary>
    public static bool IsUseAssetBundle() => Resources.IsUseAssetBundle();

    public static int GetGoPoolObjectCount() => Resources.GetGoPoolObjectCount();

    public static int GetDelayFreeObjectCount() => Resources.GetDelayFreeObjectCount();

    public static int GetFreedDelayCount() => Resources.GetFreedDelayCount();

    public static void ClearAllDelayDestroy() => Resources.ClearAllDelayDestroy();

    public static int GetCacheResourceCount() => Resources.GetCacheResourceCount();

    public static void SeeAllAssetBundle() => Resources.SeeAllAssetBundle();

    /// <summary>
    /// Written straight to the configuration, so it also works before an implementation is set.
    /// </summary>
    public static void SetPersistPoolMaxCount(int count) => GameCoreConfig.PersistCachePoolCount = count;

    public static Shader? FindShader(string shaderName) => Resources.FindShader(shaderName);

    public static int GetScriptMemUsed() => Resources.GetScriptMemUsed();

    public static bool IsScriptGcRunning() => Resources.IsScriptGcRunning();

    public static byte[]? LoadStreamAsset(string path) => Resources.LoadStreamAsset(path);

    public static string? LoadStreamTextAsset(string path) => Resources.LoadStreamTextAsset(path);

    /// <summary>
    /// Relies on the defaults of IResources: loads return null and counts are 0. Asynchronous asset
    /// loads call back at once with null, but requests for scene objects don't call back.
    /// </summary>
    private sealed class NoResources : IResources;
}
