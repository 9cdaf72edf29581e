/*
 * Hands the server's push cards to DouYinDataMgr, which replaces its old ones.
 */
using net;

namespace Q9Game;

public sealed class DouYinNetMgr : DataCenterModule<DouYinNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyDouyinPushCardData>(DouYinDataMgr.Instance.UpdateDouYinPushCardData);
}
