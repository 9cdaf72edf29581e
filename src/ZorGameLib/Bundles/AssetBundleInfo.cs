using Engine;

namespace ZorGame;

/// <summary>A loaded bundle with its references.</summary>
public sealed class AssetBundleInfo(string assetMd5Path, AssetBundle assetBundle, string? debugFrom)
{
    private readonly List<string> m_referedBy = [];

    public readonly string m_assetMd5Path = assetMd5Path;

    /// <summary>The open bundle; null after it was unloaded.</summary>
    public AssetBundle? m_assetBundle = assetBundle;

    /// <summary>Whether it stays loaded when it is unused.</summary>
    public bool m_persist;

    /// <summary>Dependencies that this bundle references.</summary>
    public readonly List<AssetBundleInfo> m_listAddRefer = [];

    /// <summary>Whether it is persistent and all its dependencies have been loaded.</summary>
    public bool m_persitAndLoadAllDep;

    public readonly string? m_debugFrom = debugFrom;

    private float m_refreshTime;

    public int RefCnt => m_referedBy.Count;

    public IReadOnlyList<string> ReferredBy => m_referedBy;

    /// <summary>Adds a reference. Sources that begin with "_" can have several references; other bundles have only one.</summary>
    public void AddRef(string fromSource)
    {
        if (!fromSource.StartsWith('_') && m_referedBy.Contains(fromSource))
            BLogger.EditorFatal("repeat assetbundle depend refer count, ab:{0},refer by {1}", m_assetMd5Path, fromSource);
        else
            m_referedBy.Add(fromSource);
    }

    public void DecRef(string fromSource)
    {
        if (!m_referedBy.Remove(fromSource))
            BLogger.EditorFatal("DecRef failed, AbPath: {0}, refer by {1} not exist", m_assetMd5Path, fromSource);
    }

    public void Refresh() => m_refreshTime = Clock.Time;

    public bool CheckExpire(float expireTime) => m_refreshTime + expireTime < Clock.Time;
}
