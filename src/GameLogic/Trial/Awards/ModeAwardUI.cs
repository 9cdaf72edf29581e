/*
 * Shows one of two award lists, chosen by toggles, and the player's own rank. A subclass supplies
 * both lists, and ShowAwards reads the chosen one on creation and at each toggle change. The rank
 * takes another path: OnCreate requests the leaderboard, and the rank event makes ShowOwnRank read
 * the stored entry.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>What the ranks of a mode earn, and what its levels do. Its template is a <c>ModeAwardSheet</c>.</summary>
public abstract class ModeAwardUI(CSRankIDCommonList board) : UIWindow
{
    [Child] private UILoopListViewWidget<ModeAwardRow> m_list;
    private Toggle m_toggleRanks, m_toggleLevels;
    private ZorText m_textRank;
    private Button m_btnClose;

    protected abstract IEnumerable<ModeAward> RankAwards { get; }

    protected abstract IEnumerable<ModeAward> LevelAwards { get; }

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_toggleRanks.Changed.Add(_ => ShowAwards());
        m_toggleLevels.Changed.Add(_ => ShowAwards());
    }

    protected override void RegisterEvent() => WatchUIEvents(ShowOwnRank, IPlayerRankUI_Event.OnPlayerRankChangedByType);

    protected override void OnCreate()
    {
        ShowAwards();
        if (DataCenterSys.Instance.m_curPlayerData is not null) PlayerRankNetMgr.Instance.PlayerRankReq(board, 1);
    }

    private void ShowAwards()
    {
        // Copied into a list, so that the row callback can use an index and the subclass's
        // sequence is run through only once.
        List<ModeAward> awards = [.. m_toggleLevels.IsOn ? LevelAwards : RankAwards];
        m_list.SetItems(awards.Count, (row, index) => row.Init(awards[index]), resetPos: true);
    }

    /// <summary>
    /// A missing entry and a rank of 0 both show the text for no rank.
    /// </summary>
    private void ShowOwnRank() => m_textRank.Text = G.R(
        TextDefine.ID_XIANDAO_OWN_RANK, PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(board) is { Ranking: > 0 } own ? $"{own.Ranking}" : G.R(TextDefine.ID_LABEL_RANK_NONUM));
}
