using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void GetNewLianXuChargeDayRewardReq(int day) => Client.Claim<CSGetNewLianXuChargeAwardReq, CSGetNewLianXuChargeAwardRes>(req => req.Day = day);

    private static void ListenToSuccessiveCharge()
    {
        Client.Keep<CSNotifyNewLianXuChargeActCfg>(Data.UpdataNewLianXuChargeCfg);
        Client.Keep<CSNotifyNewLianXuChargeActData>(Data.UpdataNewLianXuChargeData);
    }
}
