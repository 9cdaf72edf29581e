/*
 * Looks up equipment rows by id or by a key combined from several columns; a lookup that finds no
 * row returns null. Composite keys are built in two places, the table's key selector and the
 * getter, so both must use the same helper and the same order of parts. Set bonuses for star
 * levels differ: their two getters round the star level to a multiple of c_starLvStep first, while
 * the lowest and highest levels come from a sorted list that is built on first use and then kept.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of equipment and its upgrades.</summary>
public sealed partial class ItemConfigMgr
{
    /// <summary>Star levels from one set bonus to the next.</summary>
    private const uint c_starLvStep = 4;

    private readonly ResDictionary<uint, EquipConfig> m_dictEquipCfg = new(cfg => cfg.ItemID);
    /// <summary>
    /// The model is the first part of the key and the weapon type the second, as in
    /// GetWeaponConfig. Swapping them on one side only would make lookups miss or hit another row.
    /// </summary>
    private readonly ResDictionary<ulong, RoleWeaponAnimPathConfig> m_dictWeaponCfg = new(cfg => ResBinUtil.Make64Key(cfg.ModelID, cfg.WeaponType));
    private readonly ResDictionary<ulong, EquipPrefixParamConfig> m_dictEquipPrefixParamCfg =
        new(cfg => ResBinUtil.Make64Key((uint)cfg.Quality, (uint)cfg.Prefix));
    private readonly ResDictionary<ulong, EquipUpLevelConfig> m_dictEquipUpLevelCfg = new(cfg => ResBinUtil.Make64Key(cfg.Type, cfg.Level));
    /// <summary>
    /// Three columns identify a row, so they are joined into a string key. GetEquipReforgeCfg must
    /// pass them in this same order.
    /// </summary>
    private readonly ResDictionary<string, EquipReforgeConfig> m_dictEquipReforgeCfg =
        new(cfg => ResBinUtil.MakeStringKey(cfg.EquipPinJie, cfg.Quality, cfg.Prefix));
    private readonly ResDictionary<uint, EquipBootyConfig> m_dictEquipBootyCfg = new(cfg => cfg.BootyID);
    private readonly ResDictionary<uint, EquipSuitConfig> m_dictEquipSuitCfg = new(cfg => (uint)cfg.SuitID);
    private readonly ResDictionary<ulong, EquipQualitySuitConfig> m_dictEquipQualitySuitCfg =
        new(cfg => ResBinUtil.Make64Key((uint)cfg.PinJie, (uint)cfg.Quality));
    private readonly ResDictionary<ulong, EquipMaxUpLevelConfig> m_dicEquipMaxUpLvCfg = new(cfg => ResBinUtil.Make64Key((uint)cfg.PinJie, (uint)cfg.Quality));
    /// <summary>
    /// EquipType has to use the numbers of EquipPosDefine, because GetEquipUpStarLvConfig casts the
    /// place to uint and uses it as this part of the key.
    /// </summary>
    private readonly ResDictionary<ulong, EquipUpStarLvConfig> m_dictEquipUpStarLvCfg = new(cfg => ResBinUtil.Make64Key(cfg.EquipType, cfg.StarLv));
    /// <summary>
    /// Both bonus getters reach only rows at multiples of c_starLvStep. For star level 5, rounding
    /// up gives (5 + 3) / 4 * 4 = 8 and rounding down gives 5 / 4 * 4 = 4; for 8 both give 8. A row
    /// at level 6 would be missed by both, yet still appear in GetEquipStarLvList.
    /// </summary>
    private readonly ResDictionary<uint, EquipStarLvSuitConfig> m_dictEquipStarLvSuitCfg = new(cfg => cfg.SuitStarLv);
    private readonly ResDictionary<int, ZhaoShiAttrConfig> m_dictZhaoShiAttrCfg = new(cfg => cfg.ZhaoShiID);
    private readonly ResDictionary<uint, WeaponSkillConfig> m_weaponSkillConfigCfgDic = new(cfg => cfg.ModelID);
    private readonly List<int> m_equipStarLvList = [];

    public EquipConfig? GetEquipCfg(uint equipID) => m_dictEquipCfg.Data.GetValueOrDefault(equipID);

    /// <summary>
    /// Hands out the table itself, not a copy, so callers share it with GetEquipCfg.
    /// </summary>
    public ResDictionary<uint, EquipConfig> GetDicEquiCfg() => m_dictEquipCfg;

    public WeaponSkillConfig? GetWeaponSkillConfig(uint weaponModelId) => m_weaponSkillConfigCfgDic.Data.GetValueOrDefault(weaponModelId);

    /// <summary>Animations of a character model with a kind of weapon.</summary>
    public RoleWeaponAnimPathConfig? GetWeaponConfig(uint roleModelId, WeaponType weaponType) =>
        m_dictWeaponCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(roleModelId, (uint)weaponType));

    public EquipPrefixParamConfig? GetEquipPrefixParamCfg(uint quality, uint prefix) =>
        m_dictEquipPrefixParamCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(quality, prefix));

    public EquipUpLevelConfig? GetEquipUpLevelCfg(uint type, uint level) => m_dictEquipUpLevelCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(type, level));

    /// <summary>
    /// Callers that leave out the quality get the row for quality 1, not the highest one of that
    /// PinJie.
    /// </summary>
    public EquipMaxUpLevelConfig? GetEquipMaxUpLevelConfig(uint pinJie, uint quality = 1) =>
        m_dicEquipMaxUpLvCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(pinJie, quality));

    public EquipReforgeConfig? GetEquipReforgeCfg(uint equipPinJie, uint quality, uint prefix) =>
        m_dictEquipReforgeCfg.Data.GetValueOrDefault(ResBinUtil.MakeStringKey(equipPinJie, quality, prefix));

    public EquipBootyConfig? GetEquipBootyCfg(uint bootyId) => m_dictEquipBootyCfg.Data.GetValueOrDefault(bootyId);

    public EquipSuitConfig? GetEquipSuitCfg(uint suitId) => m_dictEquipSuitCfg.Data.GetValueOrDefault(suitId);

    public EquipQualitySuitConfig? GetEquipQualitySuitCfg(uint pinJie, uint quality) =>
        m_dictEquipQualitySuitCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(pinJie, quality));

    public EquipUpStarLvConfig? GetEquipUpStarLvConfig(EquipPosDefine pos, uint starLv) =>
        m_dictEquipUpStarLvCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key((uint)pos, starLv));

    public ResDictionary<ulong, EquipUpStarLvConfig> GetDictEquipStarLvConfig() => m_dictEquipUpStarLvCfg;

    public ZhaoShiAttrConfig? GetZhaoShiAttrConfig(int zhaoshiId) => m_dictZhaoShiAttrCfg.Data.GetValueOrDefault(zhaoshiId);

    /// <summary>The set bonus of the next star level that has one, at or above this.</summary>
    public EquipStarLvSuitConfig? GetEquipStarLvSuitConfig(uint starLv) =>
        m_dictEquipStarLvSuitCfg.Data.GetValueOrDefault((starLv + c_starLvStep - 1) / c_starLvStep * c_starLvStep);

    /// <summary>The set bonus of the last star level that has one, at or below this.</summary>
    public EquipStarLvSuitConfig? GetEquipMinStarLvSuitConfig(uint starLv) =>
        m_dictEquipStarLvSuitCfg.Data.GetValueOrDefault(starLv / c_starLvStep * c_starLvStep);

    /// <summary>Returns the lowest or highest star level that has a set bonus.</summary>
    /// <param name="type">0 for the lowest star level with a set bonus, 1 for the highest.</param>
    public int GetEquipStarLvSuitCfgTypeLv(int type) => type switch
    {
        0 => GetEquipStarLvList() is [var lowest, ..] ? lowest : int.MaxValue,
        1 => GetEquipStarLvList() is [.., var highest] ? highest : int.MinValue,
        _ => int.MinValue,
    };

    /// <summary>The star levels that have a set bonus, ascending. The list is cached: don't change it.</summary>
    public List<int> GetEquipStarLvList()
    {
        // An empty list counts as not yet built. The ascending order is what lets
        // GetEquipStarLvSuitCfgTypeLv take the first entry as the lowest and the last as the
        // highest. If the table has no rows, the list stays empty and is tried again on the next
        // call.
        if (m_equipStarLvList.Count == 0)
            m_equipStarLvList.AddRange(m_dictEquipStarLvSuitCfg.RawList.Select(cfg => (int)cfg.SuitStarLv).Order());

        return m_equipStarLvList;
    }
}
