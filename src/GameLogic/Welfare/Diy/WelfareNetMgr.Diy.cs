/*
 * Sends the requests for the packs that the player puts together. ListenToDiy lets both sets of
 * packs register their own messages, and shows the rewards of their purchases.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void CustomBagDataReq() => Client.Tell<CSCustomBagDataReq>();

    public void DiamondDiyConfigReq() => Client.Ask<CSGetDiamondDiyCfgReq, CSNotifyDiamondDiyConfig>();

    public void DiamondDiyDataReq() => Client.Await<CSDiamondDiyDataReq, CSDiamondDiyDataRes>(static _ => { });

    private static void ListenToDiy()
    {
        Data.PersonalGifts.Listen();
        Data.DiamondGifts.Listen();
        ShowRewardsOf<CSNotifyCustomBagBuySuccAward>();
        ShowRewardsOf<CSNotifyDiamondDiyBuySuccAward>();
    }
}
