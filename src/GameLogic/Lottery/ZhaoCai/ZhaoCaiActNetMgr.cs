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

    /// <param name="onEnd">Runs after the reply, and also when there is none.</param>
    /// <returns>False when it couldn't be sent.</returns>
    public bool ReqZhaoCaiActInput(Action onEnd)
    {
        var announce = GameClient.Checked<CSZhaoCaiActInputRes>(static res => GameEvent.Get<IWelfareUI>().OnRecvZhaoCaiInputRes(ProtoUtil.Copy(res)!));
        var request = ProtoUtil.BuildCSMsg(Command<CSZhaoCaiActInputReq>.Id);
        return GameClient.Instance.SendCSMsg(request, Command<CSZhaoCaiActInputRes>.Id, announce + ((_, _) => onEnd()), needShowWaitUI: true);
    }
}
