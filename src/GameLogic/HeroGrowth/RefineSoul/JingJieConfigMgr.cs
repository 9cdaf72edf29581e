/*
 * Finds rows of the soul refining tables by key. A missing key gives null, and callers rely on it:
 * the highest level is recognised by the lack of a row for the level after it.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of soul refining and its realms.</summary>
public sealed class JingJieConfigMgr : Singleton<JingJieConfigMgr>
{
    private readonly ResDictionary<int, JingJieExpConfig> m_levels = new(static cfg => cfg.Level);
    private readonly ResDictionary<uint, DuJieConfig> m_tribulations = new(static cfg => cfg.JingJieID);
    /// <summary>
    /// The key needs both numbers, since state numbers from 1 to 5 recur in the realms.
    /// </summary>
    private readonly ResDictionary<(uint, uint), JingJieStateConfig> m_states = new(static cfg => (cfg.JingJieID, cfg.StatusID));
    private readonly ResDictionary<uint, JingJieUseQuickConfig> m_pills = new(static cfg => cfg.ItemID);

    public JingJieExpConfig? GetExpConfigByLevel(int lv) => m_levels.Data.GetValueOrDefault(lv);

    public DuJieConfig? GetDuJieConfigById(uint id) => m_tribulations.Data.GetValueOrDefault(id);

    public JingJieStateConfig? GetStateConfigById(uint id, uint statusId) => m_states.Data.GetValueOrDefault((id, statusId));

    public IReadOnlyList<JingJieUseQuickConfig> GetQuickUseItemList() => m_pills.RawList;
}
