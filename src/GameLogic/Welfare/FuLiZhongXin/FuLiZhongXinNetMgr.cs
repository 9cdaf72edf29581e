using net;

namespace Q9Game;

/// <summary>Receives the functions of the welfare centre.</summary>
public sealed class FuLiZhongXinNetMgr : DataCenterModule<FuLiZhongXinNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyWelfareCenterConfig>(FuLiZhongXinDataMgr.Instance.UpdateFuLiZhongXinConfigData);
}
