/*
 * Buys the special sale's pack and, on the reply, closes the window before it shows the rewards.
 * The stored sale changes only through the server's notification.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the special sale.</summary>
public sealed partial class WelfareNetMgr
{
    public void SendSpecialSaleGiftBuyReq() => Client.SendRequest<CSResSpecialSaleBuyReq, CSResSpecialSaleBuyRes>(onReply: static res =>
    {
        UISys.Mgr.GetWindow<SpecialSaleGiftUI>()?.Close();
        GameClient.ShowRewards(res.BootyAwardList);
    });

    private static void ListenToSpecialSale() => Client.ListenWithCopy<CSNotifyResSpecialSaleData>(Data.UpdateSpecialSaleData);
}
