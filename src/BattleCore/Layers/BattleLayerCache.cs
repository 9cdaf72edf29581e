namespace BattleCore;

/// <summary>A collision layer that is known by name; the host is asked for its number once.</summary>
public sealed class BattleLayerCache(string name)
{
    private readonly string m_name = name;
    private int m_layerId;
    private volatile bool m_cached;

    public int LayerId
    {
        get
        {
            if (!m_cached)
                LoadCache();
            return m_layerId;
        }
    }

    private void LoadCache()
    {
        m_layerId = BattleContext.SharedDriver.NameToLayer(m_name);
        m_cached = true;
    }
}
