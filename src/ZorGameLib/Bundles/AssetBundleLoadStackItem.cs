namespace ZorGame;

/// <summary>The bundles used by one load. They stay loaded until it has finished.</summary>
public sealed class AssetBundleLoadStackItem
{
    private readonly HashSet<string> m_listMerge = [];

    public readonly List<string> m_listAbPath = [];

    /// <returns>False if the bundle was already added.</returns>
    public bool PushAssetBundle(string abPath)
    {
        if (!m_listMerge.Add(abPath))
            return false;

        m_listAbPath.Add(abPath);
        return true;
    }

    public void Reset()
    {
        m_listMerge.Clear();
        m_listAbPath.Clear();
    }
}
