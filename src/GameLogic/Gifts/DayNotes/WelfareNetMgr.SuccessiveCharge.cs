/*
 * Claims the reward of a day, and hands the settings and progress pushed by the server to
 * WelfareDataMgr.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the "Notes day after day".</summary>
public sealed partial class WelfareNetMgr
{
    public void GetNewLianXuChargeDayRewardReq(int day) => Client.SendRequest<CSGetNewLianXuChargeAwardReq, CSGetNewLianXuChargeAwardRes>(
        req => req.Day = day,
        static res =>
        {
            // The reply marks no day as rewarded; IsDayRewarded follows the list in the last data
            // push.
            Event.GetNewLianXuAwardSucc();
            GameClient.ShowRewards(res.BootyAwardList);
        });

    private static void ListenToSuccessiveCharge()
    {
        Client.ListenWithCopy<CSNotifyNewLianXuChargeActCfg>(Data.UpdataNewLianXuChargeCfg);
        Client.ListenWithCopy<CSNotifyNewLianXuChargeActData>(Data.UpdataNewLianXuChargeData);
    }
}
