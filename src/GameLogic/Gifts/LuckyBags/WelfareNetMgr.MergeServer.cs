/*
 * Sends the merge event's unlock and claim requests, and passes the event's pushed configuration
 * and data on to the data manager.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the merge event, with its lucky bags.</summary>
public sealed partial class WelfareNetMgr
{
    public void ReqMergeServerUnlockFudai() => Client.SendRequest<CSFuDaiActUnlockReq, CSFuDaiActUnlockRes>(onReply: static _ => Event.UnLockMergeServerData());

    /// <summary>
    /// The day must not exceed 255, as a byte can't hold more.
    /// </summary>
    public void ReqMergeServerGetAward(uint day) => Client.Claim<CSFuDaiActAwardReq, CSFuDaiActAwardRes>(req => req.Day = (byte)day);

    private static void ListenToMergeServer()
    {
        Client.ListenWithCopy<CSFuDaiActCfg>(Data.UpdateMergeServerActCfg);
        Client.ListenWithCopy<CSFuDaiActData>(Data.UpdateMergeServerData);
    }
}
