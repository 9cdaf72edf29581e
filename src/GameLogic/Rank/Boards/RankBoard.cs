using net;

namespace Q9Game;

/// <summary>Shows a leaderboard: podium, list and the player's own rank. Bound to a <c>RankBoard</c> node of the template.</summary>
public sealed class RankBoard : UIWindowWidget
{
    [Child] private RankPodium m_podium;
    [Child] private UILoopListViewWidget<RankRow> m_list;
    [Child] private RankRow m_self;
    private ZorText m_textHeading;

    public CSRankIDCommonList Type { get; private set; }

    private int MaxShow => RankConfigMgr.Instance.GetRankCfgById(Type)?.MaxShow ?? 0;

    /// <summary>Shows the cached leaderboard, or requests it from the server.</summary>
    public void ShowBoard(CSRankIDCommonList type)
    {
        Type = type;
        m_textHeading.Text = RankTexts.GetHeading(type);
        Refresh();
        var isKnown = PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(type) is not null;
        if (!isKnown && RankConfigMgr.Instance.GetRankCfgById(type) is not null && GameClient.Instance.IsEntered)
            RequestBoard();
    }

    protected override void RegisterEvent() => AddUIEvent<uint>(IPlayerRankUI_Event.OnPlayerRankChangedByType, type =>
    {
        if (type == (uint)Type)
            Refresh();
    });

    private void RequestBoard() => PlayerRankNetMgr.Instance.PlayerRankReq(Type, MaxShow);

    /// <summary>A leaderboard that isn't full ends with a vacant row.</summary>
    private void Refresh()
    {
        var entries = PlayerRankDataMgr.Instance.GetCurTypeRankList(Type);
        var rows = Math.Max(0, entries.Count - RankPodium.Places) + (entries.Count < MaxShow ? 1 : 0);
        m_podium.ShowTop(Type);
        m_list.SetItems(rows, (row, i) => row.Refresh(Type, entries.ElementAtOrDefault(i + RankPodium.Places), i + RankPodium.Places + 1), resetPos: true);
        m_self.ShowSelf(Type);
    }
}
