using Engine;

namespace ZorGame;

/// <summary>Opens a bundle asynchronously.</summary>
public abstract class AssetBundleAsyncLoadRequest : IDisposable
{
    private AssetBundle? m_bundle;

    public abstract bool isDone { get; }

    public abstract string error { get; }

    /// <summary>The bundle; null while it is being opened, and if that has failed.</summary>
    public AssetBundle? assetBundle => m_bundle ??= isDone && TakeFile() is { } file ? new AssetBundle(file) : null;

    /// <summary>Closes the file if assetBundle was never read.</summary>
    public virtual void Dispose()
    {
        if (m_bundle is null && isDone)
            TakeFile()?.Dispose();
    }

    protected abstract BundleFile? TakeFile();
}

/// <summary>Opens a bundle from a file.</summary>
public sealed class AssetBundleAsyncLoadFsRequest(Task<BundleFile?> request) : AssetBundleAsyncLoadRequest
{
    public override bool isDone => request.IsCompleted;

    public override string error => assetBundle is null ? "load assetbundle erorr" : "";

    protected override BundleFile? TakeFile() => request.IsCompletedSuccessfully ? request.Result : null;
}

/// <summary>Downloads a bundle from the server of a web build.</summary>
public sealed class AssetBundleAsyncLoadWebGLRequest(string url) : AssetBundleAsyncLoadRequest
{
    private readonly WebRequest m_requst = WebRequest.Get(url);
    private readonly float m_began = Clock.RealTime;

    public override bool isDone => m_requst.IsDone || m_began + GameCoreConfig.WebGLAssetBundleLoadTimeout < Clock.RealTime;

    public override string error => m_requst.IsDone ? m_requst.Error : "time out";

    public override void Dispose() => m_requst.Dispose();

    protected override BundleFile? TakeFile() => m_requst is { IsDone: true, Error: "" } ? AssetBundle.OpenBytes(url, m_requst.Bytes) : null;
}
