/*
 * Shows one list of players at a time and redraws all of it from the data that FriendMgr holds.
 * Both the opening event and a tap on a tab end in Init, which stores the tab and calls
 * UpdateInfo. Requests go out through FriendNetMsgMgr and nothing here waits for them: the
 * UpdateFriendData event runs UpdateInfo again. The state kept between redraws is the tab, the
 * delete mode and the time of the next claim.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The friends' window: tabs for friends, gifts, applicants and blocked players, with buttons that apply to the whole list.</summary>
public sealed class FriendUI : UIWindow
{
    /// <summary>Cooldown of the button that claims all gifts, in seconds.</summary>
    private const float c_claimAllCooldown = 4;

    /// <summary>
    /// The order of the entries is the order of the tabs on screen. WXFriend and OnlinePlayer have
    /// no entry, so a search for them gives -1.
    /// </summary>
    private static readonly (FriendUITabType Type, TextDefine Name, TextDefine Empty, Action Request)[] s_tabs =
    [
        (FriendUITabType.MyFriend, TextDefine.ID_LABEL_FRIEND_MY_TAB, TextDefine.ID_LABEL_FRIEND_EMPTY_FRIEND, static () => Net.FriendDataReq()),
        (FriendUITabType.GetTili, TextDefine.ID_LABEL_FRIEND_GETTILI_TAB, TextDefine.ID_LABEL_FRIEND_EMPTY_TILI, static () => Net.FriendTiLiListReq()),
        (FriendUITabType.ApplyList, TextDefine.ID_LABEL_FRIEND_APPLYLIST_TAB, TextDefine.ID_LABEL_FRIEND_EMPTY_APPLY, static () => Net.FriendApplyListReq()),
        (FriendUITabType.BlankFriend, TextDefine.ID_LABEL_FRIEND_BLACK_TAB, TextDefine.ID_LABEL_FRIEND_EMPTY_BLACK_FRIEND,
            static () => Net.FriendBlackListReq()),
    ];

    /// <summary>
    /// Runs parallel to s_tabs: the item at index i belongs to the entry at index i.
    /// </summary>
    private readonly List<SwitchTabItem> m_listType = [];
    [Child] private UILoopListViewWidget<FriendItem> m_list;
    private Transform m_tftabroot;
    private SceneObject m_itemTab, m_goMyFriend, m_goWXFriend, m_goGetTili, m_goControl, m_goEmpty, m_goHills;
    private Button m_btnRemove, m_btnAdd, m_btnSend, m_btnYiGet, m_btnalljujue, m_btnallTongguo, m_btnAuth, m_btnTips;
    private ZorText m_textEmpty, m_textCount, m_textToday, m_textRemove;
    private FriendUITabType m_curTabType = FriendUITabType.MyFriend;
    /// <summary>
    /// Whether the rows are in delete mode. Init lets it survive only on the MyFriend tab.
    /// </summary>
    private bool m_showDelec;
    /// <summary>
    /// Starts at 0, so the first tap is accepted.
    /// </summary>
    private float m_nextClaimAllTime;

    private static FriendNetMsgMgr Net => FriendNetMsgMgr.Instance;

    private static FriendMgr Friends => FriendMgr.Instance;

    private static FriendCfgMgr Limits => FriendCfgMgr.Instance;

    public static string CountText => G.R(TextDefine.ID_LABEL_FRIEND_FRIEND_COUNT, Friends.GetFriendCnt(), Limits.GetFriendMaxLimitCnt());

    public override bool NeedBlur() => true;

    /// <summary>
    /// Reached from the ShowFriendUI event and from each tap on a tab. Tapping MyFriend again keeps
    /// the delete mode, while any other tab ends it.
    /// </summary>
    public void Init(FriendUITabType tabType)
    {
        m_curTabType = tabType;
        m_showDelec = m_showDelec && tabType == FriendUITabType.MyFriend;
        UpdateInfo();
        Friends.CheckAllRedNote(bSendMsg: true);
    }

    protected override void BindMemberProperty()
    {
        m_btnAdd.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<AddFriendUI>());
        // Role 0 names no single friend; yijian 1 makes the request cover the whole list.
        m_btnSend.Clicked.Add(static () => Net.FriendSendTiliReq(roleID: 0, yijian: 1, worldID: 0));
        // The messenger isn't asked for the player's friends, so the button only disappears.
        m_btnAuth.Clicked.Add(() => m_btnAuth.SceneObject.SetActive(false));
        m_btnTips.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_FRIEND_WX_INTRODUCE));
        m_btnYiGet.Clicked.Add(ClaimAllGifts);
        m_btnalljujue.AddSingleClick(static () => Net.HandleFriendAddReq(roleId: 0, ApplyProcEnum.APPLY_PROC_ALLREFUSE, worldID: 0));
        m_btnallTongguo.Clicked.Add(static () => Net.HandleFriendAddReq(roleId: 0, ApplyProcEnum.APPLY_PROC_ALLPASS, worldID: 0));
        // The redraw hands the new flag to the rows and changes the button's label.
        m_btnRemove.AddSingleClick(() =>
        {
            m_showDelec = !m_showDelec;
            UpdateInfo();
        });
        // Must come before the loop, since Zip pairs items and entries by position and would bind
        // nothing to an empty list.
        AdjustIconNum(m_listType, s_tabs.Length, m_tftabroot, m_itemTab);
        foreach (var (item, tab) in m_listType.Zip(s_tabs))
        {
            item.UpdateTabName(G.R(tab.Name), setSizeDelta: false);
            item.BindClickEvent(_ =>
            {
                // Init draws what is already held, so the tab changes at once; the requested data
                // appears with a later UpdateFriendData.
                tab.Request();
                Init(tab.Type);
            });
        }
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFriendUI_Event.UpdateFriendData, UpdateInfo);
        AddUIEvent<bool>(IFriendUI_Event.UpdateApplyRedNote, show => UpdateRedNote(FriendUITabType.ApplyList, show));
        AddUIEvent<bool>(IFriendUI_Event.UpdateGetTiLiRedNote, show => UpdateRedNote(FriendUITabType.GetTili, show));
    }

    /// <summary>
    /// Draws the tab in m_curTabType, which is MyFriend unless Init has chosen another.
    /// </summary>
    protected override void OnCreate() => UpdateInfo();

    /// <summary>
    /// Finds the item by tab type, so it works whichever tab is open. The type must have an entry
    /// in s_tabs, or the index would be -1.
    /// </summary>
    private void UpdateRedNote(FriendUITabType tabType, bool show) => m_listType[Array.FindIndex(s_tabs, tab => tab.Type == tabType)].SetRedNote(show);

    private void UpdateInfo()
    {
        // With -1 no tab is highlighted and the text for an empty list stays blank.
        var shown = Array.FindIndex(s_tabs, tab => tab.Type == m_curTabType);
        for (var i = 0; i < m_listType.Count; i++)
            m_listType[i].SetState(i == shown);

        // The row callback captures this array, so the count given to the list and the indexes
        // read later come from the same snapshot.
        var players = Friends.GetFriendData(m_curTabType).ToArray();
        m_list.SetItems(players.Length, (item, index) => item.Init(players[index], m_curTabType, m_showDelec), m_curTabType != FriendUITabType.MyFriend);
        m_goEmpty.SetActive(players.Length == 0);
        m_goHills.SetActive(players.Length > 0);
        m_textEmpty.Text = shown < 0 ? "" : G.R(s_tabs[shown].Empty);
        ShowButtons(players.Length);
    }

    private void ShowButtons(int listed)
    {
        m_goMyFriend.SetActive(m_curTabType == FriendUITabType.MyFriend);
        m_goWXFriend.SetActive(m_curTabType == FriendUITabType.WXFriend);
        m_goGetTili.SetActive(m_curTabType == FriendUITabType.GetTili);
        m_goControl.SetActive(m_curTabType == FriendUITabType.ApplyList);
        m_btnSend.Enable(Friends.CanSendTiLiCnt() > 0);
        m_btnYiGet.Enable(listed > 0);
        m_textRemove.Text = G.R(m_showDelec ? TextDefine.ID_LABEL_FRIEND_BTN_CANNEL_DELETE : TextDefine.ID_LABEL_FRIEND_BTN_DELETE);
        // Blocked players are counted from the list on screen; the other tabs show the friend
        // count, whatever they list.
        m_textCount.Text = m_curTabType == FriendUITabType.BlankFriend
            ? G.R(TextDefine.ID_LABEL_FRIEND_BLACK_CNT, listed, Limits.GetBlackMaxLimitCnt())
            : CountText;
        // What is left for today, never below 0: a limit of 30 with 32 sent shows 0, not -2.
        m_textToday.Text = m_curTabType switch
        {
            FriendUITabType.MyFriend or FriendUITabType.WXFriend =>
                G.R(TextDefine.ID_LABEL_FRIEND_TODAY_SENDCNT, Math.Max(0, (long)Limits.GetSendMaxCnt() - Friends.todaySendCount)),
            FriendUITabType.GetTili => G.R(TextDefine.ID_LABEL_FRIEND_TODAY_GET_CNT, Math.Max(0, (long)Limits.GetMaxGetTiLi() - Friends.todayGetLitiVal)),
            _ => "",
        };
    }

    private void ClaimAllGifts()
    {
        // A tap at second 10 blocks further ones until 14; one at 13.9 only shows the tip and
        // doesn't extend the wait.
        if (Clock.RealTime < m_nextClaimAllTime)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FRIEND_NOT_SO_FAST);
            return;
        }

        m_nextClaimAllTime = (float)Clock.RealTime + c_claimAllCooldown;
        Net.FriendGetTiliReq(roleId: 0, onekey: 1, worldID: 0);
    }
}
