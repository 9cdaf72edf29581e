/*
 * Shows one list of players, filled either from the recommendations that FriendMgr stores or from
 * a search result that arrives with an event. The buttons only send requests; the list changes
 * when the reply raises its event.
 */
using Engine;

namespace Q9Game;

/// <summary>Players to add as friends: recommended ones, or the result of a search.</summary>
public sealed class AddFriendUI : UIWindow
{
    [Child] private UILoopListViewWidget<FriendItem> m_list;
    private InputField m_inputName;
    private Button m_btnFind, m_btnReshch;
    private ZorText m_textFriendCnt;
    private SceneObject m_goEmpty, m_goHills;

    protected override void BindMemberProperty()
    {
        SensitiveWords.FilterInput(m_inputName);
        m_btnReshch.Clicked.Add(FriendNetMsgMgr.Instance.FriendReCommendReq);
        m_btnFind.Clicked.Add(() =>
        {
            // An empty name isn't sent, and the current list stays.
            if (m_inputName.Text.Length > 0)
                FriendNetMsgMgr.Instance.FriendSearchReq(m_inputName.Text);
        });
        m_inputName.SubmitWith(m_btnFind);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<List<ContactsData>>(IFriendUI_Event.UpdateSearchData, ShowPlayers);
        AddUIEvent(IFriendUI_Event.UpdateRecommonFriend, ShowRecommended);
        AddUIEvent(IFriendUI_Event.UpdateFriendData, ShowCount);
    }

    protected override void OnCreate()
    {
        ShowCount();
        ShowRecommended();
    }

    private void ShowCount() => m_textFriendCnt.Text = FriendUI.CountText;

    /// <summary>
    /// Copied because rows are filled from this list later, while FriendMgr clears and refills its
    /// own list in place.
    /// </summary>
    private void ShowRecommended() => ShowPlayers([.. FriendMgr.Instance.GetFindData()]);

    private void ShowPlayers(List<ContactsData> players)
    {
        // Without a tab type, FriendItem shows the button for adding a friend.
        m_list.SetItems(players.Count, (item, index) => item.Init(players[index], tabType: null), resetPos: true);
        m_goEmpty.SetActive(players.Count == 0);
        m_goHills.SetActive(players.Count > 0);
    }
}
