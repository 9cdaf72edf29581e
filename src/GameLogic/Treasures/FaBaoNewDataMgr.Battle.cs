using net;
using ResDef;

namespace Q9Game;

/// <summary>The treasures that the player takes into battle.</summary>
public sealed partial class FaBaoNewDataMgr
{
    public static bool SlotIsOpen(uint slot) => DataCenterSys.Instance.m_curPlayerData?.Level >= Configs.GetFaBaoSlotConfig(slot)?.NeedRoleLevel;

    public bool IsBattle(uint faBaoId) => GetFaBaoNewBattleData(faBaoId) is not null;

    public CSFaBaoNewBattleEntry? GetFaBaoBattleDataBySlot(uint slot) => m_faBaoNewBattleList.Find(battle => battle.SlotID == slot);

    public CSFaBaoNewBattleEntry? GetFaBaoNewBattleData(uint faBaoId) => m_faBaoNewBattleList.Find(battle => battle.FaBaoID == faBaoId);

    /// <summary>Treasures that can be put into the slot, including the one in it.</summary>
    public List<CSFaBaoNewEntry> GetFaBaoForSlot(uint slot) => GetMyFaBao(FaBaoNewFilterType.Active)
        .FindAll(entry => Configs.GetFaBaoBaseConfig(entry.FaBaoID)!.IsHidden != 1 && (GetFaBaoNewBattleData(entry.FaBaoID)?.SlotID ?? slot) == slot);

    /// <summary>Whether the player has a treasure that isn't in any slot yet.</summary>
    public bool HasFaBaoCanBattle() => GetFaBaoForSlot(0).Count > 0; // slots are numbered from 1

    /// <summary>Treasures in battle whose quality is high enough for them to be shown beside the player.</summary>
    public List<uint> GetFaBaoBattleDataByColor()
    {
        return [.. m_faBaoNewBattleList.Select(static battle => battle.FaBaoID).Where(IsHighQuality)];

        static bool IsHighQuality(uint faBaoId) => Configs.GetFaBaoBaseConfig(faBaoId)?.Quality >= (int)ColorQuality.COLOR_HONG;
    }

    /// <summary>Whether the treasure, put into this slot, would repeat the resonance effect of one in another slot.</summary>
    public bool CheckHasSameEffectByFaBaoId(uint faBaoId, uint slot) => GetFaBaoNewData(faBaoId) is { } own && m_faBaoNewBattleList
        .Where(battle => battle.SlotID != slot).Select(battle => GetFaBaoNewData(battle.FaBaoID)).OfType<CSFaBaoNewEntry>()
        .Any(other => other.FaBaoID == own.ResonanceID || other.ResonanceID == faBaoId || (own.ResonanceID != 0 && own.ResonanceID == other.ResonanceID));
}
