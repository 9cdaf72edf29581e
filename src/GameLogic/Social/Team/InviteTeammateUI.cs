/*
 * Offers two lists of players to invite: friends, requested from the server for the selected
 * level, and online players, read from FriendMgr. SwitchTab picks the list, ReloadList empties the
 * friends and asks for them again, and RefreshUI sorts and draws. Team events lead back to
 * ReloadList, while the friends' reply goes straight to RefreshUI. A timer calls ShowCooldowns
 * each second, which updates the countdowns and row states without reordering the rows.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Lists friends and other online players who can be invited to the team.</summary>
public sealed class InviteTeammateUI : UIWindow
{
    [Child] private UILoopListViewWidget<InviteTeammateUIItem> m_list;
    [Child] private SwitchTabItem m_tabFriend, m_tabOnline;
    private Button m_btnRefreshList, m_btnInviteAll, m_btnQuickCard;
    private ZorText m_textRefreshList, m_textQuickInfo, m_textEmpty, m_textExtraAwardTips;
    private SceneObject m_goNoData, m_goHills;
    /// <summary>
    /// m_friends holds the last reply; m_shown is the sorted list of the current tab, which the
    /// rows index and InviteAll goes through.
    /// </summary>
    private List<ContactsData> m_friends = [], m_shown = [];
    private GameTimer? m_gameTimer;
    private bool m_isOnlineTab;

    private static TeamSys Team => TeamSys.Instance;

    protected override void BindMemberProperty()
    {
        m_tabFriend.BindClickEvent(_ => SwitchTab(isOnlineTab: false));
        m_tabOnline.BindClickEvent(_ => SwitchTab(isOnlineTab: true));
        m_btnQuickCard.Clicked.Add(TeamCardDataMgr.Instance.SendTeamCard);
        m_btnInviteAll.Clicked.Add(InviteAll);
        m_btnRefreshList.Clicked.Add(() =>
        {
            Team.RefreshOnlineList(byHand: true);
            // Shows the cooldown at once instead of at the timer's next tick.
            ShowCooldowns();
        });
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(ReloadList, ITeamLogic_Event.OnInviteTimeChange, ITeamLogic_Event.OnInviteInfoChange, ITeamLogic_Event.OnOnlinePlayerChange);
        AddUIEvent(ITeamLogic_Event.OnTeamCardUIUpdate, ShowCooldowns);
        AddUIEvent<CSFriendInviteDataRes>(ITeamLogic_Event.UpdateFriendInviteData, res =>
        {
            // A reply that arrives while the online tab is open changes nothing visible, as
            // RefreshUI then reads the other list. Returning to the friends' tab clears it and
            // asks again.
            m_friends = ContactsData.ListOf(res.InviteData);
            RefreshUI();
        });
    }

    protected override void OnCreate()
    {
        m_textExtraAwardTips.Text = TeamLevel.DescribeExtraAward();
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(InviteTeammateUI), 1, ShowCooldowns);
        // Also draws the window for the first time and, once the client has entered, sends the
        // first request for friends.
        SwitchTab(isOnlineTab: false);
    }

    /// <summary>
    /// The timer's callback uses this window's elements, so it must end with the window.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    /// <summary>Sort key: players who can be invited or already are come first. Limits of level and stamina count alike.</summary>
    private static InviteTeammateUIState GetSortKey(ContactsData friend) => Team.CalcState(friend) switch
    {
        InviteTeammateUIState.eWaiting => InviteTeammateUIState.eInvite,
        InviteTeammateUIState.eLevelLimit => InviteTeammateUIState.eSTMALimit,
        var state => state,
    };

    private void SwitchTab(bool isOnlineTab)
    {
        // Must be set before ReloadList, which decides by it which list to draw and whether to
        // request friends.
        m_isOnlineTab = isOnlineTab;
        m_tabFriend.SetState(!isOnlineTab);
        m_tabOnline.SetState(isOnlineTab);
        m_btnRefreshList.SceneObject.SetActive(isOnlineTab);
        m_btnQuickCard.SceneObject.SetActive(isOnlineTab);
        ReloadList();
        if (isOnlineTab && GameClient.Instance.IsEntered)
            Team.RefreshOnlineList(byHand: false);
    }

    private void ReloadList()
    {
        // The friends' tab stays empty until the reply comes, so it doesn't show entries of an
        // earlier request.
        m_friends = [];
        RefreshUI();
        if (!m_isOnlineTab && GameClient.Instance.IsEntered)
            FriendNetMsgMgr.Instance.FriendInviteDataReq(TeamLevel.Selected);
    }

    private void RefreshUI()
    {
        var online = FriendMgr.Instance.GetFriendData(FriendUITabType.OnlinePlayer);
        // Online players go by falling fightVal, then rising roleId: 500 with id 9, 500 with id 4
        // and 800 with id 7 give 7, 4, 9. Friends go by falling sort key, then falling roleId.
        // Since a waiting friend has the same key as one who can be invited, a row keeps its place
        // when its player is invited.
        m_shown = m_isOnlineTab
            ? [.. online.OrderByDescending(static player => player.fightVal).ThenBy(static player => player.roleId)]
            : [.. m_friends.OrderByDescending(static friend => (GetSortKey(friend), friend.roleId))];
        // The callback reads the m_shown field when it runs, so the field has to be assigned
        // before the rows are set.
        m_list.SetItems(m_shown.Count, (item, index) => item.UpdataItem(m_shown[index]));
        m_goNoData.SetActive(m_shown.Count == 0);
        m_goHills.SetActive(m_shown.Count > 0);
        m_textEmpty.Text = G.R(m_isOnlineTab ? TextDefine.ID_LABEL_TEAM_NO_ONLINE_PLAYER : TextDefine.ID_LABEL_TEAM_NO_FRIEND);
        ShowCooldowns();
    }

    private void ShowCooldowns()
    {
        foreach (var item in m_list.GetItemList())
            item.UpdataState();

        var refresh = Team.ManualRefreshCD.SecondsLeft;
        var card = TeamCardDataMgr.Instance.SendCD.SecondsLeft;
        // With 12 seconds left this shows "12S", and nothing at 0. The card button falls back to
        // its normal label instead.
        m_textRefreshList.Text = refresh > 0 ? $"{refresh}S" : "";
        m_textQuickInfo.Text = card > 0 ? $"{card}S" : G.R(TextDefine.ID_BTN_TEAM_POST_CARD);
        UISpriteHelper.Instance.SetGray(m_btnQuickCard.SceneObject, card > 0);
    }

    /// <summary>
    /// Covers the current tab only. Players with a pending invitation, a limit or another obstacle
    /// are left out, because their state differs from eInvite.
    /// </summary>
    private void InviteAll() => TeamNetMsgMgr.Instance.OneInviteAllFriendBattleReq(
        m_shown.Where(static player => Team.CalcState(player) == InviteTeammateUIState.eInvite).Select(static player => (player.roleId, player.worldID)),
        TeamLevel.Selected, TeamLevel.SelectedDifficulty);
}
