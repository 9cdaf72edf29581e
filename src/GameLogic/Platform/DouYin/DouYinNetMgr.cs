using net;

namespace Q9Game;

public sealed class DouYinNetMgr : DataCenterModule<DouYinNetMgr>
{
    public override void Init() => GameClient.Instance.Keep<CSNotifyDouyinPushCardData>(DouYinDataMgr.Instance.UpdateDouYinPushCardData);
}
