/*
 * Requests the charge and spending totals' data and rewards, and routes the server's answers to
 * the data manager.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void CumuConsumeAwardReq(int costLevel) => Client.Claim<CSGetCumuConsumeAwardReq, CSGetCumuConsumeAwardRes>(req => req.CumuMoneyLevel = costLevel);

    /// <summary>
    /// Nothing is returned here: the answers come in through the handlers registered in
    /// ListenToTotals.
    /// </summary>
    public void RequestCumuCharge()
    {
        Client.Tell<CSGetCumuChargeConfReq>();
        Client.Tell<CSGetCumuChargeDataReq>();
    }

    /// <summary>
    /// Names the tier by its amount, the key that the award records use, while a spending tier is
    /// claimed by its level.
    /// </summary>
    public void SendGetCumuChargeAwardReq(int money) => Client.Claim<CSGetCumuChargeAwardReq, CSGetCumuChargeAwardRes>(req => req.CumuMoney = money);

    private static void ListenToTotals()
    {
        Client.Keep<CSGetCumuConsumeConfRes>(Data.UpdateLimitChargeData);
        Client.Keep<CSGetCumuConsumeDataRes>(Data.UpdateCumuConsumeData);
        Client.Keep<CSGetCumuChargeConfRes>(Data.UpdataCumuChargeActEntry);
        Client.Keep<CSGetCumuChargeDataRes>(Data.UpdataCumuChargeActData);
    }
}
