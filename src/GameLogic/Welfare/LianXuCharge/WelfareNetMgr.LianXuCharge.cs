/*
 * Claims a reward of the LianXu charge activity, and hands the server's configuration, progress
 * and award pushes to the data manager.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void LianXuAwardReq(bool isDaily, int day, int diamond) => Client.Ask<CSGetLianXuChargeAwardReq, CSGetLianXuChargeAwardRes>(
        req =>
        {
            // The request carries the flag as a byte: 1 for daily, 0 otherwise.
            req.IsDaily = Convert.ToByte(isDaily);
            req.Day = day;
            req.Diamond = diamond;
        },
        static res =>
        {
            // The reply stores nothing itself; it raises the event and shows the rewards.
            Event.GetLianXuAwardSucc();
            GameClient.ShowRewards(res.BootyAwardList);
        });

    private static void ListenToLianXuCharge()
    {
        Client.Keep<CSNotifyLianXuChargeActCfg>(Data.UpdataLianXuChargeCfg);
        Client.Keep<CSNotifyLianXuChargeActData>(Data.UpdataLianXuChargeData);
        Client.Keep<CSNotifyLianXuChargeAwardData>(Data.UpdataLianXuChargeAwardData);
    }
}
