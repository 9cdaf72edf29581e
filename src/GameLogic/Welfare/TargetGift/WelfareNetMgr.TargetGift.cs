/*
 * Buys a target gift by its id and hands pushed gift data to the data manager.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void BuyTargetGiftReq(uint giftId) => Client.Claim<CSBuyTargetGiftReq, CSBuyTargetGiftRes>(req => req.GiftID = giftId);

    private static void ListenToTargetGifts() => Client.ListenWithCopy<CSNotifyTargetGiftData>(Data.UpdateTargetGiftData);
}
