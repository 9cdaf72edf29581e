using net;

namespace Q9Game;

/// <summary>Rewards reviews of the game. A logout leaves the data, which the next login replaces.</summary>
public sealed class PingLunActNetMgr : DataCenterModule<PingLunActNetMgr>
{
    public bool m_isPingLunActOpen;

    /// <summary>The lowest role level for the activity.</summary>
    public uint m_openLv;

    public CSBootyAwardItem[] m_pinglunActAwardList = [];

    /// <summary>Server seconds at which the reward was claimed; 0 if it hasn't been.</summary>
    public int m_getAwardTime;

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyPingLunActCfg>(HandlePinglunActCfg);
        GameClient.Instance.Listen<CSNotifyPingLunActData>(HandlePinglunActData);
    }

    private void HandlePinglunActCfg(CSNotifyPingLunActCfg cfg)
    {
        m_isPingLunActOpen = cfg.IsOpen == 1;
        m_openLv = cfg.OpenLv;
        m_pinglunActAwardList = [.. cfg.BootyLists.AwardItem];
        GameEvent.Get<IPingLunActUI>().RefreshPingLunActUI();
    }

    private void HandlePinglunActData(CSNotifyPingLunActData data)
    {
        m_getAwardTime = data.AwardTime;
        GameEvent.Get<IPingLunActUI>().RefreshPingLunActUI();
    }
}
