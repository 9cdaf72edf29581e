using System.Collections;

namespace ZorGame;

/// <summary>Loads the bundle of a scene, so that the engine can load the scene by its name.</summary>
public sealed class SceneAssetLoader : BSingleton<SceneAssetLoader>
{
    /// <summary>The bundle or scene that the last load didn't find; empty if it has succeeded.</summary>
    public string m_errInfo { get; private set; } = "";

    public string lastError => m_errInfo;

    public bool haveError => m_errInfo.Length > 0;

    public void ResetErr() => m_errInfo = "";

    /// <summary>Reports that the scene couldn't be loaded.</summary>
    public void SetErr(string error) => m_errInfo = error;

    /// <summary>Loads the bundles of a scene. False when that has failed.</summary>
    public bool LoadSceneAssetBundle(string sceneName, bool persist = false)
    {
        ResetErr();
        if (GameCoreConfig.RunWebGLMode)
        {
            BLogger.Warning("not support sync load scene: {0}", sceneName);
            return false;
        }

        var scenePath = ResolveBundlePath(sceneName, out var abPath);
        if (AssetBundleLoader.Instance.SyncLoadAllDependAsset(abPath, AssetBundleLoadFromType.FromScene, sceneName, persist))
            return true;

        BLogger.Info("Load depends asset failed, scene path[{0}]", scenePath);
        m_errInfo = abPath;
        return false;
    }

    /// <param name="sceneProgress">From 0 to 1.</param>
    public IEnumerator LoadSceneAssetBundleAsync(string sceneName, Action<float>? sceneProgress)
    {
        ResetErr();
        ResolveBundlePath(sceneName, out var abPath);
        yield return AssetBundleLoader.Instance.StartLoadAssetBundleAsync(
            abPath, sceneProgress, (_, bundle) => m_errInfo = bundle is null ? abPath : "", sceneName, true);
    }

    private static string ResolveBundlePath(string sceneName, out string abPath)
    {
        var scenePath = AssetBundleUtil.NormalScenePath(sceneName);
        AssetBundleUtil.RecordLoadFileFunc?.Invoke(scenePath);
        abPath = AssetBundleUtil.GetPathHash(scenePath);
        return scenePath;
    }
}
