/*
 * Passes the server's notices about configuration, player data and global data to TimeLuckDataMgr,
 * and sends the player's requests. Init has to run before those notices can reach the data
 * manager. Of the requests, only the draw handles its answer here, by raising a UI event.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the wish lanterns.</summary>
public sealed class TimeLuckNetMgr : DataCenterModule<TimeLuckNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.Keep<CSNotifyTimeLuckActCfg>(TimeLuckDataMgr.Instance.UpdateTimeLuckActCfg);
        Client.Keep<CSNotifyTimeLuckActData>(TimeLuckDataMgr.Instance.UpdateTimeLuckActData);
        Client.Keep<CSNotifyGlobalTimeLuckActData>(TimeLuckDataMgr.Instance.UpdateTimeLuckActGlobalData);
    }

    public void TimeLuckChooseAwardReq(CSTimeLuckActChooseGridDataList[] choices) => Client.Ask<CSTimeLuckActChooseAwardReq, CSTimeLuckActChooseAwardRes>(req =>
    {
        // The count doubles as the write index, so it must start at zero. Choices beyond the fixed
        // length of ChooseDataList are dropped.
        req.ChooseDataCnt = 0;
        foreach (var choice in choices.Take(req.ChooseDataList.Length)) req.ChooseDataList[req.ChooseDataCnt++] = choice;
    });

    /// <summary>
    /// Listeners get a copy of the answer, since messages are reused.
    /// </summary>
    public void TimeLuckActLotteryReq(uint count) => Client.Ask<CSTimeLuckActLotteryReq, CSTimeLuckActLotteryRes>(
        req => req.LotteryCnt = count, static res => GameEvent.Get<IDiyTreasuryUI>().ShowDiyTreasuryAwardResult(ProtoUtil.Copy(res)!));

    public void TimeLuckActRecvAwardReq(uint count) => Client.Claim<CSTimeLuckActRecvAwardReq, CSTimeLuckActRecvAwardRes>(req => req.LotteryCnt = count);

    public void TimeLuckActClickReq() => Client.Ask<CSTimeLuckActClickReq, CSTimeLuckActClickRes>(static req => req.Reserve = 1);
}
