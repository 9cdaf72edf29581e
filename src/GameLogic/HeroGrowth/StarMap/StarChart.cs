/*
 * Draws one star map: the figure and its line image, then a cell, a beam and effects for each
 * slot. ShowMap creates the cells and beams and calls ShowSlot for each slot, which places them by
 * the tables and lets the cell read its state from StarMapDataMgr. That state then decides whether
 * the beam is visible and which effect plays. Nothing here listens for data changes, so the owner
 * must call ShowMap again to show new data. A click on a cell leads to the bead's details, the
 * embed window or a tip with the unlock conditions.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A star map with its seven slots and the lines between them.</summary>
public sealed class StarChart : UIWindowWidget
{
    private readonly List<StarMapUISlotItem> m_slotList = [];
    /// <summary>
    /// Runs parallel to m_slotList: index slot - 1 holds the beam that leads to the slot.
    /// </summary>
    private readonly List<Image> m_beams = [];

    /// <summary>The effect that plays at each node. It is replaced only if it changes.</summary>
    private readonly Dictionary<Transform, (int Id, UIEffectGo? Go)> m_effects = [];

    private Image m_imgFigure, m_imgLine;
    private Transform m_tfSlots, m_tfBeams;
    private SceneObject m_itemSlotCell, m_itemBeam;

    /// <summary>Whether slots play the effect of their state, as in the overview of all star maps.</summary>
    public bool HasSlotEffects { get; set; }

    public void ShowMap(StarMapBaseConfig map)
    {
        UICommonCfg.SetSprite(m_imgFigure, map.Icon);
        UICommonCfg.SetSprite(m_imgLine, map.LineImage);
        AdjustIconNum(m_slotList, StarMapConfigMgr.SlotCount, m_tfSlots, m_itemSlotCell);
        // Beams are only added, so later calls reuse the existing ones, and PlayEffect can still
        // find their effects by transform.
        while (m_beams.Count < m_slotList.Count)
            m_beams.Add(m_itemBeam.Copy(m_tfBeams).GetInChildren<Image>(true)!);

        for (var slot = 1; slot <= m_slotList.Count; slot++)
            ShowSlot(map, slot);
    }

    private void ShowSlot(StarMapBaseConfig map, int slot)
    {
        var cell = m_slotList[slot - 1];
        var beam = (RectTransform)m_beams[slot - 1].Transform;
        var pos = StarMapConfigMgr.Instance.GetStarMapSlotPos(map.ID, slot);
        var line = StarMapConfigMgr.Instance.GetStarMapLineEffectData(map.ID, slot);
        cell.transform.AnchoredPosition = pos;
        // Init sets cell.State, which the beam and the effects below depend on, so it has to come
        // first.
        cell.Init(map, slot, HasSlotEffects);
        beam.SceneObject.SetActive(slot > 1 && cell.State != StarMapSlotState.Lock);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(line.AngleZ));
        // Moves the beam from the slot along its own upward axis. With AngleZ 90 and PosY 40, sin
        // is 1 and cos is 0, so the middle of the beam lies 40 units to the left of the slot.
        beam.AnchoredPosition = pos + (new Vector2(-sin, cos) * line.PosY);
        beam.SizeDelta = beam.SizeDelta with { Y = line.ScaleY };
        beam.LocalEuler = new(0, 0, line.AngleZ);
        // A hidden beam asks for effect 0, which removes the one it played before.
        PlayEffect(beam.SceneObject.ActiveSelf ? map.LineEffectID : 0, beam);
        if (HasSlotEffects)
            PlayEffect(GetStateEffect(map, cell.State), cell.EffectNode);
    }

    private static int GetStateEffect(StarMapBaseConfig map, StarMapSlotState state) => state switch
    {
        StarMapSlotState.UnlockAlreadyInlay => map.EffectID,
        StarMapSlotState.Lock => map.EffectUnLockID, // that of slots to unlock, in spite of its name
        _ => map.EffectUnInlayID,
    };

    private void PlayEffect(int effectId, Transform at)
    {
        var playing = m_effects.GetValueOrDefault(at);
        // A node without an entry counts as playing effect 0, so the first request for 0 does
        // nothing.
        if (playing.Id == effectId)
            return;

        DestroyUIEffect(playing.Go);
        m_effects[at] = (effectId, effectId > 0 ? CreateUIEffect((uint)effectId, at) : null);
    }
}

/// <summary>A slot of a star map.</summary>
public sealed class StarMapUISlotItem : UIEventItem<StarMapUISlotItem>
{
    private SceneObject m_goLock, m_goAdd, m_goRed, m_goGlow;
    private Image m_imgIcon;
    private Transform m_goEffect;

    public Transform EffectNode => m_goEffect;

    public StarMapSlotState State { get; private set; }

    /// <summary>Shows the slot's state. The lock icon appears only where slots have no effects.</summary>
    public void Init(StarMapBaseConfig map, int slot, bool hasEffect)
    {
        State = StarMapDataMgr.Instance.GetSlotState(map.ID, slot);
        var bead = State == StarMapSlotState.UnlockAlreadyInlay ? StarMapDataMgr.Instance.GetSlotBead(map.ID, slot) : null;
        gameObject.Name = $"Slot{slot}"; // tours find it by this name
        m_goLock.SetActive(State == StarMapSlotState.Lock && !hasEffect);
        m_goAdd.SetActive(State == StarMapSlotState.UnlockCanInlay);
        m_goRed.SetActive(State == StarMapSlotState.UnlockCanInlay);
        m_goGlow.SetActive(bead is not null);
        m_imgIcon.SceneObject.SetActive(bead is not null);
        if (bead is not null)
            UICommonCfg.SetSprite(m_imgIcon, bead.GetConfig()?.Icon);

        BindClickEvent(_ =>
        {
            if (bead is not null)
                StarMapBeadTipsUI.Open(bead.GID, map.ID, slot);
            else if (State != StarMapSlotState.Lock)
                GameEvent.Get<IStarMapUI>().ShowStarMapEmbedUI(StarMapEmbedUITabType.Embed, map.ID, slot);
            else
                ShowUnlockCondition(map.ID, slot);
        });
    }

    private static void ShowUnlockCondition(int map, int slot)
    {
        // A slot without a table row counts as locked too, but has no condition to show.
        if (StarMapConfigMgr.Instance.GetStarMapInlayConfig(map, slot) is not { } cfg)
            return;

        UISys.Mgr.ShowTipMsg(cfg.TextID, cfg.NeedLevel, cfg.NeedPlayerLevel);
    }
}
