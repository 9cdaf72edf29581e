using net;

namespace Q9Game;

/// <summary>All chat messages since the login, by channel and by conversation, and the unread ones.</summary>
public sealed partial class ChatSys : BaseLogicSys<ChatSys>
{
    /// <summary>Keys of the public channels' unread messages. All other keys are role ids.</summary>
    public const ulong WorldKey = 0, GlobalKey = 1, NoticeKey = 2;

    /// <summary>Most messages that are stored of each public channel, and for the home screen: the newest, and 60 before it.</summary>
    private const int c_maxKept = 61;

    private readonly Dictionary<CS_CHAT_TYPE, List<ChatData>> m_chatDataDic = [];
    private readonly Dictionary<ulong, List<ChatData>> m_privateChatDic = [], m_unReadChatDic = [];
    private readonly List<ChatData> m_realtimeChatList = [];

    private static IChatUI Screens => GameEvent.Get<IChatUI>();

    public static bool ChatChannelIsPrivate(CS_CHAT_TYPE type) =>
        type is not (CS_CHAT_TYPE.CS_CHAT_WORLD or CS_CHAT_TYPE.CS_CHAT_GLOBAL or CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE);

    public override void OnRoleLogout()
    {
        m_chatDataDic.Clear();
        m_privateChatDic.Clear();
        m_unReadChatDic.Clear();
        m_realtimeChatList.Clear();
        ChatVoiceMgr.Instance.OnRoleLogout();
    }

    public List<ChatData> GetHomePageChatData() => m_realtimeChatList;

    public List<ChatData> GetChatData(CS_CHAT_TYPE type) => WithoutEmpty(m_chatDataDic.GetValueOrDefault(type));

    public List<ChatData> GetPrivateChatData(ulong roleId) => WithoutEmpty(m_privateChatDic.GetValueOrDefault(roleId));

    public List<ChatData> GetChatData(ChatShowData place) => place.IsConversation ? GetPrivateChatData(place.partner.roleId) : GetChatData(place.chatType);

    /// <summary>Returns the last message of each conversation, newest first.</summary>
    public List<ChatData> GetPrivateChannalListData() =>
        [.. m_privateChatDic.Values.Select(static talk => talk[^1]).OrderByDescending(static last => last.time)];

    /// <summary>Returns the latest conversation, which is shown when the private channel opens.</summary>
    public ChatShowData GetCurrPrivateShowData() => GetPrivateChannalListData().FirstOrDefault()?.Channel ?? new(CS_CHAT_TYPE.CS_CHAT_PRIATE);

    public int UnReadCount(ulong key) => m_unReadChatDic.GetValueOrDefault(key)?.Count ?? 0;

    public int UnAllPrivateReadCount() => m_privateChatDic.Keys.Sum(UnReadCount);

    public void RemoveUnRead(ulong key) => m_unReadChatDic.Remove(key);

    public void MarkRead(ChatData message)
    {
        message.isPrivateRead = true;
        if (m_unReadChatDic.GetValueOrDefault(message.Channel.UnreadKey)?.Remove(message) == true)
            Screens.FreshUnRrad();
    }

    /// <summary>Adds an empty conversation, unless the player has blocked the partner: then he is told so.</summary>
    public void CreatePrivateChatChannal(ChatBaseData partner, CS_CHAT_TYPE chatType)
    {
        if (FriendMgr.Instance.IsInBlackList(partner.roleId))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_ISBLACK_NOW);
        else
            m_privateChatDic.TryAdd(partner.roleId, [new(chatType, 0, partner, isOwn: false)]);
    }

    /// <summary>Deletes a conversation. The home screen then shows no message until the next one comes.</summary>
    public void RemovePrivateChatChannal(ulong roleID)
    {
        GameClient.Instance.SendRequest<CSChatDelReq, CSChatDelRes>(req => req.RoleID = roleID);
        m_realtimeChatList.Clear();
        RemoveMessages(message => message.roleID == roleID && message.Channel.IsPrivate);
    }

    public void UpdateChatNotifyOnBlackUpdate() => RemoveMessages(static message => FriendMgr.Instance.IsInBlackList(message.roleID));

    /// <summary>Adds a message in order of time, unless its sender is blocked. Notices have no sender, and are never unread.</summary>
    public void AddChatData(ChatData message)
    {
        if (message.centerContent.Length == 0 && FriendMgr.Instance.IsInBlackList(message.roleID))
            return;

        var isConversation = message.Channel.IsConversation;
        if (message.centerContent.Length == 0)
        {
            if (!message.isSelfSend && !(isConversation && message.isPrivateRead))
                GetOrAddList(m_unReadChatDic, message.Channel.UnreadKey).Add(message);

            InsertMessage(m_realtimeChatList, message, c_maxKept);
        }

        if (isConversation)
        {
            InsertMessage(GetOrAddList(m_privateChatDic, message.roleID), message, int.MaxValue);
            Screens.OnPrivateDataChange();
        }
        else if (InsertMessage(GetOrAddList(m_chatDataDic, message.chatType), message, c_maxKept) is { } dropped)
        {
            TeamCardDataMgr.Instance.DelTeamCardData(dropped.teamCardID);
        }
    }

    private static List<ChatData> WithoutEmpty(List<ChatData>? messages) => messages?.FindAll(static message => !message.IsEmpty) ?? [];

    private static List<ChatData> GetOrAddList<TKey>(Dictionary<TKey, List<ChatData>> lists, TKey key) where TKey : notnull =>
        lists.TryGetValue(key, out var list) ? list : lists[key] = [];

    /// <returns>The oldest message, if it was removed to keep the limit.</returns>
    private static ChatData? InsertMessage(List<ChatData> list, ChatData message, int most)
    {
        list.Insert(list.FindLastIndex(earlier => earlier.time <= message.time) + 1, message);
        if (list.Count <= most)
            return null;

        var oldest = list[0];
        list.RemoveAt(0);
        return oldest;
    }

    private void RemoveMessages(Predicate<ChatData> isMeant)
    {
        IEnumerable<List<ChatData>> lists = [.. m_chatDataDic.Values, .. m_privateChatDic.Values, .. m_unReadChatDic.Values, m_realtimeChatList];
        foreach (var list in lists)
            list.RemoveAll(isMeant);

        foreach (var (roleId, talk) in m_privateChatDic)
        {
            if (talk.Count == 0)
                m_privateChatDic.Remove(roleId);
        }

        Screens.AddChatDetailMsg();
    }
}
