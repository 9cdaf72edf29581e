using net;

namespace Q9Game;

/// <summary>Rewards players for binding their account to one of the channel's. A logout leaves the data, which the next login replaces.</summary>
public sealed class BindAccountActNetMgr : DataCenterModule<BindAccountActNetMgr>
{
    public CSBootyAwardItem[] m_BindActAwardList = [];
    public bool m_isBindActOpen;

    /// <summary>Server seconds at which the reward was claimed; 0 if it hasn't been.</summary>
    public int m_getAwardTime;

    /// <summary>Whether an account was bound since the game started.</summary>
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
        m_BindActAwardList = [.. cfg.BootyLists.AwardItem];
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
