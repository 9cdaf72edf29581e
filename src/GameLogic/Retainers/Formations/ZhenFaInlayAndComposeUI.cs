/*
 * Works in two modes that m_slot selects: from 0 on it composes the scroll of that slot, below 0
 * it fills all empty slots. RefreshView lists the scrolls and the chips for the mode. The confirm
 * button closes the window first, then sends the request of the mode, or shows a tip if the slots
 * can't all be filled.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Composes the scroll of one slot or fills all empty slots, and shows the chips that it costs.</summary>
public sealed class ZhenFaInlayAndComposeUI : ZhenFaDialog
{
    private const float c_height = 584, c_rowHeight = 168;
    private const int c_inRow = 4;

    private readonly List<ZhenFaInlayAndComposeItem> m_items = [];
    [Child] private CostRow m_costs;
    private RectTransform m_frame, m_tfVolumes;
    private SceneObject m_itemVolume, m_goRed;
    private ZorText m_textTitle, m_textConfirm;
    private Button m_btnConfirm;
    private int m_slot;

    private bool IsCompose => m_slot >= 0;

    /// <inheritdoc cref="IZhenFaUI.ShowZhenFaInlayAndComposeUI"/>
    public void Init(uint zhenFaId, int slot)
    {
        // Must be set before the other Init, which refreshes at once and reads the mode.
        m_slot = slot;
        Init(zhenFaId);
    }

    protected override void BindMemberProperty()
    {
        m_costs.ShowsNames = true;
        m_btnConfirm.Clicked.Add(() =>
        {
            Close();
            if (Info is not { } info)
                return;

            // Slot -1 finds no entry in the stage and falls back to id 0, so this tells the modes
            // apart only while the table has no scroll 0.
            if (info.GetNeededVolume(m_slot) is { } volume)
                ZhenFaNetMgr.Instance.ZhenFaComposeReq(info.Id, m_slot, volume.VolumeID);
            else if (info.CanOneKeyInlay)
                ZhenFaNetMgr.Instance.ZhenFaAutoInsetReq(info.Id);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ZHENFA_NOT_ENOUGH_SCROLLS);
        });
    }

    protected override void RefreshView(ZhenFaInfo info)
    {
        m_textTitle.Text = m_textConfirm.Text = G.R(IsCompose ? TextDefine.ID_BTN_ZHENFA_COMBINE : TextDefine.ID_BTN_ZHENFA_INLAY_ALL);
        var volumes = (IsCompose ? [m_slot] : info.EmptySlots).Select(info.GetNeededVolume).OfType<ZhenFaVolumeBaseConfig>().ToList();
        AdjustIconNum(m_items, volumes.Count, m_tfVolumes, m_itemVolume);
        // The mark appears only when composing, and not if the player already owns the scroll.
        for (var i = 0; i < volumes.Count; i++)
            m_items[i].Init(volumes[i], IsCompose && info.GetSlotState(m_slot) != ZhenFaSlotState.NotInsertedCanInsert);

        // The integer division adds height for each row after the first: up to 4 scrolls give 584,
        // 5 or 6 give 752.
        m_frame.Height = c_height + ((volumes.Count - 1) / c_inRow * c_rowHeight);
        // Composing costs the full price of the slot's scroll, while filling all leaves out slots
        // whose scroll the player owns.
        var chips = IsCompose ? Cost.Money(CurrencyType.CURRENCY_VOLUME_CHIP, volumes.Sum(static volume => volume.ComposeNeedChipNum)) : info.MissingChips;
        m_costs.ShowCosts(chips);
        m_goRed.SetActive(IsCompose ? info.GetSlotState(m_slot) == ZhenFaSlotState.NotInsertedCanCompose : info.CanOneKeyInlay);
    }
}

/// <summary>A scroll that a slot needs.</summary>
public sealed class ZhenFaInlayAndComposeItem : UIEventItem<ZhenFaInlayAndComposeItem>
{
    [Child] private ZhenFaVolumeIcon m_volume;
    private ZorText m_textName;
    private SceneObject m_goNeedCompose;

    public void Init(ZhenFaVolumeBaseConfig volume, bool needsComposing)
    {
        m_volume.Init(volume);
        m_goNeedCompose.SetActive(needsComposing);
        m_textName.Text = m_volume.ShowData?.ItemName ?? "";
        // The count is read at the tap, not when the item is filled, so it is current.
        BindClickEvent(_ => EquipItem.SimpleClickFunc(volume.ItemID, count: ZhenFaDataMgr.Instance.GetVolumeNum(volume.VolumeID)));
    }
}
