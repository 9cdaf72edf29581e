using Engine;

namespace ZorGame;

/// <summary>Called once, with the failed bundle, when the player must decide about failed loads.</summary>
public delegate void AssetBundleLoadFailed(AssetBunderLoaderFailOper oper, string abPath);

/// <summary>Updates the files that asynchronous loads wait for.</summary>
public sealed partial class AssetBundleLoader
{
    private enum LoadResult
    {
        Running,
        Done,
        Failed,
    }

    /// <summary>Nodes that open a file, by bundle.</summary>
    private readonly Dictionary<string, AsyncLoadNode> m_masterLoadingNode = [];

    private AsyncLoadNode AllocLoadingNode(string abPath, string debugFrom)
    {
        if (m_masterLoadingNode.TryGetValue(abPath, out var master))
            return new AsyncLoadNode(master) { m_debugFrom = debugFrom };

        return m_masterLoadingNode[abPath] = new AsyncLoadNode(abPath) { m_debugFrom = debugFrom };
    }

    private void FreeLoadingNode(AsyncLoadNode node)
    {
        if (node.m_masterNode is not null || node.IsDestory)
            return;

        m_masterLoadingNode.Remove(node.m_abPath);
        node.Dispose();
    }

    /// <summary>Updates the nodes and removes finished and failed ones from the queue.</summary>
    /// <param name="maxInterval">Time limit for this frame in seconds of real time; 0: none.</param>
    /// <param name="loadAsFast">Ignores the time limit.</param>
    /// <param name="maxCheckLoadingCount">Maximum number of nodes to update; 0: all.</param>
    private void CheckLoadingQueue(
        AssetBundleLoadStackItem stackItem, List<AsyncLoadNode> queue, float maxInterval, bool loadAsFast,
        int maxCheckLoadingCount = 0, AssetBunderLoaderFailOper? onFailOper = null, AssetBundleLoadFailed? onLoadFailed = null)
    {
        var begin = Clock.RealTime;
        for (var i = 0; i < queue.Count && (maxCheckLoadingCount < 1 || i < maxCheckLoadingCount);)
        {
            if (maxInterval > 0.001f && !loadAsFast && Clock.RealTime > begin + maxInterval)
                return;

            if (CheckLoadNode(stackItem, queue[i], onFailOper, onLoadFailed) == LoadResult.Running)
            {
                i++;
                continue;
            }

            FreeLoadingNode(queue[i]);
            queue[i] = queue[^1];
            queue.RemoveAt(queue.Count - 1);
        }
    }

    private LoadResult CheckLoadNode(
        AssetBundleLoadStackItem stackItem, AsyncLoadNode node, AssetBunderLoaderFailOper? onFailOper, AssetBundleLoadFailed? onLoadFailed)
    {
        if (Pool.TryGetAssetBundle(node.m_abPath) is not null)
        {
            Pool.BindAbToStack(stackItem, node.m_abPath);
            return LoadResult.Done;
        }

        if (node.m_masterNode is { } master)
            return master.IsDestory ? LoadResult.Done : LoadResult.Running;

        switch (node.m_state)
        {
            case AsyncLoadNodeState.StateInit:
                node.m_startTime = Clock.RealTime;
                return OpenBundleFile(node) ? LoadResult.Running : LoadResult.Failed;
            case AsyncLoadNodeState.StateAsyncLoad when node.CreateRequest!.isDone:
                return AddLoadedBundle(stackItem, node) ? LoadResult.Done : Retry(node, onFailOper, onLoadFailed);
            case AsyncLoadNodeState.StateConfirmRetry:
                node.m_state = AsyncLoadNodeState.StateInit;
                node.m_retryCount = 0;
                return LoadResult.Running;
            case AsyncLoadNodeState.StateAsyncLoad or AsyncLoadNodeState.StateWaitConfirmRetry:
                return LoadResult.Running;
            default:
                return LoadResult.Failed;
        }
    }

    /// <summary>Starts to load the file of the node's bundle. False when that fails.</summary>
    private bool OpenBundleFile(AsyncLoadNode node)
    {
        var request = m_wwwLoader.StartAsyncLoad(node.m_abPath, out node.m_wwwUrl);
        if (request is null)
            BLogger.EditorFatal("m_wwwLoader.StartAsyncLoad failed: {0}, from:{1}, url: {2}", Describe(node));

        node.SetCreateRequest(request);
        node.m_state = AsyncLoadNodeState.StateAsyncLoad;
        return request is not null;
    }

    /// <summary>Adds a loaded bundle to the pool. False when loading has failed.</summary>
    private bool AddLoadedBundle(AssetBundleLoadStackItem stackItem, AsyncLoadNode node)
    {
        if (node.CreateRequest!.assetBundle is not { } assetBundle)
            return false;

        Pool.BindAssetsToPool(stackItem, node.m_abPath, assetBundle, false, node.m_debugFrom);
        if (AssetBundleUtil.traceAssetBundleDebug)
        {
            var usedTime = Clock.RealTime - node.m_startTime;
            BLogger.Info("Async Create AssetBundle: {0}, From:{1}, used time: {2}, url:{3}", node.m_abPath, node.m_debugFrom, usedTime, node.m_wwwUrl);
        }

        return true;
    }

    /// <summary>Retries a failed download, or asks the player after too many attempts. Loads from disk aren't retried.</summary>
    private LoadResult Retry(AsyncLoadNode node, AssetBunderLoaderFailOper? onFailOper, AssetBundleLoadFailed? onLoadFailed)
    {
        if (!GameCoreConfig.RunWebGLMode)
            return LoadResult.Failed;

        var why = node.CreateRequest!.error;
        if (node.m_retryCount < GameCoreConfig.WebGLAssetBundleRetryCount)
        {
            node.m_retryCount++;
            if (!OpenBundleFile(node))
                return LoadResult.Failed;

            BLogger.EditorFatal("retry load assetbundle: {0}, from:{1}, url: {2}, retry count:{3}, last error:{4}", Describe(node, node.m_retryCount, why));
            return LoadResult.Running;
        }

        if (onFailOper is null || onLoadFailed is null)
        {
            BLogger.EditorFatal("Async Load assetbundle failed, cancel load: {0}, from:{1}, url: {2}, error: {3}", Describe(node, why));
            return LoadResult.Failed;
        }

        node.m_state = AsyncLoadNodeState.StateWaitConfirmRetry;
        NotifyConfirmRetry(node.m_abPath, onFailOper, onLoadFailed);
        BLogger.EditorFatal("Load assetbundle failed, wait ui confirm: {0}, from:{1}, url: {2}, error: {3}", Describe(node, why));
        return LoadResult.Running;
    }

    /// <summary>Asks the player whether to retry, unless the question is already open. Its answer applies to all failed loads.</summary>
    private static void NotifyConfirmRetry(string abPath, AssetBunderLoaderFailOper onFailOper, AssetBundleLoadFailed onLoadFailed)
    {
        if (onFailOper.Status != AssetBundleFailOperStatus.StatuInit)
            return;

        onFailOper.Status = AssetBundleFailOperStatus.StatuWaitConfirm;
        onLoadFailed(onFailOper, abPath);
    }

    private static void SetAllLoadFailedNodeStatus(List<AsyncLoadNode> queue, AsyncLoadNodeState state)
    {
        foreach (var node in queue)
        {
            if (node.m_state == AsyncLoadNodeState.StateWaitConfirmRetry)
                node.m_state = state;
        }
    }

    private object?[] Describe(AsyncLoadNode node, params object?[] more) => [MapMd5Name(node.m_abPath), MapMd5Name(node.m_debugFrom), node.m_wwwUrl, .. more];
}
