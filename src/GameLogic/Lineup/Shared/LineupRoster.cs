using net;
using ResDef;

namespace Q9Game;

/// <summary>A slot of a defence.</summary>
/// <param name="UnitId">0 for an empty slot.</param>
public sealed record LineupSlot(WuGuanDefenceSlotConfig Cfg, int UnitId, bool IsUnLock);

/// <summary>The player's unlocked units in a lineup mode, and his defence.</summary>
public sealed class LineupRoster(LineupMode mode)
{
    /// <summary>Text colours of a slot's unlock condition.</summary>
    private const string c_lacking = "#B7323D", c_met = "#268952";

    private HashSet<int> m_unlocked = [];
    private Dictionary<int, (int UnitId, bool IsUnLock)> m_serverSlots = [];

    /// <summary>The slots as the server has them. They hold no units until the player saves a defence.</summary>
    public List<LineupSlot> Saved => [.. mode.Tables.Slots().Select(GetSavedSlot)];

    /// <summary>The player's defence: the saved one, else the default units.</summary>
    public List<LineupSlot> Current
    {
        get
        {
            var saved = Saved;
            return saved.Exists(static slot => slot.UnitId != 0) ? saved : AddDefaultUnits(saved);
        }
    }

    /// <summary>Ids of the units that defend a player who hasn't saved a defence.</summary>
    public IEnumerable<int> DefaultUnits =>
        GetUnitIds(AddDefaultUnits([.. mode.Tables.Slots().Select(static cfg => new LineupSlot(cfg, UnitId: 0, IsUnLock: true))]));

    private static List<WuGuanUnitConfig> Units => WuGuanCfgMgr.Instance.GetAllWuGuanUnitCfg();

    public static IEnumerable<int> GetUnitIds(IEnumerable<LineupSlot> slots) => slots.Select(static slot => slot.UnitId).Where(static id => id != 0);

    public void Update(IEnumerable<CSUnlockUnitEntry> units, IEnumerable<CSBattleUnitEntry> slots)
    {
        m_unlocked = [.. units.Select(static unit => unit.ID)];
        m_serverSlots = [];
        foreach (var slot in slots)
            m_serverSlots[slot.SlotID] = (slot.ID, slot.IsUnlock == 1);
    }

    public bool IsUnLock(WuGuanUnitConfig unit) => m_unlocked.Contains((int)unit.UnitID);

    /// <summary>Whether the unit is in the player's defence.</summary>
    public bool IsInBattle(WuGuanUnitConfig unit) => GetUnitIds(Current).Contains((int)unit.UnitID);

    /// <summary>All units of a type, the unlocked ones first.</summary>
    public List<WuGuanUnitConfig> GetUnitsOfType(int unitType) =>
        [.. Units.Where(unit => unit.UnitType == unitType).OrderBy(unit => (!IsUnLock(unit), unit.UnitID))];

    /// <summary>Fills the empty slots of the saved defence with random units. A full defence is drawn anew.</summary>
    public List<LineupSlot> DrawLineup(Random luck)
    {
        var slots = Saved;
        var isFull = !slots.Exists(static slot => slot is { IsUnLock: true, UnitId: 0 });
        if (isFull)
            slots = slots.ConvertAll(static slot => slot with { UnitId = 0 });

        return FillEmptySlots(slots, [.. Units.OrderBy(_ => luck.Next())]);
    }

    /// <summary>Sends a defence to the server. Its empty slots get the first units that aren't in it yet.</summary>
    public void Save(List<LineupSlot> slots, Action onSaved) =>
        mode.Net.SetBattleSlotReq(
            [.. FillEmptySlots(slots, Units).Select(static slot => new CSBattleSlotEntry { SlotID = (int)slot.Cfg.SlotID, ID = slot.UnitId })], onSaved);

    public bool CheckHaveUnitCanUnLock() => mode.IsOpen() && Units.Exists(CheckUnitIsCanUnLock);

    public bool CheckUnitIsCanUnLock(WuGuanUnitConfig unit) => !IsUnLock(unit) && (unit.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_CURRENCY
        ? DataCenterSys.Instance.m_curPlayerData?.GetMoney((CurrencyType)unit.Param1) >= unit.Param2
        : IsMet(unit.UnlockType, unit.Param1));

    /// <summary>Whether the slot's condition is met, so that it can be unlocked free of charge.</summary>
    public bool CheckSlotIsCanUnLock(WuGuanDefenceSlotConfig slot) => IsMet(slot.UnlockType, slot.UnlockParam);

    public string GetUnLockDesc(WuGuanUnitConfig unit) => (WuGuanUnlockType)unit.UnlockType switch
    {
        WuGuanUnlockType.WUGUAN_UNLOCK_CAHPTER => G.R(TextDefine.ID_LABEL_LINEUP_SLOT_AT_CHAPTER, unit.Param1),
        WuGuanUnlockType.WUGUAN_UNLOCK_BATTLE => G.R(TextDefine.ID_LABEL_LINEUP_SLOT_BATTLES, mode.Standing.Battles, unit.Param1),
        WuGuanUnlockType.WUGUAN_UNLOCK_CURRENCY => G.R(
            TextDefine.ID_LABEL_LINEUP_SLOT_PROGRESS,
            UICommonCfg.GetCurrencyName((CurrencyType)unit.Param1),
            DataCenterSys.Instance.m_curPlayerData?.GetMoney((CurrencyType)unit.Param1) ?? 0,
            unit.Param2),
        WuGuanUnlockType.WUGUAN_UNLOCK_ROYAL_BATTLE => G.R(
            TextDefine.ID_LABEL_ROYAL_BATTLE_UNLOCK_CONDITION, RoyalBattleDataMgr.Mode.Standing.Battles, unit.Param1),
        _ => "",
    };

    /// <summary>The slot's condition and price as rich text.</summary>
    public string GetSlotUnLockDesc(WuGuanDefenceSlotConfig slot)
    {
        var currency = UICommonCfg.GetCurrencyIconName((CurrencyType)slot.CurrencyType, isRichText: true);
        var price = G.R(TextDefine.ID_LABEL_LINEUP_SLOT_PRICE, currency, slot.CurrencyCnt);
        var condition = GetCountingMode(slot.UnlockType) is { } counting
            ? G.R(counting.Texts.SlotAfterBattles, CheckSlotIsCanUnLock(slot) ? c_met : c_lacking, counting.Standing.Battles, slot.UnlockParam)
            : slot.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_CAHPTER ? G.R(TextDefine.ID_LABEL_LINEUP_SLOT_FREE_AT_CHAPTER, slot.UnlockParam) : null;
        return condition is null ? price : condition + G.R(TextDefine.ID_LABEL_LINEUP_SLOT_OR_ELSE) + price;
    }

    private LineupSlot GetSavedSlot(WuGuanDefenceSlotConfig cfg)
    {
        var (unitId, isUnLock) = m_serverSlots.GetValueOrDefault((int)cfg.SlotID);
        return new(cfg, unitId, isUnLock);
    }

    private bool IsMet(int unlockType, int param) => GetCountingMode(unlockType) is { } counting
        ? counting.Standing.Battles >= param
        : unlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_CAHPTER && ActorHelper.CheckChapterUnlock(param, (int)LevelDifficultType.DifficultNormal);

    /// <summary>The mode whose battles an unlock condition counts; null for other conditions.</summary>
    private LineupMode? GetCountingMode(int unlockType) => (WuGuanUnlockType)unlockType switch
    {
        WuGuanUnlockType.WUGUAN_UNLOCK_BATTLE => mode,
        WuGuanUnlockType.WUGUAN_UNLOCK_ROYAL_BATTLE => RoyalBattleDataMgr.Mode,
        _ => null,
    };

    /// <summary>Fills empty slots with unlocked units that aren't in the defence yet.</summary>
    private List<LineupSlot> FillEmptySlots(List<LineupSlot> slots, List<WuGuanUnitConfig> candidates)
    {
        var taken = GetUnitIds(slots).ToHashSet();
        return slots.ConvertAll(slot => slot is not { IsUnLock: true, UnitId: 0 } ? slot : slot with
        {
            UnitId = (int)(candidates.Find(unit => unit.UnitType == slot.Cfg.SlotType && IsUnLock(unit) && taken.Add((int)unit.UnitID))?.UnitID ?? 0),
        });
    }

    /// <summary>Fills the default slots in order with the default units. Both tables have the types in the same order, so the search never goes back.</summary>
    private List<LineupSlot> AddDefaultUnits(List<LineupSlot> slots)
    {
        var defaults = Units.FindAll(unit => (mode.IsRoyal ? unit.RoyalIsBattle : unit.IsBattle) == 1);
        var cursor = 0;
        return slots.ConvertAll(slot =>
        {
            var found = defaults.FindIndex(cursor, unit => unit.UnitType == slot.Cfg.SlotType);
            if (found < 0 || !slot.IsUnLock || slot.Cfg.UnlockType != (int)WuGuanUnlockType.WUGUAN_UNLOCK_DEFAULT)
                return slot;

            cursor = found + 1;
            return slot with { UnitId = (int)defaults[found].UnitID };
        });
    }
}
