/*
 * Sends the carnival's claims and purchases and feeds its pushes into the data manager. Answers to
 * requests do not touch that data: progress, claims and purchase counts change only when the
 * server pushes task data, after which the matching event makes the open views read again.
 */
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Messages of the carnival.</summary>
public sealed partial class WelfareNetMgr
{
    public void ReqDrawnCarnivalTaskAward(uint taskID, uint taskSubID) =>
        Client.Claim<CSDrawnCarnivalTaskAwardReq, CSDrawnCarnivalTaskAwardRes>(req => (req.TaskID, req.TaskSubID) = (taskID, taskSubID));

    public void ReqDrawnCarnivalTaskCntAward(int taskCnt) =>
        Client.Claim<CSDrawnCarnivalTaskCntAwardReq, CSDrawnCarnivalTaskCntAwardRes>(req => req.TaskCnt = taskCnt);

    /// <summary>
    /// The answer only shows the rewards and reports the purchase. The bought count, and with it
    /// the rest of the limit, moves with the next push of task data.
    /// </summary>
    public void ReqBuyCarnivalGift(uint taskID, uint taskSubID, int giftID) => Client.SendRequest<CSBuyCarnivalGiftReq, CSBuyCarnivalGiftRes>(
        req =>
        {
            req.TaskID = taskID;
            req.TaskSubID = taskSubID;
            req.GiftID = giftID;
        },
        static res =>
        {
            GameClient.ShowRewards(res.BootyList);
            DealMessageUtil.Instance.DealMessage("purchase_7day");
        });

    private static void ListenToCarnival()
    {
        var data = SevenDayHappyDataMgr.Instance;
        ListenAndNotify<CSNotifyCarnivalTaskData>(data.UpdateTaskData, static ui => ui.OnSevenDayDataChange());
        ListenAndNotify<CSNotifyCarnivalSubTaskCfg>(data.UpdateSubTaskCfg, static ui => ui.OnSevenDaySubTaskCfgChange());
        ListenAndNotify<CSNotifyCarnivalTaskCfg>(data.UpdateTaskCfg, static ui => ui.OnSevenDayTaskCfgChange());
        ListenAndNotify<CSNotifyCarnivalTaskCntAwardCfg>(data.UpdateTaskAwardCfg, static ui => ui.OnSevenDayTaskCntAwardCfgChange());
        ListenAndNotify<CSNotifyCarnivalIconCfg>(data.UpdateIconCfg, static ui => ui.OnSevenDayIconCfgChange());

        static void ListenAndNotify<T>(Action<T> update, Action<IWelfareUI> notify) where T : ProtoBaseMessage => Client.Listen<T>(push =>
        {
            // The data must be stored before the event goes out, because listeners read the data
            // manager and not the push; in the other order they would draw the old state.
            update(push);
            notify(Event);
        });
    }
}
