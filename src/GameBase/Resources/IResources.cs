using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Loads assets and scene objects by path, relative to the resources' root and without extension. Without a given position, an object
/// keeps that of its template if it is created synchronously, and is put at its parent's origin otherwise.
/// </summary>
public interface IResources
{
    void DestroyObject(EngineObject obj, float delayTime)
    {
    }

    Shader? FindShader(string shaderName) => null;

    SceneObject? AllocGameObject(string resPath, Transform? parent, bool initEnable) => null;

    SceneObject? AllocGameObject(string resPath, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable) => null;

    void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent, bool initEnable, BAsyncOper? oper)
    {
    }

    void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable, BAsyncOper? oper)
    {
    }

    /// <summary>Reads a plain file that comes with the program.</summary>
    byte[]? LoadStreamAsset(string path) => null;

    string? LoadStreamTextAsset(string path) => null;

    EngineObject? LoadResourceAsset(string path, Type type, bool logNotFound) => null;

    void LoadResourceAssetAsync(string resPath, Type type, Action<EngineObject?>? onLoaded, BAsyncOper? oper) => onLoaded?.Invoke(null);

    void PreloadResourceAssetAsync(string path, Action? onLoaded, BAsyncOper? oper) => onLoaded?.Invoke();

    void PreloadResourceAsset(string path)
    {
    }

    /// <summary>Reads the cache settings.</summary>
    void InitCacheConfig()
    {
    }

    void SetMaxResourceLoadNum(int maxLoadNum)
    {
    }

    int GetMaxResourceLoadNum() => 0;

    void UnloadUnusedAssets()
    {
    }

    /// <summary>Unloads the bundles that nothing uses.</summary>
    void UnloadUnusedAb(bool unloadNeverExpireAb)
    {
    }

    /// <summary>Unloads a file that was read and isn't needed any more.</summary>
    void UnloadBinResource(string resPath)
    {
    }

    /// <summary>Does nothing: the bundles of all resources can be unloaded at any time.</summary>
    void MarkResourceHotUnload(string resPath)
    {
    }

    /// <summary>Sets whether released scene objects return to their pools, instead of being destroyed.</summary>
    void SetGoPoolEnable(bool enable)
    {
    }

    /// <summary>Sets whether to log that a pool is full.</summary>
    void SetPoolFullLog(bool enable)
    {
    }

    bool IsGoPoolEnable() => false;

    /// <summary>Stops caching assets and pooling scene objects until <see cref="ResumeAllCache"/>.</summary>
    void PauseAllCache()
    {
    }

    void ResumeAllCache()
    {
    }

    /// <summary>Removes all cached assets and pooled scene objects.</summary>
    void FreeCacheAndPool()
    {
    }

    /// <summary>Stops unloading bundles that weren't used for some time.</summary>
    void StopAssetBundleAutoExpire()
    {
    }

    void StartAssetBundleAutoExpire()
    {
    }

    /// <summary>Sets the seconds before a released scene object can be reused.</summary>
    void SetPoolWaitReuseTime(float time)
    {
    }

    /// <summary>Sets whether pools are emptied after some time without returned objects.</summary>
    void SetPoolCacheFreeEnable(bool enable)
    {
    }

    bool IsUseAssetBundle() => false;

    int GetAllAssetBundleCount() => 0;

    int GetAssetBundleLoadingStackCount() => 0;

    int GetGoPoolObjectCount() => 0;

    /// <summary>Returns the number of scene objects that wait for their delayed release.</summary>
    int GetDelayFreeObjectCount() => 0;

    /// <summary>Returns the unused capacity of the list of delayed releases.</summary>
    int GetFreedDelayCount() => 0;

    /// <summary>Releases all objects that wait for it at once.</summary>
    void ClearAllDelayDestroy()
    {
    }

    int GetCacheResourceCount() => 0;

    /// <summary>Logs the state of all bundles.</summary>
    void SeeAllAssetBundle()
    {
    }

    int GetScriptMemUsed() => 0;

    bool IsScriptGcRunning() => false;
}
