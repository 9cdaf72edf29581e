using net;

namespace Q9Game;

/// <summary>Receives the tasks of the world map, and sends the requests to complete them and to claim their rewards.</summary>
public sealed class JiangHuTaskNetMgr : DataCenterModule<JiangHuTaskNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init() => Client.ListenWithCopy<CSNotifyJiangHuTaskData>(JiangHuTaskDataMgr.Instance.OnUpdateTaskData);

    public void OnCompleteJiangHuTaskReq(uint taskID) => Client.SendRequest<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(
        req => req.TaskID = taskID,
        static res =>
        {
            JiangHuTaskDataMgr.Instance.Dialogs.Remove(res.TaskID);
            GameEvent.Get<IJiangHuTaskUI>().OnCompleteTask(res.TaskID);
        });

    /// <summary>Completes a task for money, and collects its reward.</summary>
    public void OnQuickCompleteJiangHuTaskReq(uint taskID) =>
        Client.SendRequest<CSQuickCompleteJiangHuTaskReq, CSQuickCompleteJiangHuTaskRes>(
            req => req.TaskID = taskID, res => OnDrawJiangHuTaskBootyReq(res.TaskID));

    public void OnDrawJiangHuTaskBootyReq(uint taskID) => Client.SendRequest<CSDrawJiangHuTaskBootyReq, CSDrawJiangHuTaskBootyRes>(
        req => req.TaskID = taskID,
        static res =>
        {
            JiangHuTaskDataMgr.Instance.Dialogs.Remove(res.TaskID);
            GameClient.ShowRewards(res.BootyList);
            GameEvent.Get<IJiangHuTaskUI>().OnGetTaskReward(res.TaskID);
        });
}
