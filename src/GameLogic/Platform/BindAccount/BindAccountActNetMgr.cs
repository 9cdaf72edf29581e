using net;

namespace Q9Game;

/// <summary>The activity that rewards players for giving their account to one of the channel's.</summary>
public sealed class BindAccountActNetMgr : DataCenterModule<BindAccountActNetMgr>
{
    public CSBootyAwardItem[] m_BindActAwardList = [];
    public bool m_isBindActOpen;

    /// <summary>Server seconds; 0 while the reward waits.</summary>
    public int m_getAwardTime;

    /// <summary>Done since the game was started.</summary>
    public bool m_bindSuccess;

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyAccountBindActCfg>(HandleBindActCfg);
        GameClient.Instance.Listen<CSNotifyAccountBindActData>(HandleBindActData);
        SDKCallback.BindAccountSuccessAction = OnBindAccountSuccess;
    }

    private void HandleBindActCfg(CSNotifyAccountBindActCfg cfg)
    {
        m_isBindActOpen = cfg.IsOpen == 1;
        m_BindActAwardList = cfg.BootyLists.AwardItem[..cfg.BootyLists.AwardItemCnt];
        GameEvent.Get<IBindAccountActUI>().RefreshBindAccountActUI();
    }

    private void HandleBindActData(CSNotifyAccountBindActData data)
    {
        m_getAwardTime = data.AwardTime;
        GameEvent.Get<IBindAccountActUI>().RefreshBindAccountActUI();
    }

    private void OnBindAccountSuccess()
    {
        m_bindSuccess = true;
        GameEvent.Get<IBindAccountActUI>().RefreshBindAccountActUI();
    }
}
