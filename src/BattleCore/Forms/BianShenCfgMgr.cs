/*
 * Looks up the rows of three tables: base data by type, skills by their id, and star levels by
 * type and level. A missing row gives null, which callers must handle; BianShenCmpt refuses to
 * start without a base row.
 */
namespace BattleCore;

/// <summary>Tables of the transformations.</summary>
public sealed class BianShenCfgMgr : FSingleton<BianShenCfgMgr>
{
    private readonly ResDictionary<uint, BianShenBaseConfig> m_bianShenBaseCfgDic = new(cfg => cfg.BianShenType);
    private readonly ResDictionary<uint, BianShenSkillIDConfig> m_bianShenSkillLvUpCfgDic = new(cfg => cfg.BianShenSkillID);
    private readonly ResDictionary<ulong, BianShenUpStarLvConfig> m_bianShenUpStarLvCfgDic =
        new(cfg => ResBinUtil.Make64Key(cfg.BianShenType, cfg.StarLv));

    public BianShenBaseConfig? GetBianShenBaseConfig(uint bianShenType) => m_bianShenBaseCfgDic.Data.GetValueOrDefault(bianShenType);

    public BianShenSkillIDConfig? GetBianShenSkillIDConfig(uint bianShenSkillId) =>
        m_bianShenSkillLvUpCfgDic.Data.GetValueOrDefault(bianShenSkillId);

    /// <summary>
    /// Must combine type and level in the same order as the table's key function above.
    /// </summary>
    public BianShenUpStarLvConfig? GetBianShenUpStarLvConfig(uint bianShenType, uint starLv) =>
        m_bianShenUpStarLvCfgDic.Data.GetValueOrDefault(ResBinUtil.Make64Key(bianShenType, starLv));
}
