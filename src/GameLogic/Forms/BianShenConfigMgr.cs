/*
 * Holds the transformation tables and answers lookups by key, so that BianShenInfo and
 * BianShenData can work out levels, costs and unlocks without searching rows themselves. Keyed
 * tables are dictionaries built from the selector given to each field; the two collection tables
 * are plain lists that are filtered on request. A lookup without a matching row gives null, or 0
 * for parameters, and callers rely on that, for example to recognise the highest level.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of transformations.</summary>
public sealed class BianShenConfigMgr : Singleton<BianShenConfigMgr>
{
    /// <summary>
    /// Type whose row GetBSBaseCfgByActItemID falls back to; the result is still null if the table
    /// lacks it.
    /// </summary>
    private const uint c_firstType = 1;

    private readonly ResDictionary<int, BianShenParamConfig> m_bianShenParams = new(static cfg => cfg.BianShenFuncID);
    private readonly ResDictionary<uint, BianShenBaseConfig> m_bianShenBaseCfgDic = new(static cfg => cfg.BianShenType);
    /// <summary>
    /// Level comes first in this key, but type comes first in the star and smelt keys. Where both
    /// parts are uint, swapping them still compiles and finds the wrong row or none.
    /// </summary>
    private readonly ResDictionary<(uint, uint), BianShenLevelConfig> m_bianShenLevelCfgDic = new(static cfg => (cfg.BianShenLevel, cfg.BianShenType));
    private readonly ResDictionary<(uint, uint), BianShenSkillActivateConfig> m_bianShenSkillActivateCfgDic =
        new(static cfg => (cfg.SkillPos, cfg.BianShenType));
    private readonly ResDictionary<(uint, uint, uint), BianShenSkillLvUpConfig> m_bianShenSkillLvUpCfgDic =
        new(static cfg => (cfg.SkillLv, cfg.BianShenType, cfg.SkillPos));
    private readonly ResDictionary<(uint, uint), BianShenUpStarLvConfig> m_bianShenUpStarLvCfgDic = new(static cfg => (cfg.BianShenType, cfg.StarLv));
    private readonly ResDictionary<uint, BianShenFightConfig> m_bianShenFightCfgDic = new(static cfg => cfg.Index);
    private readonly ResDictionary<(uint, int), BianShenSmeltConfig> m_bianShenSmeltCfgDic = new(static cfg => (cfg.BianShenType, cfg.SmeltLevel));
    private readonly ResList<BianShenCollectConfig> m_bianShenCollectCfg = new();
    private readonly ResList<BianShenCollectUnlockConfig> m_bianShenCollectUnlockCfg = new();

    /// <summary>
    /// The cast drops the fraction: 2.9 becomes 2. A missing parameter gives 0.
    /// </summary>
    public int GetIntParam(BianShenFuncID funcId) => (int)GetFloatParam(funcId);

    /// <summary>
    /// Parameters are stored as floats under the number of the enum value. A missing row yields 0,
    /// which callers can't tell from a configured 0.
    /// </summary>
    public float GetFloatParam(BianShenFuncID funcId) => m_bianShenParams.Data.GetValueOrDefault((int)funcId)?.FuncVal ?? 0;

    public BianShenBaseConfig? GetBianShenBaseConfig(uint bianShenType) => m_bianShenBaseCfgDic.Data.GetValueOrDefault(bianShenType);

    /// <summary>Finds a transformation by the item that activates it. If there is none, returns the first one, so that the item's tips aren't empty.</summary>
    public BianShenBaseConfig? GetBSBaseCfgByActItemID(uint actItemID) =>
        GetBianShenBaseConfigs().Find(cfg => cfg.ActivateItemID == actItemID) ?? GetBianShenBaseConfig(c_firstType);

    public List<BianShenBaseConfig> GetBianShenBaseConfigs() => m_bianShenBaseCfgDic.RawList;

    /// <summary>
    /// BianShenInfo asks for its level plus 1 and takes null as the sign of the maximum: if rows
    /// end at level 30, the lookup for 31 fails. A gap in the levels would therefore end the
    /// upgrades early.
    /// </summary>
    public BianShenLevelConfig? GetBianShenLevelConfig(uint level, uint bianShenType) => m_bianShenLevelCfgDic.Data.GetValueOrDefault((level, bianShenType));

    public BianShenSkillActivateConfig? GetBianShenSkillActivateConfig(uint skillPos, uint bianShenType) =>
        m_bianShenSkillActivateCfgDic.Data.GetValueOrDefault((skillPos, bianShenType));

    public BianShenSkillLvUpConfig? GetBianShenSkillLvUpConfig(uint skillLv, uint bianShenType, uint skillPos) =>
        m_bianShenSkillLvUpCfgDic.Data.GetValueOrDefault((skillLv, bianShenType, skillPos));

    /// <summary>
    /// As with levels, a missing row for the next star level means that the maximum is reached.
    /// </summary>
    public BianShenUpStarLvConfig? GetBianShenUpStarLvConfig(uint bianShenType, uint starLv) =>
        m_bianShenUpStarLvCfgDic.Data.GetValueOrDefault((bianShenType, starLv));

    /// <param name="index">Number of the battle slot, from 1.</param>
    public BianShenFightConfig? GetBianShenFightConfig(uint index) => m_bianShenFightCfgDic.Data.GetValueOrDefault(index);

    public BianShenSmeltConfig? GetBianShenSmeltConfig(uint bianShenType, int smeltLv) => m_bianShenSmeltCfgDic.Data.GetValueOrDefault((bianShenType, smeltLv));

    /// <summary>The skills that are unlocked from the start.</summary>
    public List<BianShenSkillActivateConfig> GetFaBaSkillActiveCfgByType(uint bianShenType) =>
        m_bianShenSkillActivateCfgDic.RawList.FindAll(cfg => cfg.BianShenType == bianShenType && cfg.NeedBianShenStarLv == 0);

    /// <summary>
    /// Builds a new list in SortID order at each call; an unknown type gives an empty one.
    /// </summary>
    public List<BianShenCollectConfig> GetBianShenCollectConfigList(uint collectType) =>
        [.. m_bianShenCollectCfg.Data.Where(cfg => cfg.CollectType == collectType).OrderBy(static cfg => cfg.SortID)];

    /// <summary>
    /// Ascending order matters: BianShenData picks the first open collection from this list, so the
    /// lowest open type wins.
    /// </summary>
    public List<uint> GetAllBianShenCollectType() => [.. m_bianShenCollectCfg.Data.Select(static cfg => cfg.CollectType).Distinct().Order()];

    public BianShenCollectUnlockConfig? GetBianShenCollectUnlockCfgByType(uint collectType) =>
        m_bianShenCollectUnlockCfg.Data.Find(cfg => cfg.CollectType == collectType);

    public List<BianShenCollectUnlockConfig> GetBianShenCollectUnlockAllCfg() => m_bianShenCollectUnlockCfg.Data;
}
