/*
 * Draws the player's own rank, strength and tries left, with a row for each opponent in the mode's
 * match list. The buttons only start a request or a purchase, and the window redraws itself when
 * the match list or the lineup data changes.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the players whom the player can challenge.</summary>
public sealed class WuGuanChallengeUI : UIWindow
{
    private readonly List<WuGuanChallengeItem> m_challengeItems = [];
    [Child] private TimeLeftLabel m_refreshTime;
    private ZorText m_textOwnRank, m_textOwnFight, m_textCount;
    private Button m_btnRefresh, m_btnAdd;
    private Transform m_tfRows;

    private static LineupMode Mode => WuGuanDataMgr.Mode;

    protected override void BindMemberProperty()
    {
        m_btnAdd.Clicked.Add(static () => Mode.OfferChallengePurchase(TextDefine.ID_TIPS_LINEUP_BOUGHT_ALL_TODAY));
        m_btnRefresh.Clicked.Add(static () =>
        {
            // TryStartRefresh must agree before the request is sent. The new opponents aren't
            // drawn here but on OnMatchListChange.
            if (Mode.TryStartRefresh())
                Mode.Net.GetMatchListReq();
        });
    }

    protected override void RegisterEvent() => WatchUIEvents(RefreshUI, ILineupLogic_Event.OnMatchListChange, ILineupLogic_Event.OnLineupDataChange);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        m_textOwnRank.Text = G.R(TextDefine.ID_LABEL_WUGUAN_OWN_RANK, Mode.GetRankStr(Mode.MyRank));
        m_textOwnFight.Text = G.R(TextDefine.ID_LABEL_WUGUAN_OWN_POWER, DataCenterSys.Instance.m_curPlayerData?.FightVal ?? 0);
        m_textCount.Text = G.R(TextDefine.ID_LABEL_WUGUAN_TRIES_LEFT, Mode.Standing.ChallengesLeft);

        // Opponents can be requested once more than the wait has passed, so its last second shows 0.
        m_refreshTime.CountTo(Mode.NextRefreshTime, static left => left == 0 ? "" : G.R(TextDefine.ID_LABEL_LINEUP_SECONDS, left - 1));
        // The number of rows must be adjusted first, since Zip stops at the shorter list and would
        // leave out opponents without a row.
        AdjustIconNum(m_challengeItems, Mode.MatchList.Count, m_tfRows);
        foreach (var (item, rival) in m_challengeItems.Zip(Mode.MatchList))
            item.RefreshUI(rival);
    }
}
