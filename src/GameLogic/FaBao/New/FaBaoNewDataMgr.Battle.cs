using net;
using ResDef;

namespace Q9Game;

/// <summary>The treasures that the hero takes into battle.</summary>
public sealed partial class FaBaoNewDataMgr
{
    public static bool SlotIsOpen(uint slot) => DataCenterSys.Instance.m_curPlayerData?.Level >= Configs.GetFaBaoSlotConfig(slot)?.NeedRoleLevel;

    public bool IsBattle(uint faBaoId) => GetFaBaoNewBattleData(faBaoId) is not null;

    public CSFaBaoNewBattleEntry? GetFaBaoBattleDataBySlot(uint slot) => m_faBaoNewBattleList.Find(battle => battle.SlotID == slot);

    public CSFaBaoNewBattleEntry? GetFaBaoNewBattleData(uint faBaoId) => m_faBaoNewBattleList.Find(battle => battle.FaBaoID == faBaoId);

    /// <summary>What could go into the slot, with what is in it.</summary>
    public List<CSFaBaoNewEntry> GetFaBaoForSlot(uint slot) => GetMyFaBao(FaBaoNewFilterType.Active)
        .FindAll(entry => Configs.GetFaBaoBaseConfig(entry.FaBaoID)!.IsHidden != 1 && (GetFaBaoNewBattleData(entry.FaBaoID)?.SlotID ?? slot) == slot);

    public bool HasFaBaoCanBattle() => GetFaBaoForSlot(0).Count > 0;

    /// <summary>Those that are fine enough to be seen beside the hero.</summary>
    public List<uint> GetFaBaoBattleDataByColor()
    {
        return [.. m_faBaoNewBattleList.Select(static battle => battle.FaBaoID).Where(IsFine)];

        static bool IsFine(uint faBaoId) => Configs.GetFaBaoBaseConfig(faBaoId)?.Quality >= (int)ColorQuality.COLOR_HONG;
    }

    /// <summary>Through a resonance, the treasure would bring an effect that one in another slot brings already.</summary>
    public bool CheckHasSameEffectByFaBaoId(uint faBaoId, uint slot) => GetFaBaoNewData(faBaoId) is { } own && m_faBaoNewBattleList
        .Where(battle => battle.SlotID != slot).Select(battle => GetFaBaoNewData(battle.FaBaoID)).OfType<CSFaBaoNewEntry>()
        .Any(other => other.FaBaoID == own.ResonanceID || other.ResonanceID == faBaoId || (own.ResonanceID != 0 && own.ResonanceID == other.ResonanceID));
}
