/*
 * Hands the server's thief data to JiangHuThiefDataMgr and sends the player's two requests. The
 * responses only show their outcome and don't touch the stored lists, which change when the server
 * pushes new data.
 */
using net;

namespace Q9Game;

/// <summary>Receives the thieves on the world map, and sends the requests to catch them and to claim their rewards.</summary>
public sealed class JiangHuThiefNetMgr : DataCenterModule<JiangHuThiefNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyJiangHuThiefData>(JiangHuThiefDataMgr.Instance.UpdateThiefData);

    public void JiangHuCatchThiefReq(uint posID) => GameClient.Instance.SendRequest<CSJiangHuThiefStopThiefReq, CSJiangHuThiefStopThiefRes>(
        req => req.PosID = posID,
        static res =>
        {
            UISys.Mgr.ShowTipMsg(res.IsSucc == 1 ? TextDefine.ID_LABEL_JIANGHU_THIEF_CATCHTHIEF_SUCC : TextDefine.ID_LABEL_JIANGHU_THIEF_CATCHTHIEF_FAIL);
            // Raised after a failed catch as well, so a listener must check IsSucc itself.
            GameEvent.Get<IJiangHuUI>().CathThiefResult(res);
        });

    public void JiangHuThiefAwardReq(uint prisonID) => GameClient.Instance.SendRequest<CSJiangHuThiefAwardReq, CSJiangHuThiefAwardRes>(
        req => req.PrisonID = prisonID,
        static res => GameClient.ShowRewards(res.BootyAwardList));
}
