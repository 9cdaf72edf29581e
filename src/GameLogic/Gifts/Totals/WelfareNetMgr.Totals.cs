/*
 * Claims the rewards for both totals, requests the top-up data and hands four kinds of message to
 * WelfareDataMgr.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the rewards for the totals topped up and spent.</summary>
public sealed partial class WelfareNetMgr
{
    public void CumuConsumeAwardReq(int costLevel) => Client.Claim<CSGetCumuConsumeAwardReq, CSGetCumuConsumeAwardRes>(req => req.CumuMoneyLevel = costLevel);

    /// <summary>
    /// Sent one way: the answers come in through the listeners of ListenToTotals, which have to be
    /// registered before.
    /// </summary>
    public void RequestCumuCharge()
    {
        Client.SendOneWay<CSGetCumuChargeConfReq>();
        Client.SendOneWay<CSGetCumuChargeDataReq>();
    }

    /// <summary>
    /// A top-up tier is claimed by its amount, while a spending tier is claimed by its level.
    /// </summary>
    public void SendGetCumuChargeAwardReq(int money) => Client.Claim<CSGetCumuChargeAwardReq, CSGetCumuChargeAwardRes>(req => req.CumuMoney = money);

    private static void ListenToTotals()
    {
        Client.ListenWithCopy<CSGetCumuConsumeConfRes>(Data.UpdateLimitChargeData);
        Client.ListenWithCopy<CSGetCumuConsumeDataRes>(Data.UpdateCumuConsumeData);
        Client.ListenWithCopy<CSGetCumuChargeConfRes>(Data.UpdataCumuChargeActEntry);
        Client.ListenWithCopy<CSGetCumuChargeDataRes>(Data.UpdataCumuChargeActData);
    }
}
