/*
 * Loads the royal battle's tables and presents them to the shared lineup code in the martial
 * hall's row types. RoyalBattleDataMgr hands Tables to its LineupMode, which reads parameters,
 * slots, places, incomes and podium through it. The blessings exist only in this mode and are
 * therefore looked up directly.
 */
using ResDef;

namespace Q9Game;

/// <summary>The royal battle's tables.</summary>
public sealed class RoyalBattleCfgMgr : Singleton<RoyalBattleCfgMgr>
{
    private readonly ResDictionary<uint, RoyalSeasonBlessConfig> m_blessings = new(static cfg => cfg.StarID);
    private readonly ResDictionary<uint, RoyalBattleParamConfig> m_params = new(static cfg => cfg.FuncID);
    private readonly ResList<RoyalBattleDefenceSlotConfig> m_slots = new();
    private readonly ResList<RoyalMainUIConfig> m_places = new();
    private readonly ResList<RoyalBattleBaseConfig> m_incomes = new();
    private readonly ResList<RoyalSettlementConfig> m_podium = new();

    /// <summary>
    /// Each delegate reads its table only when it is called, and builds new rows whenever its
    /// result is enumerated. Rows from two calls are thus different objects, and changing one
    /// doesn't change the table. A column that isn't copied here keeps its default value for the
    /// shared code, so a new shared column must be added to the matching projection. Param gives
    /// null for an id without a row.
    /// </summary>
    public RoyalBattleCfgMgr() => Tables = new()
    {
        Param = id => m_params.Data.GetValueOrDefault(id)?.FuncParam,
        Slots = () => m_slots.Data.Select(static row => new WuGuanDefenceSlotConfig
        {
            SlotID = row.SlotID, SlotType = row.SlotType, UnlockType = row.UnlockType, UnlockParam = row.UnlockParam,
            CurrencyType = row.CurrencyType, CurrencyCnt = row.CurrencyCnt,
        }),
        Places = () => m_places.Data.Select(static row => new WuGuanMainUIConfig
        {
            RankMin = row.RankMin, RankMax = row.RankMax, Icon = row.Icon, MainScale = row.MainScale, PosX = row.PosX, PosY = row.PosY,
        }),
        Incomes = () => m_incomes.Data.Select(static row => new WuGuanBaseConfig
        {
            RankMin = row.RankMin, RankMax = row.RankMax, HangCurrencyType = row.HangCurrencyType, HangCurrencyCnt = row.HangCurrencyCnt,
        }),
        Podium = () => m_podium.Data.Select(static row => new WuGuanSettlementConfig
        {
            RankMin = row.RankMin, RankMax = row.RankMax, PlayerScale = row.PlayerScale, PlayerPosX = row.PlayerPosX, PlayerPosY = row.PlayerPosY,
            NpcScale = row.NpcScale, NpcPosX = row.NpcPosX, NpcPosY = row.NpcPosY,
        }),
    };

    /// <summary>The tables for the code that all lineup modes share. It expects the martial hall's (WuGuan) row types.</summary>
    public LineupTables Tables { get; }

    /// <summary>
    /// Returns null for an id without a row. The main screen then leaves the icon as it is, and the
    /// season window stays unfilled.
    /// </summary>
    public RoyalSeasonBlessConfig? GetRoyalSeasonBlessConfig(uint starID) => m_blessings.Data.GetValueOrDefault(starID);
}
