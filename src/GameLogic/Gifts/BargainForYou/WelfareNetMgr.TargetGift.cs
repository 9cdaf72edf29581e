using net;

namespace Q9Game;

/// <summary>Messages of the target gifts ("A bargain for you").</summary>
public sealed partial class WelfareNetMgr
{
    public void BuyTargetGiftReq(uint giftId) => Client.Claim<CSBuyTargetGiftReq, CSBuyTargetGiftRes>(req => req.GiftID = giftId);

    private static void ListenToTargetGifts() => Client.ListenWithCopy<CSNotifyTargetGiftData>(Data.UpdateTargetGiftData);
}
