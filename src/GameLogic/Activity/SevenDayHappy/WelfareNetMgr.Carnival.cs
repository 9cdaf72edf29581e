using net;
using ProtoBase;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void ReqDrawnCarnivalTaskAward(uint taskID, uint taskSubID) =>
        Client.Claim<CSDrawnCarnivalTaskAwardReq, CSDrawnCarnivalTaskAwardRes>(req => (req.TaskID, req.TaskSubID) = (taskID, taskSubID));

    public void ReqDrawnCarnivalTaskCntAward(int taskCnt) =>
        Client.Claim<CSDrawnCarnivalTaskCntAwardReq, CSDrawnCarnivalTaskCntAwardRes>(req => req.TaskCnt = taskCnt);

    public void ReqBuyCarnivalGift(uint taskID, uint taskSubID, int giftID) => Client.Ask<CSBuyCarnivalGiftReq, CSBuyCarnivalGiftRes>(
        req => (req.TaskID, req.TaskSubID, req.GiftID) = (taskID, taskSubID, giftID),
        static res =>
        {
            GameClient.ShowRewards(res.BootyList);
            DealMessageUtil.Instance.DealMessage("purchase_7day");
        });

    private static void ListenToCarnival()
    {
        var data = SevenDayHappyDataMgr.Instance;
        Hear<CSNotifyCarnivalTaskData>(data.UpdateTaskData, static ui => ui.OnSevenDayDataChange());
        Hear<CSNotifyCarnivalSubTaskCfg>(data.UpdateSubTaskCfg, static ui => ui.OnSevenDaySubTaskCfgChange());
        Hear<CSNotifyCarnivalTaskCfg>(data.UpdateTaskCfg, static ui => ui.OnSevenDayTaskCfgChange());
        Hear<CSNotifyCarnivalTaskCntAwardCfg>(data.UpdateTaskAwardCfg, static ui => ui.OnSevenDayTaskCntAwardCfgChange());
        Hear<CSNotifyCarnivalIconCfg>(data.UpdateIconCfg, static ui => ui.OnSevenDayIconCfgChange());

        static void Hear<T>(Action<T> update, Action<IWelfareUI> tell) where T : ProtoBaseMessage => Client.Listen<T>(push =>
        {
            update(push);
            tell(Event);
        });
    }
}
