using Engine;

namespace ZorGame;

/// <summary>A loaded bundle and who needs it.</summary>
public sealed class AssetBundleInfo(string assetMd5Path, AssetBundle assetBundle, string? debugFrom)
{
    private readonly List<string> m_referedBy = [];

    public readonly string m_assetMd5Path = assetMd5Path;

    /// <summary>Null once it is unloaded.</summary>
    public AssetBundle? m_assetBundle = assetBundle;

    /// <summary>Never expires.</summary>
    public bool m_persist;

    /// <summary>The bundles that this one holds a reference on.</summary>
    public readonly List<AssetBundleInfo> m_listAddRefer = [];

    /// <summary>Lasts, and everything it needs has been loaded.</summary>
    public bool m_persitAndLoadAllDep;

    public readonly string? m_debugFrom = debugFrom;

    private float m_refreshTime;

    public int RefCnt => m_referedBy.Count;

    public IReadOnlyList<string> ReferredBy => m_referedBy;

    /// <summary>Names that begin with "_" may hold a bundle many times, another bundle only once.</summary>
    public void AddRef(string fromSource)
    {
        if (!fromSource.StartsWith('_') && m_referedBy.Contains(fromSource))
            BLogger.EditorFatal("repeat assetbundle depend refer count, ab:{0},refer by {1}", m_assetMd5Path, fromSource);
        else
            m_referedBy.Add(fromSource);
    }

    public void DecRef(string fromSource)
    {
        if (!m_referedBy.Remove(fromSource)) BLogger.EditorFatal("DecRef failed, AbPath: {0}, refer by {1} not exist", m_assetMd5Path, fromSource);
    }

    public void Refresh() => m_refreshTime = Clock.Time;

    public bool CheckExpire(float expireTime) => m_refreshTime + expireTime < Clock.Time;
}
