/*
 * Sends claims for the rewards by day and by number of days, and passes the three pushed messages
 * (settings, charges, claims) to WelfareDataMgr, which stores each and raises the refresh event.
 * The reply to a claim only announces success and shows the rewards.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the "Notes of the week".</summary>
public sealed partial class WelfareNetMgr
{
    public void LianXuAwardReq(bool isDaily, int day, int diamond) => Client.SendRequest<CSGetLianXuChargeAwardReq, CSGetLianXuChargeAwardRes>(
        req =>
        {
            // The message has a byte for the flag: 1 claims the reward of that single day, 0 the
            // one for a number of days.
            req.IsDaily = Convert.ToByte(isDaily);
            req.Day = day;
            req.Diamond = diamond;
        },
        static res =>
        {
            Event.GetLianXuAwardSucc();
            GameClient.ShowRewards(res.BootyAwardList);
        });

    private static void ListenToLianXuCharge()
    {
        Client.ListenWithCopy<CSNotifyLianXuChargeActCfg>(Data.UpdataLianXuChargeCfg);
        Client.ListenWithCopy<CSNotifyLianXuChargeActData>(Data.UpdataLianXuChargeData);
        Client.ListenWithCopy<CSNotifyLianXuChargeAwardData>(Data.UpdataLianXuChargeAwardData);
    }
}
