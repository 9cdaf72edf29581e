using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Loads a scene's bundle, then the scene.</summary>
public static class EngineSceneLoader
{
    public static void LoadScene(string sceneName, bool persist)
    {
        if (GameCoreConfig.UseAssetBundle)
            SceneAssetLoader.Instance.LoadSceneAssetBundle(sceneName, persist);

        Scene.Load(sceneName);
    }

    /// <param name="sceneProgress">From 0 to 1.</param>
    /// <param name="onLoaded">Called when the scene is loaded.</param>
    public static IEnumerator LoadSceneAsync(string sceneName, Action<float> sceneProgress, Action? onLoaded)
    {
        var bundlePart = GameCoreConfig.UseAssetBundle ? 0.5f : 0;
        if (GameCoreConfig.UseAssetBundle)
        {
            yield return SceneAssetLoader.Instance.LoadSceneAssetBundleAsync(sceneName, part => sceneProgress(bundlePart * part));
            sceneProgress(bundlePart);
            if (SceneAssetLoader.Instance.haveError)
                yield break;

            yield return null;
        }

        yield return null;

        // The frames before this one show the progress, because loading the scene takes a long one.
        var load = Scene.LoadAsync(sceneName);
        while (!load.IsDone)
        {
            sceneProgress(((1 - bundlePart) * load.Progress) + bundlePart);
            yield return null;
        }

        if (!load.IsFound)
        {
            SceneAssetLoader.Instance.SetErr(sceneName);
            yield break;
        }

        sceneProgress(1);
        onLoaded?.Invoke();
    }
}
