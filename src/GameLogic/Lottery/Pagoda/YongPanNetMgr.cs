/*
 * Routes the pagoda's three pushes into YongPanDataMgr, and sends the player's draws, box claims
 * and choice of the top prize. Only a draw hands its reply to the caller.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the prize pagoda.</summary>
public sealed class YongPanNetMgr : DataCenterModule<YongPanNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyPeakActCfg>(YongPanDataMgr.Instance.UpdateYongPanCfgs);
        GameClient.Instance.ListenWithCopy<CSNotifyPeakActData>(YongPanDataMgr.Instance.UpdateYongPanDatas);
        GameClient.Instance.ListenWithCopy<CSNotifyPeakActRoundsCfg>(YongPanDataMgr.Instance.UpdateYongPangRoundsCfg);
    }

    /// <summary>
    /// Copies the reply first, since onDrawn keeps using its prize list while the reveal plays.
    /// </summary>
    public void PeakActDrawReq(uint count, Action<CSPeakActDrawRes> onDrawn) =>
        GameClient.Instance.SendRequest<CSPeakActDrawReq, CSPeakActDrawRes>(req => req.DrawCnt = count, res => onDrawn(ProtoUtil.Copy(res)!));

    public void TakeRoundsAwardReq(int round) => GameClient.Instance.Claim<CSPeakActRoundsReq, CSPeakActRoundsRes>(req => req.Rounds = round);

    /// <summary>
    /// Floor and number together name the slot; bootyId is the BootyID of one of its optional
    /// prizes.
    /// </summary>
    public void PeakActSetOptionalBootyReq(CSPeakRewardCfgEntry slot, uint bootyId) =>
        GameClient.Instance.SendRequest<CSPeakActSetOptionalBootyReq, CSPeakActSetOptionalBootyRes>(
            req =>
            {
                req.DangWei = slot.DangWei;
                req.AwardNO = slot.AwardNO;
                req.BootyID = bootyId;
            });
}
