namespace Q9Game;

/// <summary>Resources that windows need before they can open.</summary>
public interface IUIDepend
{
    /// <returns>Names of the widgets that the window's class uses.</returns>
    List<string> GetUIDepend(string clsName);

    /// <summary>Whether a window is always loaded synchronously.</summary>
    bool IsForceSyncLoad(string winName);
}

/// <summary>Preloads the resources of windows, for web builds.</summary>
public sealed class DUIDepend : BaseClsTemplate<IUIDepend>
{
    /// <summary>Starts to load what a window and its widgets need.</summary>
    /// <param name="customPreloadList">Additional paths for the window.</param>
    /// <returns>Null if nothing has to be loaded.</returns>
    public static WebGLHelperPreloadAsyncOper? PreloadUIDepend(
        string uiWindowName, string uiResPath, List<string>? customPreloadList, int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        if (m_imp is null)
            return null;

        DWebGLHelper.BeginPreload();
        IEnumerable<string> own = uiResPath.Length > 0 ? [uiResPath] : [];
        foreach (var path in own.Concat(customPreloadList ?? []).Concat(m_imp.GetUIDepend(uiWindowName).Select(static w => "UI/" + w)))
            DWebGLHelper.AddPreloadAsset(uiWindowName, path, useCount: -1, needLoadObject: false);

        return DWebGLHelper.EndPreload(maxCountOnce, onLoadFailed);
    }

    public static bool IsForceSyncLoad(string winName) => m_imp is not null && m_imp.IsForceSyncLoad(winName);
}
