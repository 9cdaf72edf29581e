/*
 * Shows one bead and offers the actions that fit its place. Open loads the window asynchronously
 * and passes the bead, star map and slot to InitStarMapBead, which fills the texts and chooses the
 * buttons. The buttons use the stored ids when clicked: they open another window through
 * IStarMapUI or send a request through StarMapNetMgr, and then close this one.
 */
using Engine;

namespace Q9Game;

/// <summary>Details of a bead, with buttons to inlay, upgrade and reroll it.</summary>
public sealed class StarMapBeadTipsUI : UIWindow
{
    /// <summary>Slot of a bead that isn't inlaid.</summary>
    public const int NoSlot = -1;

    [Child] private StarMapEmbedUIGroupBeadItem m_bead;
    private ZorText m_textTitle, m_textFacts, m_textBase, m_textExtra, m_textDes;
    private Image m_imgTopBg;
    private Button m_btnRecast, m_btnTrain, m_btnInsert, m_btnDisCharge;
    /// <summary>
    /// With NoSlot in m_slot, m_starMapId still matters: it is the star map in which InlayBead
    /// looks for a slot.
    /// </summary>
    private int m_gid, m_starMapId, m_slot;

    public static void Open(int beadGid, int starMapId, int slot) =>
        UISys.Mgr.ShowWindowAsync<StarMapBeadTipsUI>(window => window.InitStarMapBead(beadGid, starMapId, slot));

    protected override void BindMemberProperty()
    {
        m_btnRecast.Clicked.Add(() => GameEvent.Get<IStarMapUI>().ShowStarMapBeadXiLianUI(m_gid));
        m_btnTrain.Clicked.Add(() => GameEvent.Get<IStarMapUI>().ShowStarMapEmbedUI(StarMapEmbedUITabType.Embed, m_starMapId, m_slot));
        m_btnInsert.Clicked.Add(InlayBead);
        m_btnDisCharge.Clicked.Add(() => StarMapNetMgr.Instance.StarMapUnWearBeadReq(m_starMapId, m_slot));
        // Close is added after each button's own action, which still needs the ids of this window.
        foreach (var button in new[] { m_btnRecast, m_btnTrain, m_btnInsert, m_btnDisCharge })
            button.Clicked.Add(Close);
    }

    private void InitStarMapBead(int beadGid, int starMapId, int slot)
    {
        // An unknown bead, or one without a table row, leaves the window's ids and contents as
        // they were.
        if (StarMapDataMgr.Instance.GetBeadDataFromAllData(beadGid) is not { } bead || bead.GetConfig() is not { } kind)
            return;

        m_gid = beadGid;
        m_starMapId = starMapId;
        m_slot = slot;
        m_bead.Init(bead);
        m_textTitle.ShowName(bead.GetName(), kind.Quality, m_imgTopBg);
        var item = ItemConfigDataMgr.Instance.GetItemConfig((uint)bead.ID);
        m_textFacts.Text = string.Join(
            '\n',
            G.R(TextDefine.ID_LABEL_EQUIP_PRO_TYPE, G.R(TextDefine.ID_LABEL_STAR_MAP_BEAD)),
            G.R(TextDefine.ID_LABEL_BEAD_FACTS, kind.QualityName, bead.FightVal),
            G.R(TextDefine.ID_LABEL_EQUIP_SUIT_CONDITION, G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, item?.WearMinLv ?? 1)));
        m_textBase.Text = AttrWords.JoinPlain(bead.GetBaseAttrs(), "\n");
        m_textExtra.Text = AttrWords.JoinPlain(bead.GetExtraAttrs(), "\n");
        m_textDes.Text = item?.Desc ?? "";
        // Rerolling is possible only while the table has a row for the bead's current reroll
        // level.
        m_btnRecast.SceneObject.SetActive(StarMapConfigMgr.Instance.GetBeadXiLianConfig(bead.ID, bead.XiLianLevel) is not null);
        m_btnTrain.SceneObject.SetActive(slot != NoSlot);
        m_btnInsert.SceneObject.SetActive(slot == NoSlot);
        m_btnDisCharge.SceneObject.SetActive(slot != NoSlot);
    }

    private void InlayBead()
    {
        // Takes the lowest slot in state UnlockCanInlay. If slots 1 and 2 hold beads and 3 is
        // open, the bead goes to slot 3; a result of -1 leads to the tip.
        if (StarMapDataMgr.Instance.GetNowInlayInStarMap(m_starMapId) is > 0 and var slot)
            StarMapNetMgr.Instance.StarMapWearBeadReq(m_starMapId, slot, m_gid);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STARMAP_NO_SLOT_FREE);
    }
}
