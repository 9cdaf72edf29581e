namespace ZorGame;

/// <summary>The running asynchronous loads: at most one for each resource, with a limit for all.</summary>
public sealed class ResourceLoadingList
{
    private readonly HashSet<string> m_resourceLoadingMap = [];

    public int Count => m_resourceLoadingMap.Count;

    /// <summary>Whether no further load can start. That is the case with one load more than the limit.</summary>
    public bool IsFull => m_resourceLoadingMap.Count > GameCoreConfig.ResourceMaxAsyncLoadNum;

    public bool Contains(string resPath) => m_resourceLoadingMap.Contains(resPath);

    public void Add(string resPath) => m_resourceLoadingMap.Add(resPath);

    public void Remove(string resPath) => m_resourceLoadingMap.Remove(resPath);
}
