using net;

namespace Q9Game;

/// <summary>Talks with the server about the money tree.</summary>
public sealed class ZhaoCaiActNetMgr : DataCenterModule<ZhaoCaiActNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyZhaoCaiActData>(ZhaoCaiActDataMgr.Instance.HandleZhaoCaiData);
        GameClient.Instance.ListenWithCopy<CSNotifyZhaoCaiActRecords>(ZhaoCaiActDataMgr.Instance.HandleZhaoCaiActRecord);
        GameClient.Instance.ListenWithCopy<CSNotifyZhaoCaiActCfg>(ZhaoCaiActDataMgr.Instance.HandZhaoCaiActCfg);
    }

    /// <summary>Pays the price and shakes the tree.</summary>
    /// <param name="onEnd">Called after the reply, or when none comes.</param>
    /// <returns>False if the request couldn't be sent.</returns>
    public bool ReqZhaoCaiActInput(Action onEnd) => GameClient.Instance.SendRequest<CSZhaoCaiActInputReq, CSZhaoCaiActInputRes>(
        onReply: res =>
        {
            GameEvent.Get<IWelfareUI>().OnRecvZhaoCaiInputRes(ProtoUtil.Copy(res)!);
            onEnd();
        },
        onFailed: onEnd);
}
