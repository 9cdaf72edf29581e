using Engine;
using net;

namespace Q9Game;

/// <summary>The services of the channel, one tab for each.</summary>
public sealed class MiniGameActivityUI : UIWindow
{
    private const int c_tabsInView = 3;

    private readonly List<ChannelFunctionType> m_MiniGameActTypes = [];
    private ZorText m_textTitle;
    private ScrollView m_scrollTabs;
    [Child("m_scrollTabs/Viewport/m_tfTabs")] private RectTransform m_tfTabs;
    private RectTransform m_tfPage;
    private SwitchPageMgr? m_switchPageMgr;

    private static MiniGameActivityDataMgr Data => MiniGameActivityDataMgr.Instance;

    /// <summary>Creates the tabs.</summary>
    public void Init()
    {
        foreach (var service in Data.GetChannelServiceCfgList())
            AddTab(service);

        if (m_MiniGameActTypes.Count > 0)
            m_switchPageMgr!.CreatTabByType<MiniGameActivityTabItem>((int)m_MiniGameActTypes[0], setSizeDelta: false);

        m_scrollTabs.Horizontal = m_MiniGameActTypes.Count > c_tabsInView;
        if (!m_scrollTabs.Horizontal)
            CentreTabs();

        m_MiniGameActTypes.ForEach(RefreshRed);
    }

    protected override void BindMemberProperty()
    {
        m_switchPageMgr = new(m_tfTabs, m_tfPage, this);
        m_switchPageMgr.AddSwitchAction((_, type) => m_textTitle.Text = Data.GetBootyCfgEntryByType((ChannelFunctionType)type)?.MainTitle ?? "");
    }

    /// <summary>
    /// Refreshes all red dots after each of the events. That of the guild has no event of its own, but the states of all services arrive in one message.
    /// </summary>
    protected override void RegisterEvent() => WatchUIEvents(
        () => m_MiniGameActTypes.ForEach(RefreshRed),
        IMiniGameActivityUI_Event.RefreshCollectActivityRed,
        IMiniGameActivityUI_Event.RefreshShareActivityRed,
        IMiniGameActivityUI_Event.RefreshSubscribeActivityRed);

    /// <summary>Adds a service's tab, unless its reward is claimed and doesn't return every day.</summary>
    private void AddTab(CSChannelServiceBootyCfgEntry service)
    {
        var type = (ChannelFunctionType)service.FunctionType;
        var isOver = service.IsDailyReset == 0 && Data.GetChannelServiceAwardState(type) == ChannelServiceAwardState.Received;
        if (isOver || m_MiniGameActTypes.Contains(type))
            return;

        m_MiniGameActTypes.Add(type);
        m_switchPageMgr!.BindChildPage<MiniGameActivityInfoUI>((int)type, service.TitleName);
    }

    private void CentreTabs()
    {
        m_tfTabs.AnchorMin = new(0.5f, 0);
        m_tfTabs.AnchorMax = new(0.5f, 1);
        m_tfTabs.Pivot = new(0.5f, 0.5f);
        m_tfTabs.AnchoredPosition = default;
    }

    private void RefreshRed(ChannelFunctionType type) =>
        m_switchPageMgr!.SetTabRedNode((int)type, Data.GetChannelServiceAwardState(type) == ChannelServiceAwardState.NoReceived);
}
