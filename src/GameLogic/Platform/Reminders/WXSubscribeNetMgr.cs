using net;

namespace Q9Game;

/// <summary>Messages of the reminders that the host sends to the player.</summary>
public sealed class WXSubscribeNetMgr : DataCenterModule<WXSubscribeNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyWechatSubscribeCfg>(WXSubscribeDataMgr.Instance.UpdateWXSubscribeCfg);
}
