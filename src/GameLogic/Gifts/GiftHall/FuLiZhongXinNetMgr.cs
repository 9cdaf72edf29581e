using net;

namespace Q9Game;

/// <summary>Receives from the server which functions the welfare centre lists.</summary>
public sealed class FuLiZhongXinNetMgr : DataCenterModule<FuLiZhongXinNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyWelfareCenterConfig>(FuLiZhongXinDataMgr.Instance.UpdateFuLiZhongXinConfigData);
}
