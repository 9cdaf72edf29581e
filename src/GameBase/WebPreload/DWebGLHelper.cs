using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IWebGLHelper"/>
public sealed class DWebGLHelper : BaseClsTemplate<IWebGLHelper>
{
    private static readonly IWebGLHelper s_none = new NoPreload();

    /// <summary>
    /// Evaluated on every call, so an implementation registered between BeginPreload and EndPreload
    /// would receive only the rest of the group.
    /// </summary>
    private static IWebGLHelper Helper => m_imp ?? s_none;

    public static void BeginPreload() => Helper.BeginPreload();

    /// <inheritdoc cref="IWebGLHelper.AddPreloadAsset"/>
    public static void AddPreloadAsset(string groupKey, string path, int useCount, bool needLoadObject) =>
        Helper.AddPreloadAsset(groupKey, AssetBundleLoadFromType.FromResource, path, useCount, needLoadObject);

    /// <summary>
    /// Without a registered helper this returns null, which callers read as nothing to wait for.
    /// </summary>
    public static WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed) =>
        Helper.EndPreload(maxCountOnce, onLoadFailed);

    public static void ClearPreloadAsset(string groupKey) => Helper.ClearPreloadAsset(groupKey);

    public static bool IsCurrInPreload(string resPath) => Helper.IsCurrInPreload(resPath);

    public static int GetPreloadResourceCount() => Helper.GetPreloadResourceCount();

    /// <summary>
    /// Inherits the interface's default bodies, which are callable only through the interface type.
    /// </summary>
    private sealed class NoPreload : IWebGLHelper;
}
