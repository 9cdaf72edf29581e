/*
 * Lists the rewards of the ranks from the config table, along with the player's own rank. OnCreate
 * fills the list at once but only asks the server for the ranking. The rank text is written later
 * by ShowOwnRank, when OnPlayerRankChanged is raised.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>What the ranks of the immortal path earn.</summary>
public sealed class XDXDAwardUI : UIWindow
{
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_PLAYER_XDXD_RANK;

    [Child] private UILoopListViewWidget<XDXDAwardItem> m_list;
    private ZorText m_textRank;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, ShowOwnRank);

    protected override void OnCreate()
    {
        var rows = LevelCfgMgr.Instance.GetAllXianDaoRankBootyConfig();
        m_list.SetItems(rows.Count, (item, index) => item.Init(rows[index]));
        // While the activity is closed, the own rank stays hidden and no request goes out.
        m_textRank.SetActive(XDXDDataMgr.Instance.IsActivityOpen);
        if (XDXDDataMgr.Instance.IsActivityOpen) PlayerRankNetMgr.Instance.PlayerRankReq(c_board, 1);
    }

    /// <summary>
    /// A missing entry and a Ranking of 0 both give the text for having no rank.
    /// </summary>
    private void ShowOwnRank() => m_textRank.Text = G.R(
        TextDefine.ID_XIANDAO_OWN_RANK, PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(c_board) is { Ranking: > 0 } own ? $"{own.Ranking}" : G.R(TextDefine.ID_LABEL_RANK_NONUM));
}
