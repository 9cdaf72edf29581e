using net;

namespace Q9Game;

/// <summary>Messages of "Spread the word".</summary>
public sealed class FBActNetMgr : DataCenterModule<FBActNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSFbActCfg>(FBActDataMgr.Instance.UpdateActCfg);
        GameClient.Instance.ListenWithCopy<CSFbActData>(FBActDataMgr.Instance.UpdateActData);
    }

    /// <summary>Reports that the player has opened a task's page.</summary>
    /// <param name="optype">The <see cref="CSFbActConfigEntry.TaskType"/>.</param>
    public void ReqFBActStatus(uint optype) => GameClient.Instance.SendRequest<CSFbActOpReq, CSFbActOpRes>(req => req.TaskType = (byte)optype);

    public void ReqFBActGetAward(uint taskID) => GameClient.Instance.Claim<CSFbActGetAwardReq, CSFbActGetAwardRes>(req => req.TaskID = taskID);
}
