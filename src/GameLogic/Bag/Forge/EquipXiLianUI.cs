using Engine;
using net;

namespace Q9Game;

/// <summary>Compares a piece's extra attributes with newly drawn ones. The player keeps one set; the server's answer closes the window.</summary>
public sealed class EquipXiLianUI : UIWindow
{
    [Child] private EquipItem m_itemIcon;
    private ZorText m_textItemName, m_textBefore, m_textAfter;
    private Button m_btnOk, m_btnContinue, m_btnClose;
    private uint m_itemGid;

    public void Init(uint itemGid)
    {
        m_itemGid = itemGid;
        if (DataCenterSys.Instance.m_curPlayerData?.EquipData.GetItemDataByGID(itemGid, true) is not { } piece)
        {
            Close();
            return;
        }

        m_itemIcon.RefreshData(piece);
        m_textItemName.ShowName(piece.FullName, piece.EquipQuality);
        m_textBefore.Text = Describe(piece, piece.ExtraAttrData);
        m_textAfter.Text = Describe(piece, piece.ExtraXiLianAttrData);
    }

    /// <summary>Closes the window without a choice. The new attributes are paid for, so the server offers them again.</summary>
    public override void Dismiss() => Close();

    protected override void BindMemberProperty()
    {
        m_btnOk.Clicked.Add(() => SendChoice(takesNew: true));
        m_btnContinue.Clicked.Add(() => SendChoice(takesNew: false));
        m_btnClose.Clicked.Add(() => SendChoice(takesNew: false));
    }

    private static string Describe(GoodsInfo piece, CSExtraAttrData? attrs) =>
        string.Join('\n', EquipAttrLines.CreateExtraLines(piece, attrs).Select(static line => G.R(TextDefine.ID_LABEL_NAMED, line.m_proName, line.ValueText)));

    private void SendChoice(bool takesNew) => EquipNetMgr.Instance.EquipDealXiLianReq(m_itemGid, takesNew);
}
