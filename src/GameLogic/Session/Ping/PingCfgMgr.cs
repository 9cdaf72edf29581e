using ResDef;

namespace Q9Game;

/// <summary>Tells how good a time to the server and back is.</summary>
public sealed class PingCfgMgr : Singleton<PingCfgMgr>
{
    private readonly List<PingConfig> m_configs = ResBinUtil.ReadResBin<PingConfig>() ?? [];

    /// <returns>The worst there is for a time beyond all ranges; null without any.</returns>
    public PingConfig? GetConfig(int PingVal) =>
        m_configs.Find(row => row.PingRangeMin <= PingVal && PingVal <= row.PingRangeMax) ?? m_configs.MaxBy(static row => row.PingRangeMax);
}
