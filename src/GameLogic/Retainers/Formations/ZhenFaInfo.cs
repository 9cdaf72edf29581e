using net;
using ResDef;

namespace Q9Game;

/// <summary>State of a formation's slot for a scroll. Those after <see cref="Inserted"/> are empty.</summary>
public enum ZhenFaSlotState
{
    /// <summary>The stage has no such slot, or is the highest.</summary>
    None,
    Inserted,

    /// <summary>Empty. The player neither has the scroll, nor enough chips to compose it.</summary>
    CanNotInserted,
    NotInsertedCanInsert,
    NotInsertedCanCompose,
}

/// <summary>An active formation with its latest data from the server.</summary>
public sealed class ZhenFaInfo(ZhenFaBaseConfig config, CSZhenFaEntry entry)
{
    public const int SlotCount = 6;

    public uint Id => config.ZhenFaID;

    public ZhenFaBaseConfig Config => config;

    public CSZhenFaEntry Entry => entry;

    public ZhenFaEnhanceConfig? Stage => Tables.GetZhenFaEnhanceConfigs(Id).Find(cfg => GetStageOrder(cfg) == Reached);

    /// <summary>The stage that follows the reached one; null at the highest.</summary>
    public ZhenFaEnhanceConfig? NextStage =>
        Tables.GetZhenFaEnhanceConfigs(Id).Where(cfg => GetStageOrder(cfg).CompareTo(Reached) > 0).MinBy(GetStageOrder);

    public ZhenFaWakeUpConfig? WakeUp => Tables.GetZhenFaWakeUpConfig(Id, entry.WakeUpLevel);

    public ZhenFaWakeUpConfig? NextWakeUp => Tables.GetZhenFaWakeUpConfig(Id, entry.WakeUpLevel + 1);

    public List<ResAttrImpactData> Attrs =>
        Stage is { } stage ? Tables.GetAttrList(stage, entry.WakeUpLevel, entry.InsetList.Select(static inset => inset.VolumeID)) : [];

    /// <summary>Bonuses of the next stage, which starts with empty slots.</summary>
    public List<ResAttrImpactData>? NextAttrs => NextStage is { } stage ? Tables.GetAttrList(stage, entry.WakeUpLevel, []) : null;

    public IEnumerable<int> EmptySlots => Enumerable.Range(0, SlotCount).Where(slot => GetSlotState(slot) > ZhenFaSlotState.Inserted);

    public Cost[] EnhanceCosts => Stage is { } stage ? [Cost.Item(stage.ItemID, stage.ItemNum), Cost.Money(stage.CurrencyType, stage.CurrencyNum)] : [];

    /// <summary>Chips to compose the scrolls that the empty slots need and the player doesn't own.</summary>
    public Cost MissingChips => Cost.Money(CurrencyType.CURRENCY_VOLUME_CHIP, EmptySlots
        .Where(slot => GetSlotState(slot) != ZhenFaSlotState.NotInsertedCanInsert).Sum(slot => GetNeededVolume(slot)!.ComposeNeedChipNum));

    /// <summary>
    /// Whether all empty slots can be filled at once, with owned or composed scrolls. False also if several need the same scroll and the player
    /// owns some, but not enough for all.
    /// </summary>
    public bool CanOneKeyInlay => EmptySlots.Any() && MissingChips.IsMet && EmptySlots.GroupBy(slot => GetNeededVolume(slot)!.VolumeID)
        .All(static same => Data.GetVolumeNum(same.Key) is var owned && (owned == 0 || owned >= same.Count()));

    public bool CanEnhance => NextStage is not null && !EmptySlots.Any() && EnhanceCosts.All(static cost => cost.IsMet) && PlayerLevel >= Stage?.NeedLevel;

    public bool CanWakeUp => NextWakeUp is { } next
        && PlayerLevel >= next.NeedLevel
        && entry.StarLevel >= next.PreStarLevel
        && Cost.Item(next.ItemID, next.ItemNum).IsMet;

    public bool IsShowRedOnEnhancePage => CanEnhance || EmptySlots.Any(slot => GetSlotState(slot) != ZhenFaSlotState.CanNotInserted);

    public bool HasRedDot => IsShowRedOnEnhancePage || CanWakeUp;

    /// <summary>Text with the current and the next stage.</summary>
    public string StepText => NextStage is { } next ? $"{FormatStage(Stage)}  ›  <color=#3d6b4b>{FormatStage(next)}</color>" : FormatStage(Stage);

    public static int PlayerLevel => (int)(DataCenterSys.Instance.m_curPlayerData?.Level ?? 0);

    private static ZhenFaConfigMgr Tables => ZhenFaConfigMgr.Instance;

    private static ZhenFaDataMgr Data => ZhenFaDataMgr.Instance;

    /// <summary>The stage that the player has reached.</summary>
    private (uint Star, uint Level) Reached => (entry.StarLevel, entry.EnhanceLevel);

    public ZhenFaVolumeBaseConfig? GetNeededVolume(int slot) => Tables.GetZhenFaVolumeBaseConfig(Stage?.Slot.ElementAtOrDefault(slot) ?? 0);

    public ZhenFaSlotState GetSlotState(int slot)
    {
        if (NextStage is null || GetNeededVolume(slot) is not { } volume)
            return ZhenFaSlotState.None;

        if (entry.InsetList.Any(inset => inset.Slot == slot))
            return ZhenFaSlotState.Inserted;

        if (Data.GetVolumeNum(volume.VolumeID) > 0)
            return ZhenFaSlotState.NotInsertedCanInsert;

        return Data.VolumeChip < volume.ComposeNeedChipNum ? ZhenFaSlotState.CanNotInserted : ZhenFaSlotState.NotInsertedCanCompose;
    }

    private static (uint Star, uint Level) GetStageOrder(ZhenFaEnhanceConfig cfg) => (cfg.StarLevel, cfg.EnhanceLevel);

    private static string FormatStage(ZhenFaEnhanceConfig? stage) =>
        stage is null ? "" : G.R(TextDefine.ID_LABEL_ZHENFA_STARS_AND_LEVEL, stage.StarLevel, stage.EnhanceLevel);
}
