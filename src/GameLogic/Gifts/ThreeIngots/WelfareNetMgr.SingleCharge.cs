/*
 * Claims the rewards and feeds SingleChargeActData from two messages: one replaces the tiers and
 * the big prize, the other the record of purchases and claims.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the rewards for certain purchases.</summary>
public sealed partial class WelfareNetMgr
{
    public void SingleChargeAwardReq(int goodId) => Client.Claim<CSSingleChargeAwardReq, CSSingleChargeAwardRes>(req => req.GoodID = goodId);

    public void SingleChargeBigAwardReq() => Client.Claim<CSSingleChargeGetBigPrizeReq, CSSingleChargeGetBigPrizeRes>();

    private static void ListenToSingleCharge()
    {
        // The handlers stay bound to this SingleChargeActData object, so it has to be emptied with
        // Clear, not replaced.
        Client.ListenWithCopy<CSNotifySingleChargeConfig>(Data.SingleChargeActData.UpdateActCfg);
        Client.ListenWithCopy<CSNotifySingleChargeData>(Data.SingleChargeActData.UpdateActData);
    }
}
