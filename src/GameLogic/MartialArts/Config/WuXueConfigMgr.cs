/*
 * Looks up the base row of an art by its id, and its level rows by id and level or by skill. A
 * missing row gives null, or an empty text in GetWuXueDesc.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of martial arts.</summary>
public sealed class WuXueConfigMgr : Singleton<WuXueConfigMgr>
{
    private readonly ResDictionary<int, WuXueBaseConfig> m_wuXueBase = new(static cfg => cfg.WuXueID);
    private readonly ResDictionary2<int, int, WuXueLevelUpConfig> m_levels = new(static cfg => cfg.ID, static cfg => cfg.Level);
    /// <summary>
    /// Holds a list per skill, since several level rows may share one. GetWuXueBaseConfigBySkillId
    /// takes the art of the first row.
    /// </summary>
    private readonly ResDictionaryList<int, WuXueLevelUpConfig> m_skillLevels = new(static cfg => cfg.SkillID);

    public WuXueBaseConfig? GetWuXueConfigByWuXueID(uint wuXueId) => m_wuXueBase.Data.GetValueOrDefault((int)wuXueId);

    /// <summary>
    /// WuXueLevelUpConfigData asks for level + 1 here and takes null as the sign of the highest
    /// level.
    /// </summary>
    public WuXueLevelUpConfig? GetWuXueLevelUpConfigByIdAndLv(uint wuXueLvUpId, uint lv) =>
        m_levels.TryGetValue((int)wuXueLvUpId, (int)lv, out var row) ? row : null;

    public ResDictionary<int, WuXueBaseConfig> GetWuXueBaseCfg() => m_wuXueBase;

    /// <summary>The art's description with the value of the level's first attribute.</summary>
    public string GetWuXueDesc(uint wuXueId, uint lv)
    {
        if (GetWuXueConfigByWuXueID(wuXueId) is not { } art || GetWuXueLevelUpConfigByIdAndLv(wuXueId, lv) is not { } level)
            return "";

        return G.R(art.Desc, ImpactText.FormatValue(level.ImpactData[0]));
    }

    /// <summary>The art that has the skill.</summary>
    public WuXueBaseConfig? GetWuXueBaseConfigBySkillId(int skillId) =>
        skillId != 0 && m_skillLevels.Data.GetValueOrDefault(skillId) is [var first, ..] ? m_wuXueBase.Data.GetValueOrDefault(first.ID) : null;
}
