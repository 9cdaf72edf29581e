/*
 * Answers lookups for the martial halls, with 0 for an unknown unit, weight or parameter. The
 * parameter table is read during construction, so a driver must be registered before that.
 */
namespace BattleCore;

/// <summary>Tables of the martial halls: the defenders' units, the skills offered to attackers, and parameters.</summary>
public sealed class WuGuanZhengBaCfgMgr : FSingleton<WuGuanZhengBaCfgMgr>
{
    /// <summary>
    /// RoyalBattleCfgMgr loads the same row type for itself, and reads RoyalWaveID from it.
    /// </summary>
    private readonly ResDictionary<uint, WuGuanUnitConfig> m_dictWuGuanUnitCfg = new(cfg => cfg.UnitID);
    private readonly ResDictionary<int, WuGuanDefenceSlotWaveWeightConfig> m_dictWuGuanDsWwCfg = new(cfg => cfg.UnitType);
    private readonly ResDictionary<int, WuGuanRandomSkillConfig> m_dictRandomSkillCfg = new(cfg => cfg.SkillID);
    private readonly ParamTable<WuGuanParamConfig> m_dictVal = new(cfg => cfg.FuncID, cfg => cfg.FuncParam);

    /// <summary>The unit's wave pool; 0 for an unknown unit.</summary>
    public uint GetUnitWaveID(uint unitId) => m_dictWuGuanUnitCfg.Data.GetValueOrDefault(unitId)?.WaveID ?? 0;

    /// <summary>
    /// Wave counts from 0; a negative index or one past the list's end gives 0, as does an unknown
    /// unit type.
    /// </summary>
    public uint GetDefenceSlotWaveWeight(int unitType, int wave) =>
        m_dictWuGuanDsWwCfg.Data.GetValueOrDefault(unitType)?.WaveWeightList.ElementAtOrDefault(wave) ?? 0;

    /// <summary>
    /// This is the table's list, not a copy, so callers mustn't change it.
    /// </summary>
    public List<WuGuanRandomSkillConfig> GetWuGuanRandomSkillConfigs() => m_dictRandomSkillCfg.RawList;

    public FP GetFloatParam(WuGuanFuncID paramID) => m_dictVal.GetFloatParam((uint)paramID);

    public int GetIntParam(WuGuanFuncID paramID) => m_dictVal.GetIntParam((uint)paramID);
}
