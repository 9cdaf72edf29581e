namespace ZorGame;

/// <summary>Type of a requested object: resource or scene.</summary>
public enum AssetBundleLoadFromType
{
    FromResource = 0,
    FromScene = 1,
}

/// <summary>A resource or scene that a web build preloads, with the groups that need it.</summary>
public sealed class AssetPreloadResWebGLItem(string groupKey, string resPath, int useCount, AssetBundleLoadFromType fromType, bool needLoadObject = false)
{
    public readonly AssetBundleLoadFromType m_fromType = fromType;
    public readonly string m_resPath = resPath;

    /// <summary>Number of uses after which it is released; below 0: released when its last group is cleared.</summary>
    public int m_useCount = useCount;

    public readonly List<string> m_ownGroupKey = [groupKey];

    /// <summary>Whether the template is loaded too, not only the bundle.</summary>
    public readonly bool m_needLoadPrefab = needLoadObject;

    public void AddToGroup(IEnumerable<string> toAddGroupKey)
    {
        foreach (var key in toAddGroupKey)
        {
            if (!m_ownGroupKey.Contains(key))
                m_ownGroupKey.Add(key);
        }
    }

    public void RmvFromGroup(string groupKey) => m_ownGroupKey.Remove(groupKey);

    public bool IsInAnyGroup() => m_ownGroupKey.Count > 0;
}
