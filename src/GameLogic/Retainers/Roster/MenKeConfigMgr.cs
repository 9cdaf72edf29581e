/*
 * Looks up rows of the retainer, station and gear tables. Tables with one row for a key use
 * ResDictionary; those with several use ResDictionaryList and are then searched by level, slot or
 * set among the key's rows. Lookups of a single row return null when nothing matches, and callers
 * choose the fallback. MenKeDataMgr builds its roster from the retainer rows, while the pages
 * combine the rows with levels sent by the server.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the retainers, their stations and the stations' gear.</summary>
public sealed class MenKeConfigMgr : Singleton<MenKeConfigMgr>
{
    private readonly ResDictionary<int, MenKeBaseConfig> m_retainers = new(static cfg => cfg.MenKeID);
    private readonly ResDictionary<int, MenKeStationConfig> m_stations = new(static cfg => cfg.StationID);
    private readonly ResDictionaryList<int, MenKeUpgradeConfig> m_stars = new(static cfg => cfg.MenKeID);
    private readonly ResDictionaryList<int, StationUpgradeConfig> m_stationLevels = new(static cfg => cfg.StationID);
    private readonly ResDictionary<int, StationQualitySuitConfig> m_qualitySuits = new(static cfg => cfg.SuitLevel);
    private readonly ResDictionary<int, StationLevelSuitConfig> m_levelSuits = new(static cfg => cfg.SuitID);
    private readonly ResDictionaryList<int, MenKeEquipConfig> m_equips = new(static cfg => cfg.StationID);
    private readonly ResDictionaryList<int, MenKeEquipSuitConfig> m_equipSuits = new(static cfg => cfg.StationID);
    private readonly ResDictionary<uint, MenKeFuncParamConfig> m_params = new(static cfg => cfg.FuncID);

    public MenKeBaseConfig? GetMenKeBaseConfig(int menKeId) => m_retainers.Data.GetValueOrDefault(menKeId);

    public IReadOnlyList<MenKeBaseConfig> GetMenKeBaseConfigs() => m_retainers.RawList;

    public IReadOnlyList<MenKeStationConfig> GetMenKeStationConfigs() => m_stations.RawList;

    /// <summary>
    /// Null above the highest star in the table, which is how MenKeInfo.NextStar tells that there
    /// is no further star.
    /// </summary>
    public MenKeUpgradeConfig? GetMenKeUpgradeConfig(int menKeId, int level) => m_stars.Data.GetValueOrDefault(menKeId)?.Find(cfg => cfg.Level == level);

    public StationUpgradeConfig? GetCurStationUpgradeConfig(int stationId, int level) =>
        m_stationLevels.Data.GetValueOrDefault(stationId)?.Find(cfg => cfg.Level == level);

    public StationQualitySuitConfig? GetStationQualitySuitConfig(int suitLevel) => m_qualitySuits.Data.GetValueOrDefault(suitLevel);

    public StationLevelSuitConfig? GetStationLevelSuitConfig(int suitId) => m_levelSuits.Data.GetValueOrDefault(suitId);

    public MenKeEquipConfig? GetMenKeEquipConfig(int stationId, int slot, int level) =>
        m_equips.Data.GetValueOrDefault(stationId)?.Find(cfg => cfg.Slot == slot && cfg.Level == level);

    /// <summary>The next set to reach; the highest when all are reached.</summary>
    public MenKeEquipSuitConfig? GetMenKeEquipSuitConfig(int stationId, int minLevel) =>
        EquipSuits(stationId).Find(cfg => cfg.NeedLevel > minLevel) ?? EquipSuits(stationId).LastOrDefault();

    /// <summary>
    /// The set already reached, or null below the first. With sets that need 10, 20 and 30, a
    /// lowest level of 25 gives the one for 20. Taking the last match relies on rows in ascending
    /// order of NeedLevel.
    /// </summary>
    public MenKeEquipSuitConfig? GetCurMenKeEquipSuitConfig(int stationId, int minLevel) => EquipSuits(stationId).FindLast(cfg => cfg.NeedLevel <= minLevel);

    /// <summary>The set of this level, or else the next one above it.</summary>
    public MenKeEquipSuitConfig? GetMenKeEquipSuitConfigBySuitId(int stationId, int suitId) => EquipSuits(stationId).Find(cfg => cfg.SuitLevel >= suitId);

    public MenKeFuncParamConfig? GetFuncConfig(uint funcId) => m_params.Data.GetValueOrDefault(funcId);

    /// <summary>
    /// A missing row reads as 0, the same as a row whose value is 0; use GetFuncConfig where the
    /// difference matters.
    /// </summary>
    public float GetParam(MEN_KE_FUNC_PARAM_DEF id) => GetFuncConfig((uint)id)?.Param ?? 0;

    /// <summary>Scales a retainer's model to the size that the table gives it on a screen. Without a row it keeps the template's.</summary>
    public void ScaleModel(UIModelWidget model, MEN_KE_FUNC_PARAM_DEF screen)
    {
        // Multiplies the current scale, so call it once for a model: a factor of 0.8 applied twice
        // would leave 0.64.
        if (GetFuncConfig((uint)screen) is { } cfg)
            model.GoModelRootTrans.LocalScale *= cfg.Param;
    }

    /// <summary>
    /// An empty list for an unknown station lets the callers search without a null check.
    /// </summary>
    private List<MenKeEquipSuitConfig> EquipSuits(int stationId) => m_equipSuits.Data.GetValueOrDefault(stationId) ?? [];
}
