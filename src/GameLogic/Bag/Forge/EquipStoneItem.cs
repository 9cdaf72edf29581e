/*
 * Draws a hole or a candidate stone and sends the requests to set or remove stones. Init stores
 * the piece, hole and stone id, and the click handlers read them later. In a hole's cell, the add
 * button opens EquipChooseStoneUI, whose cells pass a candidate and so offer the button that sets
 * it.
 */
using Engine;

namespace Q9Game;

/// <summary>Cell for a locked, empty or filled hole of a piece, or for a stone that can be set into it.</summary>
public sealed class EquipStoneItem : UIWindowWidget
{
    [Child] private EquipItem m_goStoneNode;
    private ZorText m_textProName, m_textProVal;
    private Button m_btnUnInlay, m_btnInlay, m_btnAdd;
    private SceneObject m_goClosed, m_tfRedNode;
    private GoodsInfo m_piece = new();
    private EquipHole m_hole;
    private uint m_stoneId;

    private static PlayerEquipData? Equips => DataCenterSys.Instance.m_curPlayerData?.EquipData;

    /// <summary>
    /// Without a player the count is null, and the comparison gives false.
    /// </summary>
    private bool HasStones => Equips?.GetStoneConfigsByStoneType(m_hole.StoneType).Count > 0;

    /// <param name="candidate">Id of a stone in the bag, which is shown instead of the one in the hole.</param>
    public void Init(GoodsInfo piece, EquipHole hole, uint candidate = 0)
    {
        m_piece = piece;
        m_hole = hole;
        m_stoneId = candidate != 0 ? candidate : hole.StoneId;
        var isOpen = piece.Level >= hole.OpenLevel;
        // Exactly one of these four is shown: set for a candidate, remove for a filled hole, add
        // for an empty open hole, and the lock for an empty closed one. A hole with open level 20
        // is locked at level 19 and open at 20.
        m_btnInlay.SceneObject.SetActive(candidate != 0);
        m_btnUnInlay.SceneObject.SetActive(candidate == 0 && m_stoneId != 0);
        m_btnAdd.SceneObject.SetActive(m_stoneId == 0 && isOpen);
        m_goClosed.SetActive(m_stoneId == 0 && !isOpen);
        m_tfRedNode.SetActive(HasStones);
        // Only a candidate gets the amount owned; a stone in the hole gets 0.
        var stone = m_stoneId == 0 ? null : ItemTips.MakeInfo(m_stoneId, candidate == 0 ? 0 : ActorHelper.GetItemNum(candidate));
        m_goStoneNode.RefreshData(stone);
        m_textProName.Text = stone?.ItemName ?? hole.Name;
        m_textProName.Color = UICommonCfg.GetQualityColor(stone?.Quality ?? 1);
        m_textProVal.Text = stone is not null ? AttrWords.Join(ItemConfigMgr.Instance.GetStoneCfg(m_stoneId)?.ImpactData, "   ", FormatAttr)
            : isOpen ? G.R(TextDefine.ID_LABEL_EQUIP_NOT_INLAY)
            : G.R(TextDefine.ID_LABEL_EQUIP_UNLOCK_LEVEL, hole.OpenLevel);
    }

    protected override void BindMemberProperty()
    {
        // Handlers are added once and read the fields on each click, so Init can reuse the cell
        // for another hole.
        m_btnUnInlay.Clicked.Add(() => EquipNetMgr.Instance.EquipRemoveStoneReq(m_piece.ItemGID, m_hole.Id));
        m_btnInlay.Clicked.Add(OnClickInlayBtn);
        m_btnAdd.Clicked.Add(OnClickAddBtn);
    }

    private static string FormatAttr(AttrDisplayInfo attr) => G.R(TextDefine.ID_LABEL_NAMED, attr.attrName, attr.strVal);

    private void OnClickInlayBtn()
    {
        // The request needs a stack's server id, not the stone's table id, so the first matching
        // stack is taken. Without one, nothing is sent, but the list still closes.
        if (Equips?.GetBagItemByItemID(m_stoneId) is [var stack, ..])
            EquipNetMgr.Instance.EquipInlayReq(m_piece.ItemGID, stack.ItemGID, m_hole.Id);

        UISys.Mgr.CloseWindow<EquipChooseStoneUI>();
    }

    private void OnClickAddBtn()
    {
        if (HasStones)
            UISys.Mgr.ShowWindowAsync<EquipChooseStoneUI>(window => window.Init(m_piece, m_hole));
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_NO_STONE);
    }
}
