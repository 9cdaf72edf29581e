using ResDef;

namespace Q9Game;

/// <summary>Icons and colours for pings.</summary>
public sealed class PingCfgMgr : Singleton<PingCfgMgr>
{
    private readonly List<PingConfig> m_configs = ResBinUtil.ReadResBin<PingConfig>() ?? [];

    /// <returns>The row for the highest pings if the value is beyond all ranges; null if the table is empty.</returns>
    public PingConfig? GetConfig(int PingVal) =>
        m_configs.Find(row => row.PingRangeMin <= PingVal && PingVal <= row.PingRangeMax) ?? m_configs.MaxBy(static row => row.PingRangeMax);
}
