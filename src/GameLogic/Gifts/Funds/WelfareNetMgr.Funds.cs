/*
 * Sends claims by login day or level, and routes the messages of both funds to WelfareDataMgr.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the daily fund and the growth fund.</summary>
public sealed partial class WelfareNetMgr
{
    public void SendGetSuperValueFundAwardReq(int loginDay) =>
        Client.Claim<CSReceiveSuperValueFundAwardReq, CSReceiveSuperValueFundAwardRes>(req => req.LoginDay = loginDay);

    public void SendGetGrowFundAwardReq(int roleLevel) => Client.Claim<CSReceiveGrowFundAwardReq, CSReceiveGrowFundAwardRes>(req => req.RoleLevel = roleLevel);

    private static void ListenToFunds()
    {
        Client.ListenWithCopy<CSNotifySuperValueFundCfg>(Data.UpdateSuperValueFundCfg);
        // Fund.Update takes plain values out of this message and keeps no reference to it, whereas
        // SetSteps holds on to the config's parameters and reward lists.
        Client.Listen<CSNotifySuperValueFundData>(Data.UpdateSuperValueFundData);
        Client.ListenWithCopy<CSNotifyGrowFundCfg>(Data.UpdateGrowFundCfg);
        Client.Listen<CSNotifyGrowFundData>(Data.UpdateGrowFundData);
    }
}
