using net;

namespace Q9Game;

/// <summary>Messages of the custom packs, whose contents the player chooses.</summary>
public sealed partial class WelfareNetMgr
{
    public void CustomBagDataReq() => Client.SendOneWay<CSCustomBagDataReq>();

    public void DiamondDiyConfigReq() => Client.SendRequest<CSGetDiamondDiyCfgReq, CSNotifyDiamondDiyConfig>();

    public void DiamondDiyDataReq() => Client.SendForListeners<CSDiamondDiyDataReq, CSDiamondDiyDataRes>(static _ => { });

    private static void ListenToDiy()
    {
        Data.PersonalGifts.Listen();
        Data.DiamondGifts.Listen();
        ShowRewardsOf<CSNotifyCustomBagBuySuccAward>();
        ShowRewardsOf<CSNotifyDiamondDiyBuySuccAward>();
        ShowRewardsOf<CSGetDiamondDiyAwardRes>();

        // Tells the player if a choice is refused.
        Client.Listen<CSChangeDiamondDiyRes>(static _ => { });
    }
}
