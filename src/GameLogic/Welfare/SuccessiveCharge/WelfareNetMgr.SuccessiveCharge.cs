/*
 * Claims a day's reward of the newer LianXu charge activity, and routes its configuration and
 * progress pushes to the data manager.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void GetNewLianXuChargeDayRewardReq(int day) => Client.Ask<CSGetNewLianXuChargeAwardReq, CSGetNewLianXuChargeAwardRes>(
        req => req.Day = day,
        static res =>
        {
            // Listeners hear of the success before the rewards are shown.
            Event.GetNewLianXuAwardSucc();
            GameClient.ShowRewards(res.BootyAwardList);
        });

    private static void ListenToSuccessiveCharge()
    {
        Client.Keep<CSNotifyNewLianXuChargeActCfg>(Data.UpdataNewLianXuChargeCfg);
        Client.Keep<CSNotifyNewLianXuChargeActData>(Data.UpdataNewLianXuChargeData);
    }
}
