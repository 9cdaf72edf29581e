/*
 * Sends the requests for limited packs and the free daily gift, and hands the server's messages to
 * WelfareDataMgr. The purchase reply shows rewards but leaves the bought counts alone; those
 * change with the next data message.
 */
using net;

namespace Q9Game;

/// <summary>Messages of gift packs and daily gifts.</summary>
public sealed partial class WelfareNetMgr
{
    /// <summary>Tier of the pack with gold, whose purchase is reported to the statistics.</summary>
    private const uint c_coinTier = 2;

    public void SendLevelLimitGiftBuyReq(uint dangwei) =>
        Client.SendRequest<CSLevelLimitGiftBuyReq, CSLevelLimitGiftBuyRes>(req => req.DangWei = dangwei, static res =>
        {
            GameClient.ShowRewards(res.BootyAwardList);
            // The static lambda can't capture dangwei, so the tier is read from the reply.
            if (res.DangWei == c_coinTier)
                DealMessageUtil.Instance.DealMessage("purchase_coin");
        });

    public void SendGetDailySuperValueFreeGiftReq() => Client.Claim<CSGetDailySuperValueFreeGiftReq, CSGetDailySuperValueFreeGiftRes>();

    private static void ListenToGiftPacks()
    {
        Client.ListenWithCopy<CSNotifyLevelLimitGiftCfg>(Data.UpdataLevelLimitGiftRes);
        Client.ListenWithCopy<CSNotifyLevelLimitGiftData>(Data.HandLevelLimitGiftData);
        Client.ListenWithCopy<CSNotifyDailySuperValueGiftCfg>(Data.UpdateDailySuperValueGiftCfg);
        Client.ListenWithCopy<CSNotifyDailySuperValueGiftData>(Data.UpdateDailySuperValueGiftData);
        // The handler copies the ids into its own array, so this message needn't outlive the call.
        Client.Listen<CSNotifyChaoZhiLiBaoActCfg>(Data.HandChaoZhiGifts);
        // The daily pack for money isn't bought by a request of this class, so its rewards are
        // shown when this message arrives.
        ShowRewardsOf<CSDailySuperValueGiftBuySuccRes>();
    }
}
