/*
 * Gives access to four tables about spirits. Lookups by key return null for a missing row, which
 * SpiritInfo turns into an empty attribute list. SpiritData also walks the base list to add
 * entries for spirits that were not pushed.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tables of spirits.</summary>
public sealed class SpiritConfigMgr : Singleton<SpiritConfigMgr>
{
    private readonly ResList<SpiritBaseConfig> m_spirits = new();
    /// <summary>
    /// The key joins spirit and level: level 2 of spirit 3 is found under (3, 2).
    /// </summary>
    private readonly ResDictionary<(uint, uint), SpiritLevelConfig> m_spiritLevelCfgDic = new(static cfg => (cfg.SpiritID, cfg.Level));
    private readonly ResDictionary<(uint, uint), SpiritUpStarLvConfig> m_spiritUpStarLvCfgDic = new(static cfg => (cfg.SpiritID, cfg.StarLv));
    private readonly ResDictionary<int, SpiritFormatConfig> m_spiritFormatCfgDic = new(static cfg => cfg.FormatID);

    public List<SpiritBaseConfig> GetSpiritBaseConfigs() => m_spirits.Data;

    public SpiritLevelConfig? GetSpiritLevelConfig(uint spiritId, uint level) => m_spiritLevelCfgDic.Data.GetValueOrDefault((spiritId, level));

    public SpiritUpStarLvConfig? GetSpiritUpStarLvConfig(uint spiritId, uint starLv) => m_spiritUpStarLvCfgDic.Data.GetValueOrDefault((spiritId, starLv));

    public SpiritFormatConfig? GetSpiritFormatConfig(int formatId) => m_spiritFormatCfgDic.Data.GetValueOrDefault(formatId);
}
