using Engine;

namespace Q9Game;

/// <summary>What the ranks of the immortal path earn.</summary>
public sealed class XDXDAwardUI : UIWindow
{
    [Child] private UILoopListViewWidget<XDXDAwardItem> m_list;
    private ZorText m_textRank;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate()
    {
        var rows = LevelCfgMgr.Instance.GetAllXianDaoRankBootyConfig();
        m_list.SetItems(rows.Count, (item, index) => item.Init(rows[index]));
        m_textRank.SetActive(XDXDDataMgr.Instance.IsActivityOpen);
    }
}
