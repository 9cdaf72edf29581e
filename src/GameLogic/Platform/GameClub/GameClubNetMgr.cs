/*
 * Passes the player circle's configuration and data from the server to GameClubDataMgr, and claims
 * the rewards of its tasks.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the host's player circle.</summary>
public sealed class GameClubNetMgr : DataCenterModule<GameClubNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyWXGameCircleCfg>(GameClubDataMgr.Instance.NotifyWXGameClubCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyWXGameCircleData>(GameClubDataMgr.Instance.NotifyWXGameClubData);
    }

    /// <summary>
    /// The request is filled with the task's id alone.
    /// </summary>
    public void WXGameClubTaskAwardReq(uint taskId) =>
        GameClient.Instance.Claim<CSRecvWXGameCircleTaskAwardReq, CSRecvWXGameCircleTaskAwardRes>(req => req.TaskID = taskId);
}
