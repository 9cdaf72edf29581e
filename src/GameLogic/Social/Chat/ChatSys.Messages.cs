using net;

namespace Q9Game;

/// <summary>Sends chat messages, and handles the server's.</summary>
public sealed partial class ChatSys : ILoginData
{
    /// <summary>Messages from before a reconnect. The server sends them again, and they mustn't be listed twice.</summary>
    private readonly List<ChatData> m_beforeReconnect = [];

    private int m_usedFreeChats;

    public CSNotifyGlobalChatCfg GlobalChatCfg { get; private set; } = new();

    /// <summary>How many messages the player can still send to all servers without a horn item.</summary>
    public int FreeGlobalChats => Math.Max(0, GlobalChatCfg.FreeGlobalChatCnt - m_usedFreeChats);

    /// <summary>Whether the server hasn't answered the last message yet. After a reconnect no answer can come any more.</summary>
    public bool IsSending { get; private set; }

    /// <summary>The player whose details are shown.</summary>
    public OtherPlayerData? OtherPlayerData { get; set; }

    private static GameClient Client => GameClient.Instance;

    public override bool OnInit()
    {
        _ = ChatConfigMgr.Instance;
        RichTextCfgHelper.SetCreateLinkParamFunc(static () => new ChatLinkParam());
        Client.Listen<CSChatNotifySpeak>(HandleChatNotifySpeak);
        Client.Listen<CSNotifyDelChatData>(push => RemoveMessages(message => message.roleID == push.RoleID));
        Client.ListenWithCopy<CSNotifyGlobalChatCfg>(push => GlobalChatCfg = push);
        Client.Listen<CSNotifyGlobalChatData>(push =>
        {
            m_usedFreeChats = push.TotalFreeChatCnt;
            Screens.UpdateGlobalChatData();
        });
        return true;
    }

    public void OnLoginData()
    {
        IsSending = false;
        m_beforeReconnect.Clear();
        m_beforeReconnect.AddRange(m_chatDataDic.Values.Concat(m_privateChatDic.Values).SelectMany(static list => list));
    }

    /// <summary>Sends a message. It is listed when the server sends it back.</summary>
    public void SendChatMsgReq(ChatMsgParam param)
    {
        IsSending = true;
        Client.SendRequest<CSChatSpeakReq, CSChatSpeakRes>(
            req =>
            {
                req.ChatType = (byte)param.to.chatType;
                req.Text = param.text;
                req.VoiceID = param.voiceId;
                req.VoiceUrl = param.url;
                req.VoiceTime = param.time;
                if (param.to.IsPrivate)
                    (req.ToRoleID, req.ToWorldID) = (param.to.partner.roleId, param.to.partner.worldID);
            },
            _ =>
            {
                IsSending = false;
                Screens.ClearContentInput(param);
            },
            needShowWaitUI: false,
            onFailed: () => IsSending = false);
    }

    /// <summary>Marks a conversation as read, also on the server.</summary>
    public void RequestSetReadChat(ulong roleID)
    {
        Client.SendOneWay<CSChatIsRead>(req => req.RoleID = roleID);
        GetPrivateChatData(roleID).FindAll(static message => message.IsUnreadWhisper).ForEach(MarkRead);
    }

    public void RequestRoleDetail(ulong roleID, uint worldID, Action<OtherPlayerData>? callBack) =>
        Client.SendRequest<CSRoleDetailReq, CSRoleDetailRes>(req => (req.RoleID, req.WorldID) = (roleID, worldID), reply =>
        {
            var player = OtherPlayerData = new();
            player.ProcessRoleData(reply.RoleData);
            callBack?.Invoke(player);
            GameEvent.Get<IPPTuTengUI>().RefreshPPTTModel(player); // for the opponent in the mode of bumping totems
        });

    public void HandleChatNotifySpeak(CSChatNotifySpeak push)
    {
        if (DataCenterSys.Instance.m_curPlayerData is null)
            return;

        foreach (var item in push.ChatItemData)
        {
            var channel = (CS_CHAT_TYPE)item.ChatType;
            var isCard = item.IsTeamCard == 1;
            var role = item.RoleBaseData;
            if (FriendMgr.Instance.IsInBlackList(role.RoleID) || (isCard && !TeamCardDataMgr.Instance.NotifyCreateTeamCardData(item)))
                continue;

            // Calls for teammates to all servers have a channel of their own.
            if (isCard && channel == CS_CHAT_TYPE.CS_CHAT_GLOBAL)
                channel = CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE;

            var message = new ChatData(channel, item.Time, ChatBaseData.Of(role), item.IsSender == 1 || ActorHelper.IsSelfRoleId(role.RoleID))
            {
                chatText = item.Text, voiceId = item.VoiceID, voiceUrl = item.VoiceUrl, voiceTime = item.VoiceTime,
                isPrivateRead = item.IsRead == 1, teamCardID = isCard ? (uint)item.TeamCardData.TeamCardID : 0,
            };

            var known = m_beforeReconnect.FindIndex(message.IsSameMessage);
            if (known >= 0)
                m_beforeReconnect.RemoveAt(known);
            else
                AddChatData(message);
        }

        Screens.AddChatDetailMsg();
    }
}
