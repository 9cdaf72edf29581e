using net;

namespace Q9Game;

/// <summary>Talks with the server about the wish lanterns.</summary>
public sealed class TimeLuckNetMgr : DataCenterModule<TimeLuckNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.ListenWithCopy<CSNotifyTimeLuckActCfg>(TimeLuckDataMgr.Instance.UpdateTimeLuckActCfg);
        Client.ListenWithCopy<CSNotifyTimeLuckActData>(TimeLuckDataMgr.Instance.UpdateTimeLuckActData);
        Client.ListenWithCopy<CSNotifyGlobalTimeLuckActData>(TimeLuckDataMgr.Instance.UpdateTimeLuckActGlobalData);
    }

    public void TimeLuckChooseAwardReq(CSTimeLuckActChooseGridDataList[] choices) =>
        Client.SendRequest<CSTimeLuckActChooseAwardReq, CSTimeLuckActChooseAwardRes>(
            req => req.ChooseDataList.AddRange(choices.Take(CSTimeLuckActChooseAwardReq.ChooseDataListMax)));

    public void TimeLuckActLotteryReq(uint count) => Client.SendRequest<CSTimeLuckActLotteryReq, CSTimeLuckActLotteryRes>(
        req => req.LotteryCnt = count, static res => GameEvent.Get<IDiyTreasuryUI>().ShowDiyTreasuryAwardResult(ProtoUtil.Copy(res)!));

    /// <summary>Claims the reward for a number of draws.</summary>
    public void TimeLuckActRecvAwardReq(uint drawsNeeded) =>
        Client.Claim<CSTimeLuckActRecvAwardReq, CSTimeLuckActRecvAwardRes>(req => req.LotteryCnt = drawsNeeded);

    /// <summary>Reports that the player has pressed the start button, before he selects his prizes.</summary>
    public void TimeLuckActClickReq() => Client.SendRequest<CSTimeLuckActClickReq, CSTimeLuckActClickRes>(static req => req.Reserve = 1);
}
