using net;

namespace Q9Game;

/// <summary>Hears which functions the welfare centre gathers.</summary>
public sealed class FuLiZhongXinNetMgr : DataCenterModule<FuLiZhongXinNetMgr>
{
    public override void Init() => GameClient.Instance.Keep<CSNotifyWelfareCenterConfig>(FuLiZhongXinDataMgr.Instance.UpdateFuLiZhongXinConfigData);
}
