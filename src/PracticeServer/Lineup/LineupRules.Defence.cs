using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's units, and the slots in which they defend him.</summary>
public abstract partial class LineupRules
{
    protected abstract IEnumerable<Slot> Slots { get; }

    /// <summary>The units of both modes.</summary>
    private static List<WuGuanUnitConfig> Units => Tables<WuGuanUnitConfig>.Rows;

    /// <summary>Whether the unit defends a hero who hasn't saved a lineup.</summary>
    protected abstract bool IsDefault(WuGuanUnitConfig unit);

    protected int ChangesLeft(LadderRecord record) => Param(WuGuanFuncID.TodayModifyBattleListCnt) - record.ChangesToday;

    /// <summary>The units that defend a hero. Besides the default slots, bots have one for each twelve levels.</summary>
    /// <param name="hero">Null for the robot below the last hero of the ladder.</param>
    protected CSBattleDefenseEntry[] DefenceOf(Role? hero)
    {
        var isBot = hero?.IsBot() == true;
        var saved = hero is null ? [] : RecordOf(hero).Defence;
        var slots = saved.Count > 0 ? Slots : Slots.Take(Slots.Count(static slot => slot.IsDefault) + (isBot ? hero!.Base.Level / 12 : 0));

        // Each bot has another order of the units, which stays the same.
        var free = isBot ? [.. Units.OrderBy(unit => (unit.UnitID + hero!.Base.RoleID) % (ulong)Units.Count)] : Units.FindAll(IsDefault);
        var entries = slots.Select(slot => new CSBattleDefenseEntry { SlotID = (int)slot.Id, SlotType = slot.Type, ID = (int)TakeUnit(slot) });
        return [.. entries.Where(static entry => entry.ID != 0)];

        uint TakeUnit(Slot slot)
        {
            if (saved.Count > 0)
                return saved.GetValueOrDefault(slot.Id);

            return free.Find(unit => unit.UnitType == slot.Type) is { } next && free.Remove(next) ? next.UnitID : 0;
        }
    }

    protected void FillDefence(Player player, ulong roleId, List<CSBattleDefenseEntry> entries) =>
        entries.AddRange(DefenceOf(roleId == Contender.RobotId ? null : player.Server.GetRole(roleId)));

    protected void FillRoster(Role role, List<CSUnlockUnitEntry> units, List<CSBattleUnitEntry> slots)
    {
        var record = RecordOf(role);
        foreach (var unit in Units.FindAll(unit => Owns(role, unit)))
            units.Add(new() { ID = (int)unit.UnitID, Type = unit.UnitType, IsBattle = Convert.ToByte(record.Defence.ContainsValue(unit.UnitID)) });

        foreach (var slot in Slots)
        {
            var entry = slots.AddNew();
            entry.SlotID = (int)slot.Id;
            entry.SlotType = slot.Type;
            entry.ID = (int)record.Defence.GetValueOrDefault(slot.Id);
            entry.IsUnlock = Convert.ToByte(Owns(record, slot));
        }
    }

    protected void SetDefence(Player player, CSBattleSlotEntry[] entries)
    {
        var record = RecordOf(player.Role);
        Refusal.Unless(ChangesLeft(record) > 0, RefusalReason.TooMany);
        record.Defence = [];
        record.ChangesToday++;
        foreach (var entry in entries.Where(static entry => entry.ID != 0))
        {
            var slot = SlotOf((uint)entry.SlotID);
            var unit = Tables<WuGuanUnitConfig>.Get(row => row.UnitID == entry.ID);
            Refusal.Unless(Owns(record, slot) && Owns(player.Role, unit) && unit.UnitType == slot.Type, RefusalReason.NotOwned);
            Refusal.Unless(!record.Defence.ContainsValue(unit.UnitID) && record.Defence.TryAdd(slot.Id, unit.UnitID), RefusalReason.DoneAlready);
        }

        Push(player);
    }

    /// <summary>Unlocks a unit, for its price or when the hero meets its condition. Both modes are updated, because they share some units.</summary>
    protected void UnlockUnit(Player player, uint unitId)
    {
        var unit = Tables<WuGuanUnitConfig>.Get(row => row.UnitID == unitId);
        Refusal.Unless(!Owns(player.Role, unit), RefusalReason.DoneAlready);
        if (unit.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_CURRENCY)
            player.Pay((CurrencyType)unit.Param1, (uint)unit.Param2);
        else
            Refusal.Unless(IsMet(player.Role, unit.UnlockType, unit.Param1), RefusalReason.NotYet);

        RecruitsOf(player.Role, unit).Add(unitId);
        foreach (var mode in RequestDispatcher.Features.OfType<LineupRules>())
            mode.Push(player);
    }

    /// <summary>Unlocks a slot. It is free when the hero meets its condition.</summary>
    protected void UnlockSlot(Player player, uint slotId)
    {
        var record = RecordOf(player.Role);
        var slot = SlotOf(slotId);
        Refusal.Unless(!Owns(record, slot), RefusalReason.DoneAlready);
        if (!IsMet(player.Role, slot.UnlockType, slot.UnlockParam))
            player.Pay((CurrencyType)slot.Currency, (uint)slot.Price);

        record.Slots.Add(slotId);
        Push(player);
    }

    private static bool Owns(LadderRecord record, Slot slot) => slot.IsDefault || record.Slots.Contains(slot.Id);

    private bool Owns(Role role, WuGuanUnitConfig unit) =>
        unit.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_DEFAULT || RecruitsOf(role, unit).Contains(unit.UnitID);

    /// <summary>The mode's unlocked units. Those unlocked in the royal battle can be used in the martial hall, too.</summary>
    private HashSet<uint> RecruitsOf(Role role, WuGuanUnitConfig unit) =>
        (unit.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_ROYAL_BATTLE ? role.Get<RoyalBattleRecord>() : RecordOf(role)).Units;

    private Slot SlotOf(uint id) => Slots.FirstOrDefault(slot => slot.Id == id) ?? throw new Refusal(RefusalReason.NoSuchThing);

    private bool IsMet(Role role, int unlockType, int param) => (WuGuanUnlockType)unlockType switch
    {
        WuGuanUnlockType.WUGUAN_UNLOCK_CAHPTER => Progress.Story.Exists(level => level.ChapterID == param && role.Get<Progress>().IsOpen(level)),
        WuGuanUnlockType.WUGUAN_UNLOCK_BATTLE => RecordOf(role).Battles >= param,
        WuGuanUnlockType.WUGUAN_UNLOCK_ROYAL_BATTLE => role.Get<RoyalBattleRecord>().Battles >= param,
        _ => false,
    };

    protected sealed record Slot(uint Id, int Type, int UnlockType, int UnlockParam, int Currency, int Price)
    {
        public bool IsDefault => UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_DEFAULT;
    }
}
