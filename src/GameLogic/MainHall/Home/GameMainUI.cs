/*
 * Builds the home screen's tabs, overlay, chat block and speech bubbles, and routes taps and
 * outside jumps through JumpPage, which checks the lock before a page opens. BindMemberProperty
 * has to run before RegisterEvent, which uses the tab items and the bubble widget created there.
 * Events don't redraw red dots directly: they put tabs into m_staleDots, which OnUpdate empties on
 * the next frame. A change of unlocked functions refreshes the locks and lays out the pages again.
 */
using Engine;

namespace Q9Game;

/// <summary>The home screen: a row of pages above a bar of tabs. Outside of battles it lies below all other windows.</summary>
public sealed partial class GameMainUI : UIWindow
{
    private readonly List<HomeTabItem> m_tabs = [];
    private Button m_btnGm;

    /// <summary>Tabs whose red dot needs a refresh, which is done once per frame however many events arrive.</summary>
    private readonly HashSet<HomeTabItem> m_staleDots = [];

    private Transform m_tfCurrency, m_tfTabs, m_itemCommon, m_btnhomeChatMsg, m_goPlayTip;
    private RectTransform m_rectInfo;
    private SceneObject m_dimgAuditorBg;
    private MainCommonUI m_mainCommonUI = null!;
    private MainPlayActPopTips m_tips = null!;

    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// This window lies at the bottom and has no other to return to, so dismissing it asks about
    /// leaving instead of closing it.
    /// </summary>
    public override void Dismiss() => LoginSys.Instance.AskToLeave();

    /// <summary>Opens a tab's page, as if the tab was tapped.</summary>
    public void JumpPage(GameMainButton pageBtn, int tabIndex = 0)
    {
        // The enum value serves as the index into HomeTab.All. A value outside the table gives
        // null and the jump is ignored.
        if (HomeTab.All.ElementAtOrDefault((int)pageBtn) is not { } tab)
            return;

        // The current page skips the lock check, because the chapter page can be shown while its
        // function is locked. For other pages a failed check tells the player why.
        if (pageBtn == GetCurPageIndex() || FuncOpenMgr.Instance.CheckFuncOpen(tab.Func, showTips: true))
            OpenPage(tab, tabIndex);
    }

    protected override void BindMemberProperty()
    {
        GmLine.BindPanelButton(m_btnGm, !ZorPlatform.m_isPcOrEditor);
        foreach (var tab in HomeTab.All)
        {
            // The button is picked by enum value too, so the children of m_tfTabs must keep the
            // order of GameMainButton.
            var item = CreateWidget<HomeTabItem>(m_tfTabs.Children[(int)tab.Type].SceneObject);
            item.Init(tab);
            item.BindClickEvent(_ => JumpPage(tab.Type));
            m_tabs.Add(item);
        }

        m_rectInfo.OffsetMax = m_scrollPageView.Rect.OffsetMax = new(0, -UISys.TopOffset);
        ShowAuditorBg();
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfCurrency);
        m_mainCommonUI = CreateWidgetByType<MainCommonUI>(m_itemCommon);
        CreateWidgetByType<HomeChatInfoBlock>(m_btnhomeChatMsg);
        m_tips = CreateWidgetByType<MainPlayActPopTips>(m_goPlayTip, visible: false);
        BindPager();
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(CheckHomeOpen, IFuncOpenLogic_Event.OnFuncOpenDataChange);
        AddUIEvent(IChannelMiniGameUI_Event.RefreshMiniGameUIData, ShowAuditorBg);
        AddUIEvent(IMainActivityUI_Event.RefreshPopPlayTips, () => m_tips.ShowPopPlayTips(MainActivityDataMgr.Instance.GetShowPlayTips()));
        AddUIEvent(IMainActivityUI_Event.ClosGameMainPopPlayTips, m_tips.Close);
        // Each tab watches only the events of its own conditions. Conditions must therefore be
        // registered before this screen is created, or their events won't mark the tab.
        foreach (var item in m_tabs)
            WatchUIEvents(() => m_staleDots.Add(item), HomeNotifications.Instance.GetEvents(item.Tab.Type));
    }

    protected override void OnCreate() => CheckHomeOpen();

    protected override void OnVisible()
    {
        JiangHuSys.Instance.ApplyMusicAndFrameRate();
        m_staleDots.UnionWith(m_tabs);
        HomeNotifications.Instance.RunPrompts();
    }

    protected override void OnUpdate()
    {
        m_centerOnChild.Update();
        if (m_staleDots.Count == 0)
            return;

        // The set is copied and cleared first, because RefreshRed runs conditions of other
        // features. If one raises an event, the tab is marked for the next frame, whereas adding
        // to the set during the loop would throw.
        HomeTabItem[] stale = [.. m_staleDots];
        m_staleDots.Clear();
        foreach (var item in stale)
            item.RefreshRed();
    }

    /// <summary>Hides the home screen behind a picture while the mini-game host reviews the channel's game.</summary>
    private void ShowAuditorBg() => m_dimgAuditorBg.SetActive(ChannelMiniGameEntrySys.Instance.IsAudited);

    private void CheckHomeOpen()
    {
        m_tabs.ForEach(static item => item.RefreshLock());
        LayOutPages();
    }

    /// <summary>
    /// The overlay serves two pages, so it is switched here and not by either page. Choosing
    /// BtnJiangHu, for example, keeps the overlay but hides the chat block.
    /// </summary>
    private void ShowSelectedTab(GameMainButton chosen)
    {
        m_tabs.ForEach(item => item.SetChosen(item.Tab.Type == chosen));
        m_staleDots.UnionWith(m_tabs);
        m_btnhomeChatMsg.SceneObject.SetActive(chosen == GameMainButton.BtnChallenge);
        m_mainCommonUI.Show(chosen is GameMainButton.BtnChallenge or GameMainButton.BtnJiangHu);
    }
}
