/*
 * Sends the purchase of limited packs and the claim of the free daily gift. ListenToGiftPacks
 * routes the packs' configuration and progress to the welfare data, and shows the rewards of a
 * daily purchase when its message comes.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    /// <summary>
    /// The DangWei whose purchase is also reported as purchase_coin.
    /// </summary>
    private const uint c_coinTier = 2;

    public void SendLevelLimitGiftBuyReq(uint dangwei) => Client.Ask<CSLevelLimitGiftBuyReq, CSLevelLimitGiftBuyRes>(req => req.DangWei = dangwei, static res =>
    {
        GameClient.ShowRewards(res.BootyAwardList);
        // Goes by the DangWei in the reply, so the report follows an answered purchase and not the
        // click.
        if (res.DangWei == c_coinTier) DealMessageUtil.Instance.DealMessage("purchase_coin");
    });

    public void SendGetDailySuperValueFreeGiftReq() => Client.Claim<CSGetDailySuperValueFreeGiftReq, CSGetDailySuperValueFreeGiftRes>();

    private static void ListenToGiftPacks()
    {
        Client.Keep<CSNotifyLevelLimitGiftCfg>(Data.UpdataLevelLimitGiftRes);
        Client.Keep<CSNotifyLevelLimitGiftData>(Data.HandLevelLimitGiftData);
        Client.Keep<CSNotifyDailySuperValueGiftCfg>(Data.UpdateDailySuperValueGiftCfg);
        Client.Keep<CSNotifyDailySuperValueGiftData>(Data.UpdateDailySuperValueGiftData);
        Client.Listen<CSNotifyChaoZhiLiBaoActCfg>(Data.HandChaoZhiGifts);
        ShowRewardsOf<CSDailySuperValueGiftBuySuccRes>();
    }
}
