using net;

namespace Q9Game;

/// <summary>Lists the rewards for the ranks of a leaderboard, and the player's own rank. Its template is a <c>RankPrizeSheet</c>.</summary>
public abstract class RankPrizesUI(CSRankIDCommonList board) : UIWindow
{
    /// <summary>Room below the list, with and without the line of the player's own rank.</summary>
    private const float c_footWithRank = 170, c_foot = 54;

    [Child] private UILoopListViewWidget<RankPrizeItem> m_list;
    private ZorText m_textRank;

    protected abstract IEnumerable<RankPrize> Prizes { get; }

    /// <summary>Whether the shown rewards go by rank. Others have no line with the player's own.</summary>
    protected virtual bool IsRanking => true;

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, ShowOwnRank);

    protected override void OnCreate()
    {
        ShowPrizes(Prizes);
        if (IsRanking && GameClient.Instance.IsEntered)
            PlayerRankNetMgr.Instance.PlayerRankReq(board, num: 1);
    }

    protected void ShowPrizes(IEnumerable<RankPrize> prizes)
    {
        RankPrize[] rows = [.. prizes];
        m_textRank.SetActive(IsRanking);
        m_list.transform.OffsetMin = m_list.transform.OffsetMin with { Y = IsRanking ? c_footWithRank : c_foot };
        m_list.SetItems(rows.Length, (item, index) => item.Init(rows[index]), resetPos: true);
    }

    protected virtual void ShowOwnRank() => m_textRank.Text = G.R(
        TextDefine.ID_XIANDAO_OWN_RANK, PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(board) is { Ranking: > 0 } own
            ? $"{own.Ranking}"
            : G.R(TextDefine.ID_LABEL_RANK_NONUM));
}
