using ResDef;

namespace Q9Game;

/// <summary>Table of the titles for the meridians' score.</summary>
public sealed class JingMaiCfgMgr : Singleton<JingMaiCfgMgr>
{
    private readonly ResList<JingMaiChengHaoConfig> m_titles = new();

    /// <summary>The title for a score; the last one if the score is above all.</summary>
    public JingMaiChengHaoConfig? GetCurChengHao(uint score) =>
        m_titles.Data.Find(cfg => cfg.MinScore <= score && score <= cfg.MaxScore) ?? m_titles.Data.LastOrDefault();
}
