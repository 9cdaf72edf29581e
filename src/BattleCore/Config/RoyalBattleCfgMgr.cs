/*
 * Answers lookups for the royal battle with 0 instead of null where a number is missing. The
 * parameter table is read during construction, so a driver must be registered by then.
 */
namespace BattleCore;

/// <summary>Tables of the royal battle: the defenders' units, the skills offered to attackers, and parameters.</summary>
public sealed class RoyalBattleCfgMgr : FSingleton<RoyalBattleCfgMgr>
{
    /// <summary>
    /// The file is chosen by row type, so WuGuanZhengBaCfgMgr reads the same table but uses WaveID.
    /// </summary>
    private readonly ResDictionary<uint, WuGuanUnitConfig> m_dictWuGuanUnitCfg = new(cfg => cfg.UnitID);
    private readonly ResDictionary<int, RoyalDefenceSlotWaveWeightConfig> m_dictRoyalBattleDsWwCfg = new(cfg => cfg.UnitType);
    private readonly ResDictionary<int, RoyalRandomSkillConfig> m_dictRandomSkillCfg = new(cfg => cfg.SkillID);
    private readonly ParamTable<RoyalBattleParamConfig> m_dictVal = new(cfg => cfg.FuncID, cfg => cfg.FuncParam);

    /// <summary>The unit's wave pool; 0 for an unknown unit.</summary>
    public uint GetUnitWaveID(uint unitId) => m_dictWuGuanUnitCfg.Data.GetValueOrDefault(unitId)?.RoyalWaveID ?? 0;

    /// <summary>
    /// Wave is an index from 0: with three weights, 2 gives the last and 3 gives 0.
    /// </summary>
    public uint GetDefenceSlotWaveWeight(int unitType, int wave) =>
        m_dictRoyalBattleDsWwCfg.Data.GetValueOrDefault(unitType)?.WaveWeightList.ElementAtOrDefault(wave) ?? 0;

    /// <summary>
    /// Passes on the table's list without copying it; treat it as read-only.
    /// </summary>
    public List<RoyalRandomSkillConfig> GetRoyalRandomSkillConfigs() => m_dictRandomSkillCfg.RawList;

    public FP GetFloatParam(RoyalBattleFuncID paramID) => m_dictVal.GetFloatParam((uint)paramID);

    public int GetIntParam(RoyalBattleFuncID paramID) => m_dictVal.GetIntParam((uint)paramID);
}
