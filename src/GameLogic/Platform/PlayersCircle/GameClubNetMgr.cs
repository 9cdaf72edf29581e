/*
 * Hands the club's task settings and progress from the server to GameClubDataMgr, and sends claims
 * by task ID; the data manager raises the event that redraws the list after new progress.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the tasks in the game's club.</summary>
public sealed class GameClubNetMgr : DataCenterModule<GameClubNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyWXGameCircleCfg>(GameClubDataMgr.Instance.NotifyWXGameClubCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyWXGameCircleData>(GameClubDataMgr.Instance.NotifyWXGameClubData);
    }

    public void WXGameClubTaskAwardReq(uint taskId) =>
        GameClient.Instance.Claim<CSRecvWXGameCircleTaskAwardReq, CSRecvWXGameCircleTaskAwardRes>(req => req.TaskID = taskId);
}
