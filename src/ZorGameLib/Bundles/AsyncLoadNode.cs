namespace ZorGame;

public enum AsyncLoadNodeState
{
    StateInit = 0,
    StateAsyncLoad = 1,
    StateWaitConfirmRetry = 2,
    StateCancelRetry = 3,
    StateConfirmRetry = 4,
    StateDestroy = 5,
}

/// <summary>A bundle file that a load waits for. The first one to want it opens it; the others follow that node.</summary>
public sealed class AsyncLoadNode : IDisposable
{
    private AssetBundleAsyncLoadRequest? m_createRequest;

    /// <summary>The node that opens the file for this one; null when it does so itself.</summary>
    public readonly AsyncLoadNode? m_masterNode;

    public readonly string m_abPath;

    /// <summary>Real time.</summary>
    public float m_startTime;

    public string m_debugFrom = "";
    public AsyncLoadNodeState m_state;
    public string m_wwwUrl = "";
    public int m_retryCount;

    public AsyncLoadNode(string abPath) => m_abPath = abPath;

    public AsyncLoadNode(AsyncLoadNode masterNode) : this(masterNode.m_abPath) => m_masterNode = masterNode;

    public bool IsDestory => m_state == AsyncLoadNodeState.StateDestroy;

    public AssetBundleAsyncLoadRequest? CreateRequest => m_createRequest;

    /// <summary>Puts another attempt in place of the last one.</summary>
    public void SetCreateRequest(AssetBundleAsyncLoadRequest? request)
    {
        if (ReferenceEquals(m_createRequest, request)) return;
        m_createRequest?.Dispose();
        m_createRequest = request;
    }

    public void Dispose()
    {
        SetCreateRequest(null);
        m_state = AsyncLoadNodeState.StateDestroy;
    }
}
