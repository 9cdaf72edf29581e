/*
 * Passes the server's subscription settings on to WXSubscribeDataMgr when they arrive.
 */
using net;

namespace Q9Game;

public sealed class WXSubscribeNetMgr : DataCenterModule<WXSubscribeNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyWechatSubscribeCfg>(WXSubscribeDataMgr.Instance.UpdateWXSubscribeCfg);
}
