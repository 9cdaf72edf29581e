/*
 * Holds the tables of the martial hall and offers them in two ways. Tables wraps parameters,
 * slots, places, incomes and podium in delegates for the code shared by the lineup modes, while
 * units are looked up directly. The list of unit types leaves out the chatelain, without
 * duplicates and in ascending order.
 */
using ResDef;

namespace Q9Game;

/// <summary>The martial hall's tables, and the units of both lineup modes.</summary>
public sealed class WuGuanCfgMgr : Singleton<WuGuanCfgMgr>
{
    private readonly ResDictionary<uint, WuGuanUnitConfig> m_units = new(static cfg => cfg.UnitID);
    private readonly ResDictionary<uint, WuGuanParamConfig> m_params = new(static cfg => cfg.FuncID);
    private readonly ResList<WuGuanDefenceSlotConfig> m_slots = new();
    private readonly ResList<WuGuanMainUIConfig> m_places = new();
    private readonly ResList<WuGuanBaseConfig> m_incomes = new();
    private readonly ResList<WuGuanSettlementConfig> m_podium = new();

    /// <summary>
    /// Each delegate reads its table when it is called, not when this object is built. An unknown
    /// parameter id gives null.
    /// </summary>
    public WuGuanCfgMgr() => Tables = new()
    {
        Param = id => m_params.Data.GetValueOrDefault(id)?.FuncParam,
        Slots = () => m_slots.Data,
        Places = () => m_places.Data,
        Incomes = () => m_incomes.Data,
        Podium = () => m_podium.Data,
    };

    public LineupTables Tables { get; }

    /// <summary>
    /// Null for an id without a row, which callers must expect.
    /// </summary>
    public WuGuanUnitConfig? GetWuGuanUnitCfg(int unitId) => m_units.Data.GetValueOrDefault((uint)unitId);

    public List<WuGuanUnitConfig> GetAllWuGuanUnitCfg() => m_units.RawList;

    /// <summary>The unit types that a player can put into his defence.</summary>
    public List<int> GetAllWuGuanUnitType() =>
        [.. m_units.RawList.Select(static cfg => (int)cfg.UnitType).Where(static type => type != (int)WuGuanUnitType.WUGUAN_TYPE_CHATELAIN).Distinct().Order()];
}
