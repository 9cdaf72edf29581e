/*
 * Holds the tables of the element towers and answers lookups in them. Tables with one row for a
 * key are dictionaries, those with several rows for a key give lists, and the skills are searched
 * by kind. A missing row gives null, an empty list or 0 rather than an exception, and callers
 * count on that. GetTowerLevelId and GetFloorName combine such lookups for a given floor.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the element towers, their floors and their reward passes.</summary>
public sealed class ElementTowerConfigMgr : Singleton<ElementTowerConfigMgr>
{
    private readonly ResDictionary<uint, ElementTowerLevelConfig> m_floors = new(static cfg => cfg.FloorID);
    private readonly ResDictionary<int, ElementTowerUiParamsConfig> m_looks = new(static cfg => cfg.ElementType);
    private readonly ResDictionaryList<uint, ElementTowerWaveConfig> m_waves = new(static cfg => cfg.FloorID);
    private readonly ResDictionaryList<uint, ElementTowerZLBootyConfig> m_passLevels = new(static cfg => cfg.ZhanLingID);
    private readonly ResDictionaryList<uint, ElementTowerEffectConfig> m_effects = new(static cfg => cfg.EffectID);
    private readonly ResDictionary<uint, ElementTowerParamConfig> m_params = new(static cfg => cfg.FuncID);
    private readonly ResList<ElementTowerSkillConfig> m_skills = new();

    public List<ElementTowerUiParamsConfig> Towers => m_looks.RawList;

    /// <summary>
    /// The order matters: GetLastZlId takes the first level that fits.
    /// </summary>
    public List<ElementTowerZLBootyConfig> PassLevels => m_passLevels.RawList;

    /// <summary>
    /// Null for an unknown id is a normal answer: GetNextFloor tries the id after the current one,
    /// and GetPassedFloors looks up 0 for a tower without data.
    /// </summary>
    public ElementTowerLevelConfig? GetTowerFloorConfig(uint floorId) => m_floors.Data.GetValueOrDefault(floorId);

    /// <summary>
    /// Keeps the order of the table. ElementTowerUI turns the list round to put the highest floor
    /// on top, so the rows of a tower must stand lowest first.
    /// </summary>
    public List<ElementTowerLevelConfig> GetFloorConfigList(int towerType) => m_floors.RawList.FindAll(cfg => cfg.ElementType == towerType);

    public ElementTowerUiParamsConfig? GetTowerUiParamsConfig(int towerType) => m_looks.Data.GetValueOrDefault(towerType);

    public List<ElementTowerWaveConfig> GetElementTowerWaveConfigs(uint floorId) => m_waves.Data.GetValueOrDefault(floorId) ?? [];

    public List<ElementTowerEffectConfig> GetElementTowerEffectConfigList(uint effectId) => m_effects.Data.GetValueOrDefault(effectId) ?? [];

    /// <summary>
    /// A missing parameter counts as 0. For a limit this means nothing is allowed: without
    /// MaxUpFloors, GetTodayFloorsLeft gives 0.
    /// </summary>
    public int GetIntParam(ElementTowerFuncID id) => (int)(m_params.Data.GetValueOrDefault((uint)id)?.FuncParam ?? 0);

    /// <summary>
    /// AutoSelect fills free places in this order, so the order of the table decides which skills a
    /// player gets unasked.
    /// </summary>
    public List<ElementTowerSkillConfig> GetTowerSkillConfigList(ElementTowerSkillType type) => m_skills.Data.FindAll(cfg => cfg.SkillType == (int)type);

    public List<ElementTowerZLBootyConfig> GetElementTowerZlBootyConfigs(uint zlId) => m_passLevels.Data.GetValueOrDefault(zlId) ?? [];

    /// <summary>Id of the battle level for a floor. All floors of a tower share one.</summary>
    public uint GetTowerLevelId(ElementTowerLevelConfig floor) => (uint)GetIntParam(ElementTowerFuncID.DragonLevelID + floor.ElementType - 1);

    /// <summary>
    /// Shows ID, the floor's number within its tower, and not FloorID, the key across all towers. A
    /// tower without a row gets an empty name.
    /// </summary>
    public string GetFloorName(ElementTowerLevelConfig floor) =>
        G.R(TextDefine.ID_LABEL_TOWER_AND_FLOOR, GetTowerUiParamsConfig(floor.ElementType)?.Name ?? "", floor.ID);
}
