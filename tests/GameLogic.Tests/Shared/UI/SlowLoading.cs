/*
 * Registers itself as the implementation of both loading interfaces, so that a window's preload
 * goes through this object and stays unfinished. Each preload gets its own operation, and Finish
 * completes those handed out so far. The registrations are global, so an instance must be disposed
 * when its test ends.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Stands in for a web build. The assets of a window count as loaded when the test calls Finish.</summary>
internal sealed class SlowLoading : IUIDepend, IWebGLHelper, IDisposable
{
    private readonly List<WebGLHelperPreloadAsyncOper> m_running = [];

    public SlowLoading()
    {
        DUIDepend.RegistImp(this);
        DWebGLHelper.RegistImp(this);
    }

    public List<string> RequestedAssets { get; } = [];

    public void Dispose()
    {
        DUIDepend.RegistImp(null!);
        DWebGLHelper.RegistImp(null!);
    }

    public void Finish()
    {
        m_running.ForEach(static r => r.fin = true);
        m_running.Clear();
    }

    public List<string> GetUIDepend(string clsName) => [];

    public bool IsForceSyncLoad(string winName) => false;

    public void AddPreloadAsset(
        string groupKey, ZorGame.AssetBundleLoadFromType sourceType, string path, int useCount, bool needLoadObject) => RequestedAssets.Add(path);

    public WebGLHelperPreloadAsyncOper EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        // Left unfinished here and kept, so that Finish can reach it later.
        m_running.Add(new());
        return m_running[^1];
    }
}
