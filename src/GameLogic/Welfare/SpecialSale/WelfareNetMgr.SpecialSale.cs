/*
 * Sends the purchase of the special sale gift and passes the sale's pushes to the data manager.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void SendSpecialSaleGiftBuyReq() => Client.Claim<CSResSpecialSaleBuyReq, CSResSpecialSaleBuyRes>();

    private static void ListenToSpecialSale() => Client.Keep<CSNotifyResSpecialSaleData>(Data.UpdateSpecialSaleData);
}
