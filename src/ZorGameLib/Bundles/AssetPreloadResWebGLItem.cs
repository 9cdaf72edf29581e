namespace ZorGame;

/// <summary>What a load asks for by name.</summary>
public enum AssetBundleLoadFromType
{
    FromResource = 0,
    FromScene = 1,
}

/// <summary>A resource or scene that a web build loads before it is needed, and the groups it is held for.</summary>
public sealed class AssetPreloadResWebGLItem(string groupKey, string resPath, int useCount, AssetBundleLoadFromType fromType, bool needLoadObject = false)
{
    public readonly AssetBundleLoadFromType m_fromType = fromType;
    public readonly string m_resPath = resPath;

    /// <summary>Loads that may use it before it is let go; below 0 it lasts until its last group is cleared.</summary>
    public int m_useCount = useCount;

    public readonly List<string> m_ownGroupKey = [groupKey];

    /// <summary>Its template is loaded too, not only its bundle.</summary>
    public readonly bool m_needLoadPrefab = needLoadObject;

    public void AddToGroup(IEnumerable<string> toAddGroupKey)
    {
        foreach (var key in toAddGroupKey)
            if (!m_ownGroupKey.Contains(key))
                m_ownGroupKey.Add(key);
    }

    public void RmvFromGroup(string groupKey) => m_ownGroupKey.Remove(groupKey);

    public bool IsInAnyGroup() => m_ownGroupKey.Count > 0;
}
