/*
 * Serves config rows by id, or by id and level, with null for a missing key. The function
 * parameters differ: a missing one reads as 0, which looks the same as a stored 0. Their table is
 * read while this object is constructed, so a driver must be registered before its first use, or
 * construction throws.
 */
namespace BattleCore;

/// <summary>Tables of the retainers that players summon.</summary>
public sealed class MenKeConfigMgr : FSingleton<MenKeConfigMgr>
{
    private readonly ResDictionary<int, MenKeBaseConfig> m_dictMenKeBaseCfgs = new(cfg => cfg.MenKeID);
    private readonly ResDictionary2<int, int, MenKeUpgradeConfig> m_dictMenKeUpgradeCfgs = new(cfg => cfg.MenKeID, cfg => cfg.Level);
    private readonly ResDictionary<int, StationQualitySuitConfig> m_dictStationQualitySuitCfgs = new(cfg => cfg.SuitLevel);
    private readonly ResDictionary2<int, int, MenKeEquipSuitConfig> m_dictStationEquipSuitCfgs = new(cfg => cfg.StationID, cfg => cfg.SuitLevel);
    private readonly ParamTable<MenKeFuncParamConfig> m_dictMenKeFuncParamCfgs = new(cfg => cfg.FuncID, cfg => cfg.Param);

    public MenKeBaseConfig? GetMenKeBaseConfig(int menkeId) => m_dictMenKeBaseCfgs.Data.GetValueOrDefault(menkeId);

    /// <summary>
    /// Needs a row for exactly this level; it doesn't fall back to a lower one.
    /// </summary>
    public MenKeUpgradeConfig? GetMenKeUpgradeConfig(int menKeId, int level) =>
        m_dictMenKeUpgradeCfgs.TryGetValue(menKeId, level, out var cfg) ? cfg : null;

    /// <summary>
    /// The id is matched against SuitLevel, so pass a suit level here.
    /// </summary>
    public StationQualitySuitConfig? GetStationQualitySuitConfig(int id) => m_dictStationQualitySuitCfgs.Data.GetValueOrDefault(id);

    public MenKeEquipSuitConfig? GetStationEquipSuitConfig(int stationID, int suitLevel) =>
        m_dictStationEquipSuitCfgs.TryGetValue(stationID, suitLevel, out var cfg) ? cfg : null;

    public FP GetMenKeParamConfig(MEN_KE_FUNC_PARAM_DEF id) => m_dictMenKeFuncParamCfgs.GetFloatParam((uint)id);
}
