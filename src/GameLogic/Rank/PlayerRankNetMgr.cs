/*
 * Sends requests for leaderboards and likes, and passes what the server sends on to
 * PlayerRankDataMgr, to a callback or to an event. While a leaderboard request is running, further
 * ones wait in m_waiting, and each reply sends the next. Likes and the request for the player's
 * own top rank bypass this queue. Init subscribes to the messages that the server sends unasked.
 */
using net;

namespace Q9Game;

/// <summary>Requests leaderboards, one at a time.</summary>
public sealed class PlayerRankNetMgr : DataCenterModule<PlayerRankNetMgr>
{
    private readonly Queue<Action> m_waiting = [];
    /// <summary>
    /// True from a successful send until the reply, also for a request that didn't wait its turn.
    /// </summary>
    private bool m_isWaitReq;

    private static GameClient Client => GameClient.Instance;

    private static PlayerRankDataMgr Data => PlayerRankDataMgr.Instance;

    public override void Init()
    {
        Client.Listen<CSNotifyCrossSvrRankData>(Data.SetTodayCrossSvrLikeNum);
        Client.ListenWithCopy<CSNotifyConsumeRankActCfg>(static push =>
            Data.SetConsumeRankAwards(CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT, [.. push.RankActBootyCfg]));
        Client.ListenWithCopy<CSNotifyAllSvrConsumeRankActCfg>(static push =>
            Data.SetConsumeRankAwards(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT, [.. push.RankActBootyCfg]));
    }

    /// <summary>
    /// If the flag stayed set without a reply to come, later requests would wait forever.
    /// PlayerRankDataMgr empties the queue on logout.
    /// </summary>
    public override void OnRoleLogout() => m_isWaitReq = false;

    /// <summary>
    /// A request already sent goes on, and its reply is still handled.
    /// </summary>
    public void ClearQueue() => m_waiting.Clear();

    /// <param name="callback">Receives the reply instead of <see cref="PlayerRankDataMgr"/>.</param>
    /// <param name="isWait">True queues the request behind a running one; false sends it at once.</param>
    public void PlayerRankReq(CSRankIDCommonList type, int num, Action<CSGetPlayerRankRes>? callback = null, bool isWait = true)
    {
        // If A is running, B and C wait; the reply to A sends B, and the reply to B sends C.
        if (isWait && m_isWaitReq)
            m_waiting.Enqueue(() => SendRequest(type, num, callback));
        else
            SendRequest(type, num, callback);
    }

    public void ReqGetPlayerRankSelfTopRank(CSRankIDCommonList type, int num) => Client.SendRequest<CSGetPlayerSelfTopRankReq, CSGetPlayerSelfTopRankRes>(
        req => (req.RankTypeID, req.TopCnt) = ((int)type, num), static res => GameEvent.Get<IPlayerRankUI>().UpdatePlayerSelfTopRank(res));

    public void CrossServerPlayerRankLikeReq(CSRankIDCommonList type, ulong roleID) => Client.SendRequest<CSCrossSvrRankLikeReq, CSCrossSvrRankLikeRes>(
        req => (req.RankTypeID, req.LikeRoleID) = ((int)type, roleID),
        res =>
        {
            // The ranks are requested again afterwards because the number of likes is part of
            // their entries.
            GameClient.ShowRewards(res.BootyList);
            PlayerRankReq(type, RankPodium.Places);
        });

    private void SendRequest(CSRankIDCommonList type, int num, Action<CSGetPlayerRankRes>? callback)
    {
        var request = ProtoUtil.BuildCSMsg(Command<CSGetPlayerRankReq>.Id);
        var req = (CSGetPlayerRankReq)request.Body.Find(Command<CSGetPlayerRankReq>.Id)!;
        req.RankTypeID = (int)type;
        req.TopCnt = num;
        // The result of sending becomes the flag, so a failed send doesn't block later requests.
        m_isWaitReq = Client.SendCSMsg(request, Command<CSGetPlayerRankRes>.Id, (result, reply) =>
        {
            // Cleared before next(), which sets it again through SendRequest. The next request
            // leaves before this reply is handled, so a failed reply doesn't hold up the queue,
            // and requests made by the handler line up behind it.
            m_isWaitReq = false;
            if (m_waiting.TryDequeue(out var next))
                next();

            GameClient.WithErrorMessages(callback ?? Data.UpdateRankInfo)(result, reply);
        }, needShowWaitUI: true);

        // Without a connection there will be no reply that sends the next one.
        if (!m_isWaitReq)
            m_waiting.Clear();
    }
}
