namespace ZorGame;

/// <summary>The bundles that one load has touched. They stay until it is closed.</summary>
public sealed class AssetBundleLoadStackItem
{
    private readonly HashSet<string> m_listMerge = [];

    public readonly List<string> m_listAbPath = [];

    /// <returns>False when it has the bundle already.</returns>
    public bool PushAssetBundle(string abPath)
    {
        if (!m_listMerge.Add(abPath)) return false;
        m_listAbPath.Add(abPath);
        return true;
    }

    public void Reset()
    {
        m_listMerge.Clear();
        m_listAbPath.Clear();
    }
}
