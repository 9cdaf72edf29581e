/*
 * Lets the player pay for new extra attributes of a bead and then accept them in a second step.
 * Init stores the bead's id and draws the window; both buttons only send requests. The results
 * come back with the server's push, whose StarMapDataChange event runs Refresh.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Rerolls the extra attributes of a bead. The player decides whether to keep the new ones.</summary>
public sealed class StarMapBeadXiLianUI : UIWindow
{
    [Child] private StarMapEmbedUIGroupBeadItem m_bead;
    [Child] private CostRow m_goMaterial;
    private ZorText m_textTitle, m_textCurAttr, m_textResultAttr;
    private Button m_btnXiLian, m_btnSave;
    private int m_beadGid;

    /// <summary>
    /// Looked up by id on each use, because every push replaces the bead objects in StarMapDataMgr.
    /// </summary>
    private CSStarMapBeadEntry? Bead => StarMapDataMgr.Instance.GetBeadDataFromAllData(m_beadGid);

    /// <summary>
    /// Null if the bead is gone or the table has no row for its reroll level; the window then shows
    /// no cost and sends no reroll request.
    /// </summary>
    private Cost? Price
    {
        get
        {
            if (Bead is not { } bead)
                return null;

            var step = StarMapConfigMgr.Instance.GetBeadXiLianConfig(bead.ID, bead.XiLianLevel);
            return step is null ? null : Cost.Item(step.NeedItemID, step.NeedItemCnt);
        }
    }

    public void Init(int beadGid)
    {
        m_beadGid = beadGid;
        Refresh();
    }

    protected override void BindMemberProperty()
    {
        m_btnXiLian.AddSingleClick(() =>
        {
            if (Price?.CheckOrOfferPurchase() ?? false)
                StarMapNetMgr.Instance.BeadXiLianReq(m_beadGid);
        });
        m_btnSave.AddSingleClick(() =>
        {
            if (Bead?.RandomAttrCnt > 0)
                StarMapNetMgr.Instance.BeadXiLianSaveReq(m_beadGid);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STAR_MAP_CLICK_FORGE);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IStarMapUI_Event.StarMapDataChange, Refresh);

    private void Refresh()
    {
        if (Bead is not { } bead)
            return;

        var (now, drawn) = (bead.GetExtraAttrs(), bead.GetDrawnAttrs());
        m_bead.Init(bead);
        m_textTitle.Text = bead.GetName();
        m_goMaterial.ShowCosts(Price is { } price ? [price] : []);
        m_textCurAttr.Text = AttrWords.JoinPlain(now, "\n");
        // A drawn attribute goes without the "new" suffix if its value is positive and the bead
        // already has its type. For a bead with types 3 and 5, a drawn 5 worth 10 stays plain,
        // while a drawn 7 gets the suffix.
        m_textResultAttr.Text = drawn.Length == 0 ? G.R(TextDefine.ID_LABEL_STAR_MAP_CLICK_FORGE) : string.Join('\n', drawn.Select(attr =>
            AttrWords.JoinPlain([attr], "") + (attr.Value > 0 && now.Any(old => old.DataType == attr.DataType) ? "" : G.R(TextDefine.ID_LABEL_BEAD_NEW))));
    }
}
