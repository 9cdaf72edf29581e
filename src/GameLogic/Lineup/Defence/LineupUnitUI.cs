/*
 * Keeps a working copy of the defence in m_slots and draws slots, type tabs and units from it and
 * from the roster. A tap on a slot selects it, and a tap on a unit then fills it through SetSlots,
 * which marks the edit and redraws. Nothing reaches the server until LineupUnitChangeUI confirms
 * the save. When new lineup data arrives, the working copy is merged with it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Edits the player's defence: he taps a slot, then a unit. Only saving applies the edits.</summary>
public abstract class LineupUnitUI(LineupMode mode) : UIWindow
{
    private readonly List<LineupTile> m_slotTiles = [], m_unitTiles = [];
    private readonly List<CommonFullUITabItem> m_tabs = [];
    private readonly List<int> m_types = WuGuanCfgMgr.Instance.GetAllWuGuanUnitType();
    private Transform m_tfSlots, m_tfUnits, m_tfTabs;
    private Button m_btnClose, m_btnGoBattle, m_btnChangeUnit; // GoBattle fills the slots, ChangeUnit saves
    private ZorText m_textTips;
    /// <summary>
    /// Edits replace this list and don't change it in place, because the save dialog is handed the
    /// same list.
    /// </summary>
    private List<LineupSlot> m_slots = [];
    private int m_curUnitType;
    /// <summary>
    /// Set by SetSlots. It decides whether closing the window first asks to save.
    /// </summary>
    private bool m_isChanged;

    /// <summary>Index of the slot that the next tapped unit fills.</summary>
    private int? m_selectedSlot;

    private LineupRoster Roster => mode.Roster;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        // The drawn lineup replaces the whole working copy and counts as an edit, so it too must
        // be saved.
        m_btnGoBattle.Clicked.Add(() => SetSlots(Roster.DrawLineup(GameRandom.Instance)));
        m_btnClose.Clicked.Add(() =>
        {
            // Close is passed as the action for declining, so a refusal drops the edits and leaves
            // the editor.
            if (m_isChanged)
                AskToSave(Close);
            else
                Close();
        });
        m_btnChangeUnit.Clicked.Add(() =>
        {
            if (mode.Standing.ChangesLeft > 0)
                AskToSave(null);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LINEUP_NO_CHANGE_TODAY);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(ILineupLogic_Event.OnLineupDataChange, () =>
    {
        // Of the unsaved edits only those of empty slots stay, without the units that are back in the others.
        var current = Roster.Current;
        var placed = LineupRoster.GetUnitIds(current).ToHashSet();
        // Lock state and config come from the server's slot, and only the unit may come from the
        // edit. If the server has units 7, 0, 0 and the edits are 0, 7, 9, the result is 7, 0, 9:
        // the second slot stays empty because 7 already stands in the first.
        m_slots = [.. current.Zip(m_slots, (slot, edited) => slot.UnitId != 0 || placed.Contains(edited.UnitId) ? slot : slot with { UnitId = edited.UnitId })];
        RefreshUI();
    });

    protected override void OnCreate()
    {
        m_slots = Roster.Current;
        m_curUnitType = m_types.FirstOrDefault();
        AdjustIconNum(m_tabs, m_types.Count, m_tfTabs);
        foreach (var (tab, type) in m_tabs.Zip(m_types))
        {
            tab.UpdateTabName(mode.Texts.TypeName(type), setSizeDelta: false);
            var icon = type == (int)WuGuanUnitType.WUGUAN_TYPE_HUFA ? "icon_helmet" : "icon_spear";
            tab.SetTabImage(icon, icon);
            tab.BindClickEvent(_ =>
            {
                // While a slot is selected the tab stays on that slot's type, so a unit of another
                // type can't be put into it. The redraw then restores the state of the tabs.
                if (m_selectedSlot is null)
                    m_curUnitType = type;

                RefreshUI();
            });
        }

        RefreshUI();
    }

    private void AskToSave(Action? onDeclined) => mode.Windows.Open<LineupUnitChangeUI>(window => window.Init(m_slots, onDeclined));

    private void SetSlots(List<LineupSlot> slots)
    {
        m_slots = slots;
        m_isChanged = true;
        m_selectedSlot = null;
        RefreshUI();
    }

    private void RefreshUI()
    {
        m_textTips.SetActive(m_selectedSlot is not null);
        m_btnGoBattle.SceneObject.SetActive(m_selectedSlot is null);
        m_btnChangeUnit.SceneObject.SetActive(m_selectedSlot is null);
        foreach (var (tab, type) in m_tabs.Zip(m_types))
        {
            tab.SetState(type == m_curUnitType);
            tab.SetRedNote(Roster.GetUnitsOfType(type).Exists(Roster.CheckUnitIsCanUnLock));
        }

        ShowSlots();
        ShowUnits();
    }

    private void ShowSlots()
    {
        // In royal mode the lord gets one more tile after the slots. He isn't in m_slots, so the
        // indexes of tiles and slots still agree.
        var lord = mode.IsRoyal ? LineupRival.CreateSelf(rank: 0) : null;
        AdjustIconNum(m_slotTiles, m_slots.Count + (lord is null ? 0 : 1), m_tfSlots);
        foreach (var (index, slot) in m_slots.Index())
        {
            var tile = m_slotTiles[index];
            // A locked slot and an empty one both end with no icon. ShowPortrait tells them apart
            // by its last argument and shows a lock or a plus sign.
            var unit = slot.IsUnLock ? WuGuanCfgMgr.Instance.GetWuGuanUnitCfg(slot.UnitId) : null;
            tile.ShowPortrait(new(unit?.Icon ?? "", LineupWave.FrameOf(slot.Cfg.SlotType)), mode.Texts.TypeName(slot.Cfg.SlotType), !slot.IsUnLock);
            tile.SetMarks(isSelected: index == m_selectedSlot);
            tile.BindClickEvent(_ => OnClickSlot(index));
        }

        if (lord is not null)
            RoyalBattleLord.ShowOn(m_slotTiles[^1], lord);
    }

    private void ShowUnits()
    {
        var units = Roster.GetUnitsOfType(m_curUnitType);
        AdjustIconNum(m_unitTiles, units.Count, m_tfUnits);
        foreach (var (tile, unit) in m_unitTiles.Zip(units))
        {
            tile.ShowPortrait(LineupWave.Of(unit), unit.Name, !Roster.IsUnLock(unit));
            tile.SetMarks(isOnGuard: Roster.IsInBattle(unit), isRed: Roster.CheckUnitIsCanUnLock(unit));
            tile.BindClickEvent(_ => OnClickUnit(unit));
            tile.BindInfo(() => ShowUnitInfo(unit));
        }
    }

    private void ShowUnitInfo(WuGuanUnitConfig unit) => mode.Windows.Open<LineupUnitInfoUI>(window => window.RefreshUI(unit, isForceHide: false));

    /// <summary>
    /// Looks at the unsaved edits, whereas Roster.IsInBattle asks the roster.
    /// </summary>
    private bool IsPlaced(WuGuanUnitConfig unit) => LineupRoster.GetUnitIds(m_slots).Contains((int)unit.UnitID);

    private void OnClickSlot(int index)
    {
        var slot = m_slots[index];
        // Only the lord himself can stand there.
        if (slot.Cfg.SlotType == (int)WuGuanUnitType.WUGUAN_TYPE_CHATELAIN)
            return;

        // A second tap on the selected slot clears the selection, and so does a tap on a locked
        // one: with slot 2 selected, tapping 2 gives null, and tapping an unlocked 3 gives 3.
        m_selectedSlot = slot.IsUnLock && m_selectedSlot != index ? index : null;
        if (slot.IsUnLock)
            m_curUnitType = slot.Cfg.SlotType;
        else
            mode.Windows.Open<LineupBuySlotUI>(window => window.RefreshUI(slot.Cfg));

        RefreshUI();
    }

    /// <summary>Puts the unit into the selected slot. One that has just been replaced can return only after the change is saved.</summary>
    private void OnClickUnit(WuGuanUnitConfig unit)
    {
        // Without a selected slot a tap only shows details. Otherwise the unit must be recruited
        // and stand neither in the edits nor in the roster's lineup. SetSlots then clears the
        // selection, so each further unit needs a new tap on a slot.
        if (m_selectedSlot is not { } place)
            ShowUnitInfo(unit);
        else if (!Roster.IsUnLock(unit))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LINEUP_NOT_RECRUITED);
        else if (IsPlaced(unit) || Roster.IsInBattle(unit))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LINEUP_IN_IT_ALREADY);
        else
            SetSlots([.. m_slots.Select((slot, index) => index == place ? slot with { UnitId = (int)unit.UnitID } : slot)]);
    }
}
