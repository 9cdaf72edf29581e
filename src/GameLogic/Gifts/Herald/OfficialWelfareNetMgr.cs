using net;

namespace Q9Game;

/// <summary>Receives the data of the official account.</summary>
public sealed class OfficialWelfareNetMgr : DataCenterModule<OfficialWelfareNetMgr>
{
    public override void Init() =>
        GameClient.Instance.ListenWithCopy<CSNotifyGongZhongHaoCfg>(static cfg => OfficialWelfareDataMgr.Instance.GongZhongHaoActCfg = cfg);
}
