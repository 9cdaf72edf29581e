using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Loads assets and scene objects by path: below the root of all resources, with "/" and without extension. Without a place
/// an object that is made now stands where its template says, one that comes later in the middle of its parent.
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

    /// <summary>A file that comes with the program and is read as it is.</summary>
    byte[]? LoadStreamAsset(string path) => null;

    string? LoadStreamTextAsset(string path) => null;

    EngineObject? LoadResourceAsset(string path, Type type, bool logNotFound) => null;

    void LoadResourceAssetAsync(string resPath, Type type, Action<EngineObject?>? onLoaded, BAsyncOper? oper) => onLoaded?.Invoke(null);

    void PreloadResourceAssetAsync(string path, Action? onLoaded, BAsyncOper? oper) => onLoaded?.Invoke();

    void PreloadResourceAsset(string path)
    {
    }

    /// <summary>Reads which resources are kept, and for how long.</summary>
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

    void UnloadUnusedAb(bool unloadNeverExpireAb)
    {
    }

    /// <summary>Lets a file go that was read once.</summary>
    void UnloadBinResource(string resPath)
    {
    }

    void MarkResourceHotUnload(string resPath)
    {
    }

    void SetGoPoolEnable(bool enable)
    {
    }

    void SetPoolFullLog(bool enable)
    {
    }

    bool IsGoPoolEnable() => false;

    void PauseAllCache()
    {
    }

    void ResumeAllCache()
    {
    }

    void FreeCacheAndPool()
    {
    }

    void StopAssetBundleAutoExpire()
    {
    }

    void StartAssetBundleAutoExpire()
    {
    }

    void SetPoolWaitReuseTime(float time)
    {
    }

    void SetPoolCacheFreeEnable(bool enable)
    {
    }

    bool IsUseAssetBundle() => false;

    int GetAllAssetBundleCount() => 0;

    int GetAssetBundleLoadingStackCount() => 0;

    int GetGoPoolObjectCount() => 0;

    int GetDelayFreeObjectCount() => 0;

    int GetFreedDelayCount() => 0;

    void ClearAllDelayDestroy()
    {
    }

    int GetCacheResourceCount() => 0;

    void SeeAllAssetBundle()
    {
    }

    int GetScriptMemUsed() => 0;

    bool IsScriptGcRunning() => false;
}
