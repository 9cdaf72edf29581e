/*
 * Implements IResources for the running game, mostly by handing calls to XResource, which caches
 * assets and pools scene objects, and to XGoPoolMgr and AssetBundlePool for figures and debug
 * output. Some settings are kept in GameCoreConfig. Plain files take a separate path that involves
 * neither cache nor bundles. InitCacheConfig loads its two lists as assets through XResource, so
 * loading must already work when it is called.
 */
using System.Numerics;
using System.Text;
using System.Text.Json;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Loads resources for the running game.</summary>
public sealed class ResourcesImp : IResources
{
    /// <summary>
    /// Resource paths without extension. The first asset holds JSON rules, the second a plain list
    /// of paths.
    /// </summary>
    private const string c_cacheList = "Config/CacheConfig/need_cache_list", c_persistList = "Config/CacheConfig/need_persist_list";

    /// <summary>Reads a file in a phone's package; set on phones.</summary>
    public static Func<string, byte[]?>? ReadPackaged { private get; set; }

    public void DestroyObject(EngineObject obj, float delayTime)
    {
        // Scene objects go to XResource, since they may belong to a pool; destroying one here
        // would bypass that. Other engine objects have no pool and are destroyed directly.
        if (obj is SceneObject go)
            XResource.FreeGameObject(go, delayTime);
        else
            EngineObject.Destroy(obj, delayTime);
    }

    public Shader? FindShader(string shaderName) => XResource.FindShader(shaderName);

    /// <summary>
    /// Null stands for "no position given"; the overload below passes a pair instead and otherwise
    /// makes the same call.
    /// </summary>
    public SceneObject? AllocGameObject(string resPath, Transform? parent, bool initEnable) =>
        XResource.AllocOrNewInstanceGo(resPath, parent, null, initEnable);

    public SceneObject? AllocGameObject(string resPath, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable) =>
        XResource.AllocOrNewInstanceGo(resPath, parent, (pos, rot), initEnable);

    public void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent, bool initEnable, BAsyncOper? oper) =>
        XResource.AllocOrNewInstanceGoAsync(resPath, onLoaded, parent, null, oper, initEnable);

    public void AllocGameObjectAsync(
        string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable, BAsyncOper? oper) =>
        XResource.AllocOrNewInstanceGoAsync(resPath, onLoaded, parent, (pos, rot), oper, initEnable);

    public byte[]? LoadStreamAsset(string path)
    {
        var file = $"{App.StreamingPath}/{path}";
        // A path with a scheme can't be opened as an ordinary file and goes to ReadPackaged; if
        // that isn't set, the result is null. For example, "C:/game/logo.png" contains ":/" but
        // not "://", so it is read from disk.
        return file.Contains("://", StringComparison.Ordinal) ? ReadPackaged?.Invoke(file) : AssetBundleUtil.ReadFile(file);
    }

    /// <summary>
    /// An empty file gives null, like a missing one. Decoding keeps a byte order mark as the first
    /// character, so it is trimmed here; otherwise it would end up in front of the text that
    /// callers parse.
    /// </summary>
    public string? LoadStreamTextAsset(string path) =>
        LoadStreamAsset(path) is { Length: > 0 } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;

    public EngineObject? LoadResourceAsset(string path, Type type, bool logNotFound) => XResource.LoadAsset(path, type, out _, logNotFound);

    public void LoadResourceAssetAsync(string resPath, Type type, Action<EngineObject?>? onLoaded, BAsyncOper? oper) =>
        XResource.LoadAsync(resPath, type, onLoaded, oper);

    /// <summary>
    /// Loads as EngineObject because the type isn't known here. The callback drops the asset, so
    /// the caller doesn't learn whether it was found.
    /// </summary>
    public void PreloadResourceAssetAsync(string path, Action? onLoaded, BAsyncOper? oper) =>
        XResource.LoadAsync(path, typeof(EngineObject), _ => onLoaded?.Invoke(), oper);

    /// <summary>
    /// The load is made for its effect on the cache: the result is dropped, and a missing asset
    /// isn't to be logged.
    /// </summary>
    public void PreloadResourceAsset(string path) => XResource.LoadAsset(path, typeof(EngineObject), out _, false);

    public void InitCacheConfig()
    {
        // If the list is missing, RegCacheRules isn't called and this warning isn't logged; it
        // appears only for a list that exists but can't be fully read.
        if (XResource.LoadAsset<DataAsset>(c_cacheList) is { } rules && !RegCacheRules(rules.Text))
            BLogger.Warning("-------------LoadCacheAndTimeConfig failed: {0}", c_cacheList);

        // Independent of the rules above: the persistent paths are registered even if reading the
        // rules failed.
        if (XResource.LoadAsset<DataAsset>(c_persistList) is { } lasting)
            XResource.RegPersistResPath(AssetBundleUtil.ReadTextStringList(lasting.Text));
    }

    public void SetMaxResourceLoadNum(int maxLoadNum) => GameCoreConfig.ResourceMaxAsyncLoadNum = maxLoadNum;

    public int GetMaxResourceLoadNum() => GameCoreConfig.ResourceMaxAsyncLoadNum;

    public void UnloadUnusedAssets() => Assets.UnloadUnused();

    public void UnloadUnusedAb(bool unloadNeverExpireAb) => XResource.UnloadUnusedAb(unloadNeverExpireAb);

    public void UnloadBinResource(string resPath)
    {
        // The resource is released first, then the bundle it may have come from.
        XResource.UnloadResource(resPath);
        XResource.UnloadBinAssetBundle(resPath);
    }

    public void MarkResourceHotUnload(string resPath) => XResource.MarkResourceAbHotUnload(resPath);

    public void SetGoPoolEnable(bool enable) => XResource.EnableGoPoolRecycle = enable;

    public void SetPoolFullLog(bool enable) => XGoPoolMgr.Instance.LogWhenPoolFull = enable;

    public bool IsGoPoolEnable() => XResource.EnableGoPoolRecycle;

    public void PauseAllCache() => XResource.PauseAllCache();

    public void ResumeAllCache() => XResource.ResumeAllCache();

    public void FreeCacheAndPool() => XResource.FreeAllCacheAndGo();

    public void StopAssetBundleAutoExpire() => XResource.StopAutoResourceExpire();

    public void StartAssetBundleAutoExpire() => XResource.StartAssetBundleAutoExpire();

    public void SetPoolWaitReuseTime(float time) => XResource.PoolWaitReuseTime = time;

    public void SetPoolCacheFreeEnable(bool enable) => XResource.PoolCacheFreeEnable = enable;

    public bool IsUseAssetBundle() => GameCoreConfig.UseAssetBundle;

    /// <summary>
    /// The bundle pool is touched only if bundles are in use; otherwise the count is 0.
    /// </summary>
    public int GetAllAssetBundleCount() => IsUseAssetBundle() ? AssetBundlePool.Instance.GetAllAssetBundleCount() : 0;

    public int GetAssetBundleLoadingStackCount() => IsUseAssetBundle() ? AssetBundlePool.Instance.GetStat().abLoadingStackCount : 0;

    public int GetGoPoolObjectCount() => XGoPoolMgr.Instance.TotalPoolObjectCount;

    public int GetDelayFreeObjectCount() => XGoPoolMgr.Instance.DelayDestroyCount;

    public int GetFreedDelayCount() => XGoPoolMgr.Instance.FreedDestroyCount;

    public void ClearAllDelayDestroy() => XGoPoolMgr.Instance.ClearAllDelayDestroy();

    public int GetCacheResourceCount() => XResource.GetCacheResourceCount();

    public void SeeAllAssetBundle()
    {
        // The text is passed as an argument and not as the format, so braces in it can't be taken
        // for placeholders.
        if (IsUseAssetBundle())
            BLogger.Warning("{0}", AssetBundlePool.Instance.GetAllAssetBundleDebugInfo());
    }

    /// <summary>Adds cache rules. Those without a path are skipped, because they would apply to everything.</summary>
    private static bool RegCacheRules(string text)
    {
        // ReadJsonList needs a variable to pass by reference; its value isn't used here.
        var ignored = "";
        // Text that doesn't yield a list returns false, and InitCacheConfig logs the warning.
        if (AssetBundleUtil.ReadJsonList(c_cacheList, text, ref ignored) is not { } rules)
            return false;

        foreach (var rule in rules.EnumerateArray())
        {
            // Stops at the first entry that isn't an object, but earlier rules stay registered.
            // With the entries rule A, the number 5 and rule B, A is registered, B isn't, and the
            // result is false.
            if (rule.ValueKind != JsonValueKind.Object)
                return false;

            // Unlike an entry of the wrong kind, a missing or empty path skips just this rule and
            // doesn't count as a failure.
            if (rule.Text("asset") is not { Length: > 0 } path)
                continue;

            // Reads a value of the current rule by name; the cast drops any fraction.
            int Setting(string name) => (int)rule.Number(name);
            // An entry with asset "UI/Main", time 60 and poolcnt 5 registers "UI/Main" with 60 and
            // 5 as the first two numbers. The numbers are told apart by position alone, so their
            // order must match the parameters of RegCacheResPath.
            XResource.RegCacheResPath(path, Setting("time"), Setting("poolcnt"), Setting("poolgofreetime"), Setting("minpoolcnt"));
        }

        // Also reached for an empty list, which is valid and registers nothing.
        return true;
    }
}
