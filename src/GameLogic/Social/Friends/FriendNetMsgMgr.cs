/*
 * Connects the friend features with the server. Init registers the handlers for messages that can
 * arrive without a request or that answer a one-way request; they mostly go to FriendMgr, which
 * stores the data. Requests sent with SendRequest deal with their reply on the spot, often just
 * with a tip. Those sent with SendForListeners leave it to a registered handler. Init has to run
 * before the first request, and FriendMgr.OnInit takes care of that.
 */
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Sends requests about friends and blocked players, and passes the replies on.</summary>
public sealed class FriendNetMsgMgr : Singleton<FriendNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static FriendMgr Friends => FriendMgr.Instance;

    public void Init()
    {
        Client.Listen<CSFriendDataRes>(Friends.UpdateFriendData);
        Client.Listen<CSFriendRecommendRes>(Friends.UpdateFriendReCommend);
        Client.Listen<CSFriendTiLiListRes>(Friends.UpdateFriendTiLiList);
        Client.Listen<CSFriendApplyListRes>(Friends.UpdateFriendApplyList);
        Client.Listen<CSQueryBlackListDataRes>(Friends.UpdateFriendBlackList);
        // Covers both directions: the player removed a friend, or a friend removed the player.
        Client.Listen<CSFriendDelRes>(OnFriendLost);
        ListenEvenIfRefused<CSRefreshOnlineListRes>(Friends.UpdateOnlinePlayerList);
        // The applicant is taken off the list even if the server refuses, for example an
        // acceptance. Otherwise he would stay there with buttons that lead to the same refusal.
        ListenEvenIfRefused<CSFriendApplyProcRes>(static res => Friends.DelFriendApplyList(res.RoleID));
        Client.Listen<CSFriendInviteDataRes>(static res => GameEvent.Get<ITeamLogic>().UpdateFriendInviteData(res));
    }

    public void FriendDataReq() => Client.SendOneWay<CSFriendDataReq>();

    public void FriendReCommendReq() => Client.SendOneWay<CSFriendRecommendReq>();

    public void FriendTiLiListReq() => Client.SendOneWay<CSFriendTiLiListReq>();

    public void FriendApplyListReq() => Client.SendOneWay<CSFriendApplyListReq>();

    public void FriendBlackListReq() => Client.SendOneWay<CSQueryBlackListDataReq>();

    /// <param name="yijian">1 sends a gift to all friends ("with one click"), 0 only to this one.</param>
    public void FriendSendTiliReq(ulong roleID, byte yijian, uint worldID) => Client.SendRequest<CSFriendSendTiLiReq, CSFriendSendTiLiRes>(
        req =>
        {
            req.IsOneClick = yijian;
            req.RoleID = roleID;
            req.WorldID = worldID;
        },
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FRIEND_SENDSTMA_SUCC));

    /// <param name="onekey">
    /// 0 claims this friend's gift, 1 as many as the daily limit allows. The list is then requested again: only the server knows which.
    /// </param>
    public void FriendGetTiliReq(ulong roleId, byte onekey, uint worldID) => Client.SendRequest<CSFriendGetTiLiReq, CSFriendGetTiLiRes>(
        req =>
        {
            req.IsOneClick = onekey;
            req.RoleID = roleId;
            req.WorldID = worldID;
        },
        res =>
        {
            // No single giver is named after claiming with one click, so the list is requested
            // again. Otherwise only the giver named in the reply is removed.
            if (res.GetedRoleID == 0)
                FriendTiLiListReq();
            else
                Friends.DelFriendTiList(res.GetedRoleID);

            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FRIEND_GETSTMA_SUCC);
        });

    public void FriendAddReq(ulong roleId, uint worldID) => Client.SendRequest<CSFriendApplyReq, CSFriendApplyRes>(
        req => (req.ApplyRoleID, req.ApplyWorldID) = (roleId, worldID), static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FRIEND_ADD_FRIEND_REQUEST_SUCC));

    /// <summary>
    /// The reply goes to the handler from Init, which removes the applicant for an acceptance as
    /// well as for a refusal.
    /// </summary>
    public void HandleFriendAddReq(ulong roleId, ApplyProcEnum proType, uint worldID) => Client.SendForListeners<CSFriendApplyProcReq, CSFriendApplyProcRes>(
        req =>
        {
            req.Proc = (byte)proType;
            req.RoleID = roleId;
            req.WorldID = worldID;
        });

    /// <summary>
    /// The friend stays in the list until CSFriendDelRes arrives and OnFriendLost removes him.
    /// </summary>
    public void FriendDelReq(ulong roleId, uint worldID) => Client.SendOneWay<CSFriendDelReq>(req => (req.DelRoleID, req.DelWorldID) = (roleId, worldID));

    /// <summary>
    /// The reply only brings up a tip. The list of blocked players changes when a
    /// CSQueryBlackListDataRes arrives.
    /// </summary>
    public void SetFriendBlackReq(ulong roleID, uint worldID) => Client.SendRequest<CSAddBlackListReq, CSAddBlackListRes>(
        req => (req.RoleID, req.WorldID) = (roleID, worldID), static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FRIEND_ADD_BLACK));

    public void FriendDelBlackReq(ulong roleId, uint worldID) =>
        Client.SendRequest<CSDelBlackListReq, CSDelBlackListRes>(req => (req.RoleID, req.WorldID) = (roleId, worldID));

    /// <summary>
    /// The result isn't stored in FriendMgr. It goes straight to the open window with the event, so
    /// the recommended players are kept.
    /// </summary>
    public void FriendSearchReq(string serchName) => Client.SendRequest<CSFriendSearchReq, CSFriendSearchRes>(
        req => req.Name = serchName, static res => GameEvent.Get<IFriendUI>().UpdateSearchData(ContactsData.ListOf(res.SearchList)));

    public void FriendInviteDataReq(uint levelId) => Client.SendOneWay<CSFriendInviteDataReq>(req => req.LevelID = (int)levelId);

    /// <summary>
    /// The reply reaches FriendMgr.UpdateOnlinePlayerList, which replaces the whole list and
    /// informs the team logic.
    /// </summary>
    public void FriendOnlineListReq(uint levelId) => Client.SendOneWay<CSRefreshOnlineListReq>(req => req.LevelID = (int)levelId);

    /// <summary>Sets whether the player gets no invitations to teams. <see cref="TeamSys"/> handles the reply.</summary>
    public void SetNotAcceptInviteReq(bool notAccept) =>
        Client.SendForListeners<CSSetNotAcceptInviteReq, CSSetNotAcceptInviteRes>(req => req.IsSetAccept = (byte)(notAccept ? 0 : 1));

    /// <summary>Registers a handler that gets a reply even if it contains a refusal, which is shown to the player first.</summary>
    private static void ListenEvenIfRefused<T>(Action<T> handler) where T : ProtoBaseMessage, IReply =>
        Client.RegCmdHandle(Command<T>.Id, (result, msg) =>
        {
            // After such an error there is no reply to read, so the handler isn't called.
            if (ZorUtil.CheckHaveError(result, msg, typeof(T)))
                return;

            var reply = (T)msg!.Body.Find(Command<T>.Id)!;
            // Any value but 0 is a refusal. There is no return here, because the handler has to
            // run in both cases.
            if (reply.Result.Ret != 0)
                UISys.Mgr.ShowTipMsg(reply.Result);

            handler(reply);
        });

    private static void OnFriendLost(CSFriendDelRes res)
    {
        // Removing the friend also yields his name, which can't be looked up afterwards. It is
        // empty if he wasn't in the list, and then there is no tip.
        var name = Friends.DelFriendData(res.DelFriendID);
        // The tip is only for a removal by the other player, which this player would otherwise not
        // notice.
        if (res.IsPassive == 1 && name.Length > 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FRIEND_DELETE_SUCC, name);
    }
}
