/*
 * Loads assets by path through the current IResources implementation. Synchronous loads first pass
 * IsCanSyncLoad, which refuses them if the editor simulates a web build and the path wasn't
 * preloaded; asynchronous loads and preloads skip this check. The generic methods wrap those that
 * take a Type and cast the result.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Loads assets, synchronously or asynchronously.</summary>
public sealed partial class DResources
{
    /// <summary>
    /// An asset of another type gives null, just like a missing one.
    /// </summary>
    public static T? LoadResourceAsset<T>(string path) where T : EngineObject => LoadResourceAsset(path, typeof(T)) as T;

    public static EngineObject? LoadResourceAsset(string path, Type type) => IsCanSyncLoad(path) ? Resources.LoadResourceAsset(path, type, true) : null;

    /// <summary>
    /// Whether a resource can be loaded synchronously. False, with an error, only if the editor simulates a web build and the resource wasn't
    /// preloaded.
    /// </summary>
    public static bool IsCanSyncLoad(string resPath)
    {
        // The preload list comes last, so it is only consulted in the editor, in web mode and
        // without bundles. A PC build, for example, returns true after the first test.
        if (!DPlatform.IsEditorPlatform() || !DPlatform.IsWebGLMode() || GameCoreConfig.UseAssetBundle || DWebGLHelper.IsCurrInPreload(resPath))
            return true;

        BLogger.Fatal("---Sync load resource failed: {0}, 需要预载入preload或者请检查是否导出AB，生成/out/ab_webgl/ab/preload_webgl.bytes配置文件---", resPath);
        return false;
    }

    public static string? LoadTextResource(string path) => LoadResourceAsset<DataAsset>(path)?.Text;

    public static Curve? LoadAnimationCurve(string path) => LoadResourceAsset<Curve>(path);

    public static void LoadAnimationCurveAsync(string path, Action<Curve?> loaded, BAsyncOper? oper = null) => LoadResourceAssetAsync(path, loaded, oper);

    /// <summary>
    /// The callback is required here, unlike in the overload with a Type, because the wrapper calls
    /// it without a null check. It gets null if the asset isn't a T.
    /// </summary>
    public static void LoadResourceAssetAsync<T>(string path, Action<T?> onLoaded, BAsyncOper? oper = null) where T : EngineObject =>
        LoadResourceAssetAsync(path, typeof(T), asset => onLoaded(asset as T), oper);

    public static void LoadResourceAssetAsync(string path, Type type, Action<EngineObject?>? onLoaded, BAsyncOper? oper = null) =>
        Resources.LoadResourceAssetAsync(path, type, onLoaded, oper);

    /// <summary>Loads an asset into the cache.</summary>
    public static void PreloadResourceAsset(string path)
    {
        if (path.Length > 0)
            Resources.PreloadResourceAsset(path);
    }

    public static void PreloadResourceAssetAsync(string path, Action? onLoaded = null, BAsyncOper? oper = null) =>
        Resources.PreloadResourceAssetAsync(path, onLoaded, oper);
}
