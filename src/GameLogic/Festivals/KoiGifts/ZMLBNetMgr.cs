/*
 * Carries messages between the server and ZMLBDataMgr. Init registers the handlers for pushes,
 * most of which hand the message to an Update method that stores it and raises the matching UI
 * event. The other methods send a request for a window or page. Replies with rewards show them and
 * raise an event, but do not change the stored data, which is left to the pushes.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the koi gifts. The pack itself is bought in the shop.</summary>
public sealed class ZMLBNetMgr : DataCenterModule<ZMLBNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static ZMLBDataMgr Data => ZMLBDataMgr.Instance;

    private static IZMLBUI Events => GameEvent.Get<IZMLBUI>();

    public override void Init()
    {
        // The two configuration pushes set properties and raise no event, so a page shows them at
        // its next refresh.
        Client.ListenWithCopy<CSWeekendGiftCfgNotify>(static push => Data.WeekendGiftCfg = push);
        Client.ListenWithCopy<CSWeekendFreeGiftCfgNotify>(static push => Data.FreeGifts = [.. push.FreeGiftCfgList]);
        Client.ListenWithCopy<CSWeekendGiftDataNotify>(static push => Data.UpdateZMLBData(push));
        Client.ListenWithCopy<CSWeekendFreeGiftDataNotify>(static push => Data.UpdateZMLBFreeGiftData(push));
        Client.ListenWithCopy<CSWeekendGiftWinnerDataNotify>(static push => Data.UpdateWinnerData(push));
        // Only an int is taken from this message, so plain Listen is enough. Messages that are
        // kept go through ListenWithCopy.
        Client.Listen<CSWeekendGiftBuyTotalNum>(static push => Data.UpdateTotalNum(push.TotalBuyNum));
        Client.ListenWithCopy<CSWeekendGiftBuyGiftNotify>(NotifyWeekendGiftBuy);
    }

    /// <param name="choices">BootyID by GiftID.</param>
    public void WeekendGiftSetGiftReq(Dictionary<int, int> choices) => Client.SendRequest<CSWeekendGiftSetGiftReq, CSWeekendGiftSetGiftRes>(req =>
    {
        // All choices go out in one request. No reply handler is given, so the saved choices
        // change only when a CSWeekendGiftDataNotify arrives.
        foreach (var (gift, booty) in choices)
            req.GiftContentList.Add(new() { GiftID = gift, BootyID = booty });
    });

    /// <summary>Requests a page of the purchases.</summary>
    /// <param name="index">The last purchase of the page, counted from the first one ever. Only its low byte is sent.</param>
    public void WeekendGiftBuyInfoListReq(int index) => Client.SendRequest<CSWeekendGiftBuyInfoListReq, CSWeekendGiftBuyInfoListRes>(
        req => req.Index = (byte)index,
        static res => Data.UpdateBuyInfoList(ProtoUtil.Copy(res)!));

    /// <summary>
    /// GetPrize makes the koi page refresh, but GetAwardTime changes only with the next
    /// CSWeekendGiftWinnerDataNotify.
    /// </summary>
    public void WeekendGiftGetPrizeReq() => Client.SendRequest<CSWeekendGiftGetPrizeReq, CSWeekendGiftGetPrizeRes>(onReply: static res =>
    {
        Events.GetPrize();
        GameClient.ShowRewards(res.BootyAwardList);
    });

    /// <summary>
    /// The request names no day. The times of earlier claims are replaced only by
    /// CSWeekendFreeGiftDataNotify, not by this reply.
    /// </summary>
    public void WeekendGiftGetFreeAwardReq() => Client.SendRequest<CSWeekendFreeGiftGetAwardReq, CSWeekendFreeGiftGetAwardRes>(onReply: static res =>
    {
        GameClient.ShowRewards(res.BootyAwardList);
        Events.UpdateWeekendFreeGiftData();
    });

    private static void NotifyWeekendGiftBuy(CSWeekendGiftBuyGiftNotify push)
    {
        GameClient.ShowRewards(push.BootyAwardList);
        Events.UpdateBuyResult();
    }
}
