/*
 * Shows one service and leads the player from using it to claiming its reward. OnPageShowed picks
 * the service by the tab's type, and RefreshState derives the buttons from the award state, again
 * after each refresh event. The go button uses the service, and OnGoSuccess reports that to the
 * server. The state is read from MiniGameActivityDataMgr and not changed here, so the buttons
 * change when new award data arrives.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Page of a service: its description, its reward and a button that uses it.</summary>
public sealed class MiniGameActivityInfoUI : ChildPageBase
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textInfo, m_textGo;
    private SceneObject m_goImgBottom;
    private Button m_btnGo, m_btnReceive;
    private CSChannelServiceBootyCfgEntry? m_entry;
    private GameTimer? m_shareTimer;

    private static MiniGameActivityDataMgr Data => MiniGameActivityDataMgr.Instance;

    /// <summary>
    /// 0 while no service is found.
    /// </summary>
    private ChannelFunctionType FunctionType => (ChannelFunctionType)(m_entry?.FunctionType ?? 0);

    private ChannelServiceAwardState State => Data.GetChannelServiceAwardState(FunctionType);

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        m_entry = Data.GetBootyCfgEntryByType((ChannelFunctionType)newShowType);
        m_textInfo.Text = m_entry?.TitleDesc ?? "";
        m_textGo.Text = m_entry?.IconDesc ?? "";
        // Without a service this compares null with 0, which is false and hides the object.
        m_goImgBottom.SetActive(m_entry?.BootyAwardList.AwardItemCnt > 0);
        RefreshState();
    }

    protected override void BindMemberProperty()
    {
        m_btnGo.Clicked.Add(OnClickGoBtn);
        // RefreshState shows this button only in the state NoReceived, which takes a configured
        // service, so m_entry is expected to be set here.
        m_btnReceive.Clicked.Add(() => MiniGameActivityNetMgr.Instance.ChannelServiceAwardReq(m_entry!.ID, m_entry.ServiceNO));
    }

    protected override void RegisterEvent()
    {
        // The type is fixed instead of taken from the page, because the event can reach a page
        // that shows another service.
        AddUIEvent(IMiniGameActivityUI_Event.SaveAppToDesktopSuccess, () => OnGoSuccess(ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT));
        AddUIEvent(IMiniGameActivityUI_Event.RefreshCollectActivityRed, RefreshState);
        AddUIEvent(IMiniGameActivityUI_Event.RefreshShareActivityRed, RefreshState);
        AddUIEvent(IMiniGameActivityUI_Event.RefreshSubscribeActivityRed, RefreshState);
    }

    /// <summary>
    /// A page destroyed within the second after sharing takes its timer with it, and that share
    /// isn't reported.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_shareTimer);

    private void RefreshState()
    {
        m_rewards.ShowRewards(m_entry?.BootyAwardList, State == ChannelServiceAwardState.Received);
        // In the state Received both buttons are hidden.
        m_btnGo.SceneObject.SetActive(State == ChannelServiceAwardState.NoReached);
        m_btnReceive.SceneObject.SetActive(State == ChannelServiceAwardState.NoReceived);
    }

    private void OnClickGoBtn()
    {
        if (!MiniGameLib.IsMiniGame())
        {
            if (ZorPlatform.IsEditorPlatform())
                SimulateServiceInEditor();

            return;
        }

        switch (FunctionType)
        {
            case ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE:
                ShareGame();
                break;
            case ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT:
                DZorLib.DealMessage(SdkMessage.CustomData, """{"dataType":"saveAppToDesktop"}""");
                break;
            case ChannelFunctionType.CHANNELFUNCTION_TYPE_SUBSCRIBE:
                // Subscribing makes no call to the host; the click itself is reported.
                OnGoSuccess(FunctionType);
                break;
            case ChannelFunctionType.CHANNELFUNCTION_TYPE_GROUPPROFILE:
                MiniGameNested.Instance.QQOpenGuildProfile(BaseConfigInfo.GetService("GuildId"));
                break;
        }
    }

    /// <summary>Uses the service as if a host had answered, for tests without one.</summary>
    private void SimulateServiceInEditor()
    {
        if (FunctionType == ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE)
            ShareGame();
        else if (FunctionType == ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT)
            OnGoSuccess(FunctionType);
    }

    /// <summary>Opens the host's share dialog. The host reports no result, so the share counts after one second.</summary>
    private void ShareGame()
    {
        const float shareTime = 1;
        WXShareMgr.Instance.ShareByType(WXShellType.TYPE_ACTIVITYSHELL);
        // Clicks at 0 and 0.4 seconds open the dialog twice but start one timer, so one report
        // goes out at 1 second.
        if (!GameTimer.IsNull(m_shareTimer))
            return;

        m_shareTimer = GameTimerMgr.Instance.CreateOnceTimer("ShareTime", shareTime, () =>
        {
            m_shareTimer = null;
            OnGoSuccess(ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE);
        });
    }

    private static void OnGoSuccess(ChannelFunctionType type)
    {
        // Reports only from NoReached, so using the service again once the server has sent a
        // further state sends nothing.
        if (Data.GetChannelServiceAwardState(type) == ChannelServiceAwardState.NoReached && Data.GetBootyCfgEntryByType(type) is { } service)
            MiniGameActivityNetMgr.Instance.ChannelServiceFinReq(service.ID, service.ServiceNO);
    }
}
