using ResDef;

namespace Q9Game;

/// <summary>The titles that the score of the meridians earns.</summary>
public sealed class JingMaiCfgMgr : Singleton<JingMaiCfgMgr>
{
    private readonly ResList<JingMaiChengHaoConfig> m_titles = new();

    /// <summary>The last one for a score beyond all.</summary>
    public JingMaiChengHaoConfig? GetCurChengHao(uint score) =>
        m_titles.Data.Find(cfg => cfg.MinScore <= score && score <= cfg.MaxScore) ?? m_titles.Data.LastOrDefault();
}
