/*
 * Runs two modes over one slot: choosing a bead to inlay, replace or take out, and choosing beads
 * for the inlaid one to consume. Init sets the slot and goes through SwitchTab and ApplyFilters to
 * Refresh, which redraws everything from StarMapDataMgr, m_isDevouring, m_selectBeadGid and
 * m_consumed. Clicks change that state and call Refresh again, or send a request whose result
 * arrives as StarMapDataChange. Only ids are kept between redraws, since each push replaces the
 * bead objects.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Window for a slot of a star map: inlays a bead, or lets the inlaid one consume others.</summary>
public sealed class StarMapEmbedUI : UIWindow
{
    private readonly ConsumedBeads m_consumed = new();
    [Child] private UILoopListViewWidget<StarMapEmbedUIGroupItem> m_scroll;
    [Child] private WorkshopTabs m_tfTapRoot;
    [Child] private AttrChangeList m_tfAttrRoot;
    [Child] private DropDown m_goQualityDropdown, m_goLvDropdown;
    [Child] private Slider m_sliderExpCur, m_sliderExpPreview;
    private Image m_imgIcon;
    private ZorText m_textLevel, m_textExp, m_textTakeOffBtnName;
    private SceneObject m_goBead, m_goNoBead, m_goFilters, m_goTextNoHasBead;
    private Button m_btnTakeOff, m_btnDevour;
    /// <summary>
    /// The bead chosen in embed mode, 0 if none. Devour mode keeps its choice in m_consumed
    /// instead.
    /// </summary>
    private int m_starMapId, m_slot, m_selectBeadGid;
    private bool m_isDevouring;

    private static StarMapDataMgr Data => StarMapDataMgr.Instance;

    private static StarMapConfigMgr Config => StarMapConfigMgr.Instance;

    private CSStarMapBeadEntry? Inlaid => Data.GetSlotBead(m_starMapId, m_slot);

    /// <summary>
    /// Embed mode offers only loose beads that fit this star map, devour mode all loose ones. The
    /// slot's own bead is added in both and comes first; OfType drops the null of an empty slot.
    /// </summary>
    private CSStarMapBeadEntry[] Beads =>
    [
        .. Data.LooseBeads.Where(bead => m_isDevouring || Config.BeadIsCanInlay(bead.ID, m_starMapId)).Append(Inlaid).OfType<CSStarMapBeadEntry>()
            .OrderByDescending(static bead => Data.BeadHasInlay(bead.GID)).ThenByBest(byPower: false),
    ];

    public void Init(StarMapEmbedUITabType tabType, int starMapId, int slot)
    {
        m_starMapId = starMapId;
        m_slot = slot;
        m_isDevouring = false;
        // Reads Inlaid, which depends on the star map and slot set just above.
        m_selectBeadGid = Inlaid?.GID ?? 0;
        SwitchTab((int)tabType);
    }

    protected override void BindMemberProperty()
    {
        m_btnTakeOff.AddSingleClick(OnClickTakeOffBtn);
        m_btnDevour.AddSingleClick(OnClickDevourBtn);
        m_tfAttrRoot.Next = NextAttr.Gain;
        var embed = G.R(TextDefine.ID_BTN_STARMAP_INLAY);
        var devour = G.R(TextDefine.ID_BTN_STARMAP_DEVOUR);
        m_tfTapRoot.ShowTabs([((int)StarMapEmbedUITabType.Embed, embed), ((int)StarMapEmbedUITabType.Devour, devour)], SwitchTab);
        var qualities = Config.GetStarMapBeadQualityFilterList().Select(static cfg => G.R(TextDefine.ID_LABEL_STARMAP_UP_TO, cfg.QualityName));
        var levels = Config.GetShowBeadUpLevel().Select(static level => G.R(TextDefine.ID_LABEL_STARMAP_UP_TO_LEVEL, level));
        m_goQualityDropdown.SetOptions([G.R(TextDefine.ID_LABEL_STARMAP_BY_HAND), .. qualities]);
        m_goLvDropdown.SetOptions([G.R(TextDefine.ID_LABEL_STARMAP_BY_HAND), .. levels]);
        m_goQualityDropdown.Changed.Add(_ => ApplyFilters());
        m_goLvDropdown.Changed.Add(_ => ApplyFilters());
    }

    protected override void RegisterEvent() => AddUIEvent(IStarMapUI_Event.StarMapDataChange, Refresh);

    private void SwitchTab(int type)
    {
        var wantsDevour = type == (int)StarMapEmbedUITabType.Devour;
        // Without an inlaid bead there is nothing to feed, so the mode stays as it was. The
        // Refresh at the end of ApplyFilters then moves the tab highlight back to the actual mode.
        if (wantsDevour && Inlaid is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STAR_MAP_INSERT_BEAD);
        else
            m_isDevouring = wantsDevour;

        ApplyFilters();
    }

    /// <summary>Selects all beads up to the chosen quality and level. Until the player has chosen both, none is selected.</summary>
    private void ApplyFilters()
    {
        // Beads picked by hand are dropped too whenever a filter or the tab changes.
        m_consumed.Clear();
        // Option 0 means choosing by hand, so option 1 is the first quality. For option 0 the
        // index is -1 and the result null, and a comparison with null is false for every bead.
        var quality = Config.GetStarMapBeadQualityFilterList().ElementAtOrDefault(m_goQualityDropdown.Value - 1)?.Quality;
        var level = Config.GetShowBeadUpLevel().ElementAtOrDefault(m_goLvDropdown.Value - 1);
        if (m_isDevouring && Inlaid is { } target)
        {
            // A refusal by Toggle is ignored here, whereas SelectBead shows its reason.
            foreach (var bead in Beads.Where(bead => bead.GetConfig()?.Quality <= quality && bead.Level <= level))
                m_consumed.Toggle(target, bead.GID);
        }

        Refresh();
    }

    private void Refresh()
    {
        var beads = Beads;
        m_tfTapRoot.SelectTab((int)(m_isDevouring ? StarMapEmbedUITabType.Devour : StarMapEmbedUITabType.Embed));
        m_btnTakeOff.SceneObject.SetActive(!m_isDevouring);
        m_btnDevour.SceneObject.SetActive(m_isDevouring);
        m_goFilters.SetActive(m_isDevouring);
        m_goTextNoHasBead.SetActive(beads.Length == 0);
        var chosen = Data.GetBeadDataFromAllData(m_selectBeadGid);
        var change = chosen == Inlaid ? TextDefine.ID_BTN_STARMAP_TAKE_OUT : TextDefine.ID_BTN_REPLACE;
        // An empty slot or no chosen bead gives "inlay", the inlaid bead itself "take out", and
        // another bead "replace". OnClickTakeOffBtn has to distinguish the cases in the same way.
        m_textTakeOffBtnName.Text = G.R(Inlaid is null || chosen is null ? TextDefine.ID_BTN_STARMAP_INLAY : change);
        ShowBead(m_isDevouring ? Inlaid : chosen, m_consumed.Exp);
        StarMapEmbedUIGroupItem.Fill(m_scroll, beads, (cell, bead) =>
        {
            cell.ShowMarks(!m_isDevouring && bead == chosen, m_consumed.Contains(bead.GID));
            cell.BindClickEvent(_ => SelectBead(bead.GID));
        });
    }

    private void ShowBead(CSStarMapBeadEntry? bead, int addExp)
    {
        m_goBead.SetActive(bead is not null);
        m_goNoBead.SetActive(bead is null);
        if (bead is null)
            return;

        var level = bead.GetLevelWith(addExp);
        // At least 1, because a level without a table row needs 0 experience and the sliders
        // divide by this.
        var need = Math.Max(1, Config.GetBeadLvUpExp(bead.ID, bead.Level));
        UICommonCfg.SetSprite(m_imgIcon, bead.GetConfig()?.Icon);
        var grade = level == bead.Level ? TextDefine.ID_LABEL_STARMAP_BEAD_LEVEL : TextDefine.ID_LABEL_STARMAP_BEAD_WILL_BE;
        m_textLevel.Text = $"{bead.GetName()} {G.R(grade, level)}";
        // With 30 experience, 50 more and a need of 100, the text is 80/100 and the sliders stand
        // at 0.3 and 0.8. Larger gains may show 130/100, as the text isn't capped but the preview
        // slider is.
        m_textExp.Text = bead.IsTopLevel() ? G.R(TextDefine.ID_LABEL_COMM_LV_MAX2) : $"{bead.Exp + addExp}/{need}";
        m_sliderExpCur.Value = bead.IsTopLevel() ? 1 : (float)bead.Exp / need;
        m_sliderExpPreview.Value = Math.Min(1, (float)(bead.Exp + addExp) / need);
        ResAttrImpactData[] attrs = [.. bead.GetBaseAttrs(), .. bead.GetExtraAttrs()];
        // The bead's values already belong to its current level, so they are scaled by the
        // quotient of both ratios. From 1.2 to 1.5 the gain is 1.25, which previews 200 as 250.
        var gain = Config.GetBeadAttrRatio(bead.ID, level) / Config.GetBeadAttrRatio(bead.ID, bead.Level);
        var next = attrs.Select(attr => new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value * gain });
        m_tfAttrRoot.ShowAttrs(attrs, level == bead.Level ? null : next);
    }

    private void SelectBead(int gid)
    {
        if (!m_isDevouring)
            m_selectBeadGid = gid;
        else if (Inlaid is { } target && m_consumed.Toggle(target, gid) is { } why)
            UISys.Mgr.ShowTipMsg(why);

        Refresh();
    }

    private void OnClickTakeOffBtn()
    {
        if (Data.GetBeadDataFromAllData(m_selectBeadGid) is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STAR_MAP_SELECT_BEAD);
        else if (Data.BeadHasInlay(m_selectBeadGid))
            StarMapNetMgr.Instance.StarMapUnWearBeadReq(m_starMapId, m_slot);
        else
            StarMapNetMgr.Instance.StarMapWearBeadReq(m_starMapId, m_slot, m_selectBeadGid);
    }

    private void OnClickDevourBtn()
    {
        if (Inlaid?.IsTopLevel() ?? false)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STAR_MAP_BEAD_EXP_FULL);
        else if (m_consumed.Gids is [])
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STAR_MAP_SELECT_SWALLOW_BEAD);
        else
            StarMapNetMgr.Instance.StarMapUpLevelBeadReq(m_starMapId, m_slot, m_consumed.Gids);

        // Clears the choice after a request as well as after a tip. The dropdowns keep their
        // values, but select again only when one of them changes.
        m_consumed.Clear();
        Refresh();
    }
}
