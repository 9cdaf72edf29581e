namespace BattleCore;

/// <summary>Looks up a collision layer by name and caches its number.</summary>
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
