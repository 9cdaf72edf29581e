/*
 * Shows the slots of the reached stage in a ring around the emblem and leads the player through
 * that stage. RefreshUI repaints everything from ZhenFaInfo, which derives the state of each slot.
 * The main button goes by the same states: it requests to fill the slots if all can be filled,
 * opens the window with the needed scrolls if not, and opens the enhance window once no slot is
 * empty.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Page with the scroll slots around a formation. Its button fills the slots, then enhances the formation.</summary>
public sealed class ZhenFaEnhancePanelUI : ZhenFaPage
{
    private const float c_radius = 290, c_entryTime = 0.4f, c_entryScale = 0.3f;

    private readonly List<ZhenFaVolumeItem> m_volumeItemList = [];
    [Child] private ZhenFaEmblem m_emblem;
    private RectTransform m_tfSlots;
    private SceneObject m_itemVolume, m_goRed, m_goMax;
    private Button m_btnMain, m_btnDecompose;
    private ZorText m_textStep, m_textMain;

    private static IZhenFaUI Event => GameEvent.Get<IZhenFaUI>();

    /// <summary>
    /// Shrinks the ring at once and lets it grow back. Only the parent of the slots is scaled, so
    /// RefreshUI can place the items meanwhile.
    /// </summary>
    public void PlayEntry()
    {
        m_tfSlots.LocalScale = new(c_entryScale);
        Tweens.Scale(m_tfSlots, Vector3.One, c_entryTime).Eased(Ease.OutCubic);
    }

    protected override void BindMemberProperty()
    {
        m_btnDecompose.Clicked.Add(static () => Event.ShowZhenFaVolumeDecomposeUI());
        m_btnMain.Clicked.Add(() =>
        {
            if (Info is not { } info)
                return;

            if (!info.EmptySlots.Any())
                Event.ShowZhenFaEnhanceTipUI(info.Id);
            else if (info.CanOneKeyInlay)
                ZhenFaNetMgr.Instance.ZhenFaAutoInsetReq(info.Id);
            else
                Event.ShowZhenFaInlayAndComposeUI(info.Id, slot: -1);
        });
    }

    protected override void RefreshUI()
    {
        if (Info is not { } info)
            return;

        m_emblem.Init(info.Config);
        // At the highest stage the state of each slot is None, so the ring is empty.
        var slots = Enumerable.Range(0, ZhenFaInfo.SlotCount).Where(slot => info.GetSlotState(slot) != ZhenFaSlotState.None).ToList();
        AdjustIconNum(m_volumeItemList, slots.Count, m_tfSlots, m_itemVolume);
        foreach (var (i, item) in m_volumeItemList.Index())
        {
            // The angle runs clockwise from the top, and the half step keeps the top itself free:
            // with 6 slots, item 0 sits at 30 degrees, about (145, 251).
            var (x, y) = MathF.SinCos(MathF.Tau * (i + 0.5f) / slots.Count);
            item.transform.AnchoredPosition = new Vector2(x, y) * c_radius;
            item.Refresh(info, slots[i]);
        }

        m_textStep.Text = info.StepText;
        m_goMax.SetActive(info.NextStage is null);
        m_btnMain.SceneObject.SetActive(info.NextStage is not null);
        m_textMain.Text = G.R(info.EmptySlots.Any() ? TextDefine.ID_BTN_ZHENFA_INLAY_ALL : TextDefine.ID_LABEL_ZHENFA_ENHANCE_PAGE_TITLE);
        m_goRed.SetActive(info.CanOneKeyInlay || info.CanEnhance);
    }
}

/// <summary>A slot with the scroll that it needs. A tap inlays or composes it.</summary>
public sealed class ZhenFaVolumeItem : UIEventItem<ZhenFaVolumeItem>
{
    [Child] private ZhenFaVolumeIcon m_volume;
    private ZorText m_textState;
    private SceneObject m_goAdd, m_goSlotRed, m_goState;

    public void Refresh(ZhenFaInfo info, int slot)
    {
        // Callers may pass only slots whose state isn't None. A slot without a scroll has that
        // state, so the result isn't null here.
        var volume = info.GetNeededVolume(slot)!;
        var state = info.GetSlotState(slot);
        m_volume.Init(volume);
        m_volume.SetIconGray(state != ZhenFaSlotState.Inserted);
        m_goAdd.SetActive(state != ZhenFaSlotState.Inserted);
        // Relies on the order of the enum: the states after CanNotInserted are those in which the
        // player can fill the slot.
        m_goSlotRed.SetActive(state > ZhenFaSlotState.CanNotInserted);
        m_textState.Text = state switch
        {
            ZhenFaSlotState.Inserted when AttrHelper.GetAttrDisplayInfo(volume.VolumeAttr) is { } attr =>
                $"{attr.attrName} <color=#70BB00>{attr.strVal}</color>",
            ZhenFaSlotState.NotInsertedCanInsert => G.R(TextDefine.ID_ZHENFA_INLAY),
            ZhenFaSlotState.NotInsertedCanCompose => G.R(TextDefine.ID_BTN_ZHENFA_COMBINE),
            _ => "",
        };
        m_goState.SetActive(m_textState.Text.Length > 0);
        // The handler keeps the info, slot and state of this refresh, so the item must be
        // refreshed when they change.
        BindClickEvent(_ =>
        {
            if (state == ZhenFaSlotState.NotInsertedCanInsert)
                ZhenFaNetMgr.Instance.ZhenFaInsetReq(info.Id, slot);
            else if (state != ZhenFaSlotState.Inserted)
                GameEvent.Get<IZhenFaUI>().ShowZhenFaInlayAndComposeUI(info.Id, slot);
        });
    }
}
