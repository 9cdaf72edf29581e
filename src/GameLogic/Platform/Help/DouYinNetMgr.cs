using net;

namespace Q9Game;

/// <summary>Receives the push cards of the video platform.</summary>
public sealed class DouYinNetMgr : DataCenterModule<DouYinNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyDouyinPushCardData>(DouYinDataMgr.Instance.UpdateDouYinPushCardData);
}
