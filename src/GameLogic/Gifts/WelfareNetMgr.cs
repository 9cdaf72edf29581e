/*
 * Connects the server's welfare messages with the data and the UI. Init calls one ListenTo method
 * per activity, and these hand what arrives to WelfareDataMgr, whose update methods raise the
 * IWelfareUI events that pages refresh on. Requests run the other way, from the pages to the
 * server.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the welfare activities, each in a part of its own. After a claim, the server sends the new state by itself.</summary>
public sealed partial class WelfareNetMgr : DataCenterModule<WelfareNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    private static IWelfareUI Event => GameEvent.Get<IWelfareUI>();

    /// <summary>
    /// A listener that isn't registered from here gets no messages, so a new activity needs its
    /// call in this list.
    /// </summary>
    public override void Init()
    {
        ListenToSignIn();
        ListenToFestival();
        ListenToFunds();
        ListenToFirstCharge();
        ListenToTotals();
        ListenToLianXuCharge();
        ListenToSuccessiveCharge();
        ListenToGiftPacks();
        ListenToIslandGift();
        ListenToMergeServer();
        ListenToCommunity();
        ListenToTargetGifts();
        ListenToSpecialSale();
        ListenToLuckyWeek();
        ListenToDiy();
        ListenToSingleCharge();
        ListenToFullRice();
        // These two activities register the handlers for their messages themselves.
        Data.AstrologyActData.RegisterHandlers();
        Data.FreeBuyActData.RegisterHandlers();
        ListenToCarnival();
        ShowRewardsOf<CSNotifyChargeBooty>();
    }

    /// <summary>
    /// The reply is passed on as an event together with its activity type, so that a listener can
    /// tell whose opening time it is.
    /// </summary>
    public void ReqGetActiveNextOpenTime(int activityType) => Client.SendRequest<CSGetActivityNextOpenTimeReq, CSGetActivityNextOpenTimeRes>(
        req => req.ActivityType = activityType, static res => Event.UpdateActiveNextOpenTime(res.ActivityType, res.OpenTime));

    /// <summary>
    /// For pushes that only need their rewards shown; nothing is stored.
    /// </summary>
    private static void ShowRewardsOf<T>() where T : ProtoBase.ProtoBaseMessage, IRewardReply =>
        Client.Listen<T>(static push => GameClient.ShowRewards(push.Rewards));
}
