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

    void UnloadUnusedAb(bool unloadNeverExpireAb)
    {
    }

    /// <summary>Unloads a file that was read and isn't needed any more.</summary>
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
