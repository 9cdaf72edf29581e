/*
 * Holds the player lists that the server sends. OnInit registers the handlers of FriendNetMsgMgr,
 * OnLoginData requests the lists, and the replies come back to the Update methods here. These
 * merge the entries by roleId, and most then call NotifyChanged, which refreshes the red dots and
 * the friend window. Recommended and online players raise events of their own instead. The lists
 * are cleared and refilled in place, so a caller of GetFriendData or GetFindData holds a list that
 * changes with the next reply.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The lists of friends, their stamina gifts, applicants and blocked players, as the server sends them.</summary>
public sealed class FriendMgr : BaseLogicSys<FriendMgr>, ILoginData
{
    private readonly List<ContactsData> m_friendDataList = [], m_friendTiLiList = [], m_friendApplyDataList = [], m_blackFriendList = [];
    private readonly List<ContactsData> m_recommendFriendList = [], m_onlinePlayerList = [];

    /// <summary>
    /// Like todayGetLitiVal, this is taken from CSFriendDataRes and reset on logout. Nothing is
    /// counted here when a gift is sent or claimed.
    /// </summary>
    public uint todaySendCount { get; private set; }

    /// <summary>Number of gifts claimed today.</summary>
    public uint todayGetLitiVal { get; private set; }

    private static FriendNetMsgMgr Net => FriendNetMsgMgr.Instance;

    public override bool OnInit()
    {
        Net.Init();
        return true;
    }

    public void OnLoginData()
    {
        Net.FriendDataReq();
        Net.FriendReCommendReq();
        Net.FriendTiLiListReq();
        Net.FriendApplyListReq();
        Net.FriendBlackListReq();
    }

    public override void OnRoleLogout()
    {
        // Without this, the next role to log in would see the lists of the previous one until its
        // own replies arrive.
        todaySendCount = todayGetLitiVal = 0;
        foreach (var list in new[] { m_friendDataList, m_friendTiLiList, m_friendApplyDataList, m_blackFriendList, m_recommendFriendList, m_onlinePlayerList })
            list.Clear();
    }

    public List<ContactsData> GetFriendData(FriendUITabType tabType) => tabType switch
    {
        FriendUITabType.WXFriend => [],
        FriendUITabType.GetTili => m_friendTiLiList,
        FriendUITabType.ApplyList => m_friendApplyDataList,
        FriendUITabType.BlankFriend => m_blackFriendList,
        FriendUITabType.OnlinePlayer => m_onlinePlayerList,
        _ => m_friendDataList,
    };

    public List<ContactsData> GetFindData() => m_recommendFriendList;

    public int GetFriendCnt() => m_friendDataList.Count;

    public int GetBlackFriendCnt() => m_blackFriendList.Count;

    /// <summary>
    /// Counts the friends who can still get a gift today, not the gifts. The player's own daily
    /// limit isn't considered.
    /// </summary>
    public int CanSendTiLiCnt() => m_friendDataList.Count(static friend => friend.sendCnt < FriendCfgMgr.Instance.GetMaxSendTiLiCnt());

    public bool IsFriend(ulong roleID) => m_friendDataList.Exists(friend => friend.roleId == roleID);

    public bool IsInBlackList(ulong roleID) => m_blackFriendList.Exists(blocked => blocked.roleId == roleID);

    public void UpdateFriendData(CSFriendDataRes res)
    {
        // If IsAll isn't 1, the reply holds only some friends, and those it doesn't mention stay
        // as they are.
        MergeEntries(m_friendDataList, ContactsData.ListOf(res.FriendData), res.IsAll == 1);
        m_friendDataList.RemoveAll(static friend => friend.roleId == 0);
        // Comparing b with a sorts in descending order: online friends first, then by fighting
        // power, then by level. An offline friend with 9000 comes after an online one with 100.
        m_friendDataList.Sort(static (a, b) => (b.isOnline, b.fightVal, b.level).CompareTo((a.isOnline, a.fightVal, a.level)));
        todaySendCount = res.SendTotalCnt;
        todayGetLitiVal = res.GetTiLiVal;
        NotifyChanged();
    }

    public void UpdateFriendTiLiList(CSFriendTiLiListRes res)
    {
        MergeEntries(m_friendTiLiList, res.FriendList.Select(static giver => new ContactsData(giver)), res.IsAll == 1);
        // Ascending, so the players with the fewest gifts to claim come first.
        m_friendTiLiList.Sort(static (a, b) => a.sendCnt.CompareTo(b.sendCnt));
        NotifyChanged();
    }

    public void UpdateFriendApplyList(CSFriendApplyListRes res)
    {
        MergeEntries(m_friendApplyDataList, ContactsData.ListOf(res.ApplyList), res.IsAll == 1);
        NotifyChanged();
    }

    public void UpdateFriendBlackList(CSQueryBlackListDataRes res)
    {
        MergeEntries(m_blackFriendList, ContactsData.ListOf(res.BlackList), isAll: true);
        // Called after the merge, so that the chat already finds the new list when it asks
        // IsInBlackList.
        ChatSys.Instance.UpdateChatNotifyOnBlackUpdate();
        NotifyChanged();
    }

    public void UpdateFriendReCommend(CSFriendRecommendRes res)
    {
        // The player himself is left out, since he can't be his own friend.
        var players = ContactsData.ListOf(res.RecommendFriendList).Where(static player => !ActorHelper.IsSelfRoleId(player.roleId));
        MergeEntries(m_recommendFriendList, players, isAll: true);
        GameEvent.Get<IFriendUI>().UpdateRecommonFriend();
    }

    public void UpdateOnlinePlayerList(CSRefreshOnlineListRes res)
    {
        MergeEntries(m_onlinePlayerList, ContactsData.ListOf(res.OnlineList), isAll: true);
        GameEvent.Get<ITeamLogic>().OnOnlinePlayerChange();
    }

    /// <returns>The friend's name; empty if he wasn't in the list.</returns>
    public string DelFriendData(ulong roleID) => Remove(m_friendDataList, roleID);

    public void DelFriendTiList(ulong roleID) => Remove(m_friendTiLiList, roleID);

    public void DelFriendApplyList(ulong roleID) => Remove(m_friendApplyDataList, roleID);

    /// <summary>Updates the red dots of the friend window, and returns whether there is any.</summary>
    /// <param name="bSendMsg">Whether the button that opens the window is refreshed, too.</param>
    public bool CheckAllRedNote(bool bSendMsg)
    {
        var config = FriendCfgMgr.Instance;
        var hasApplicants = m_friendApplyDataList.Count > 0;
        // Gifts only count if they can be claimed: with a limit of 10 and 10 claimed today, the
        // dot stays off however many are waiting. A missing limit of 0 turns it off, too.
        var hasGifts = m_friendTiLiList.Count > 0 && config.GetSendTiLiVal() > 0 && todayGetLitiVal < config.GetMaxGetTiLi();
        GameEvent.Get<IFriendUI>().UpdateApplyRedNote(hasApplicants);
        GameEvent.Get<IFriendUI>().UpdateGetTiLiRedNote(hasGifts);
        if (bSendMsg)
            GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_FIREND);

        return hasApplicants || hasGifts;
    }

    /// <summary>
    /// Puts entries into a list that holds each roleId once. A known player is replaced at his
    /// place, a new one is added at the end. With A and B in the list, the entries B and C give A,
    /// the new B, and C; if isAll is set, only B and C remain.
    /// </summary>
    private static void MergeEntries(List<ContactsData> list, IEnumerable<ContactsData> entries, bool isAll)
    {
        if (isAll)
            list.Clear();

        foreach (var entry in entries)
        {
            var known = list.FindIndex(other => other.roleId == entry.roleId);
            if (known < 0)
                list.Add(entry);
            else
                list[known] = entry;
        }
    }

    /// <summary>
    /// An unknown roleID changes nothing and raises no event, so a repeated reply does no harm.
    /// </summary>
    private string Remove(List<ContactsData> list, ulong roleID)
    {
        if (list.Find(other => other.roleId == roleID) is not { } entry)
            return "";

        list.Remove(entry);
        NotifyChanged();
        return entry.roleName;
    }

    private void NotifyChanged()
    {
        // The red dots of the window and of the button that opens it come first, then the event
        // for the lists.
        CheckAllRedNote(bSendMsg: true);
        GameEvent.Get<IFriendUI>().UpdateFriendData();
    }
}
