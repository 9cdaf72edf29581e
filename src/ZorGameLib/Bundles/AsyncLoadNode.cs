namespace ZorGame;

/// <summary>Steps of loading a bundle file. After too many failures the player is asked whether to retry.</summary>
public enum AsyncLoadNodeState
{
    StateInit = 0,
    StateAsyncLoad = 1,
    StateWaitConfirmRetry = 2,
    StateCancelRetry = 3,
    StateConfirmRetry = 4,
    StateDestroy = 5,
}

/// <summary>A bundle file that a load waits for. The first node for a file opens it; later ones wait for that node.</summary>
public sealed class AsyncLoadNode : IDisposable
{
    private AssetBundleAsyncLoadRequest? m_createRequest;

    /// <summary>The node that opens the file; null if this one does.</summary>
    public readonly AsyncLoadNode? m_masterNode;

    public readonly string m_abPath;

    /// <summary>Start of the load in real time.</summary>
    public float m_startTime;

    public string m_debugFrom = "";
    public AsyncLoadNodeState m_state;
    public string m_wwwUrl = "";
    public int m_retryCount;

    public AsyncLoadNode(string abPath) => m_abPath = abPath;

    public AsyncLoadNode(AsyncLoadNode masterNode) : this(masterNode.m_abPath) => m_masterNode = masterNode;

    public bool IsDestory => m_state == AsyncLoadNodeState.StateDestroy;

    public AssetBundleAsyncLoadRequest? CreateRequest => m_createRequest;

    /// <summary>Replaces the request by that of a new attempt.</summary>
    public void SetCreateRequest(AssetBundleAsyncLoadRequest? request)
    {
        if (ReferenceEquals(m_createRequest, request))
            return;

        m_createRequest?.Dispose();
        m_createRequest = request;
    }

    public void Dispose()
    {
        SetCreateRequest(null);
        m_state = AsyncLoadNodeState.StateDestroy;
    }
}
