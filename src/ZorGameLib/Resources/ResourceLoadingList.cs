namespace ZorGame;

/// <summary>The resources that are being loaded beside the game: never one twice at a time, and only so many.</summary>
public sealed class ResourceLoadingList
{
    private readonly HashSet<string> m_resourceLoadingMap = [];

    public int Count => m_resourceLoadingMap.Count;

    /// <summary>One more than the limit are let in.</summary>
    public bool IsFull => m_resourceLoadingMap.Count > GameCoreConfig.ResourceMaxAsyncLoadNum;

    public bool Contains(string resPath) => m_resourceLoadingMap.Contains(resPath);

    public void Add(string resPath) => m_resourceLoadingMap.Add(resPath);

    public void Remove(string resPath) => m_resourceLoadingMap.Remove(resPath);
}
