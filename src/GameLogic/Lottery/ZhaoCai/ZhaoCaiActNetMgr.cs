using net;

namespace Q9Game;

/// <summary>Talks with the server about the money tree.</summary>
public sealed class ZhaoCaiActNetMgr : DataCenterModule<ZhaoCaiActNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyZhaoCaiActData>(ZhaoCaiActDataMgr.Instance.HandleZhaoCaiData);
        GameClient.Instance.Keep<CSNotifyZhaoCaiActRecords>(ZhaoCaiActDataMgr.Instance.HandleZhaoCaiActRecord);
        GameClient.Instance.Keep<CSNotifyZhaoCaiActCfg>(ZhaoCaiActDataMgr.Instance.HandZhaoCaiActCfg);
    }

    public void ReqZhaoCaiActInput() =>
        GameClient.Instance.Ask<CSZhaoCaiActInputReq, CSZhaoCaiActInputRes>(onReply: static res => GameEvent.Get<IWelfareUI>().OnRecvZhaoCaiInputRes(ProtoUtil.Copy(res)!));
}
