using net;
using ResDef;

namespace Q9Game;

/// <summary>A participant of the chat.</summary>
public readonly record struct ChatBaseData(ulong roleId, string roleName, uint worldID, RoleBodyType bodyType, PlayerHeadInfo? Head = null, uint titleID = 0)
{
    public static ChatBaseData Of(CSRoleBaseShowData role)
    {
        var head = PlayerHeadInfo.Of(role.Head, role.HeadSex, role.HeadFrame, role.HeadURL);
        head.ChatFrameID = role.ChatFrame;
        return new(role.RoleID, role.RoleName, role.WorldID, (RoleBodyType)role.BodyType, head, role.TitleID);
    }

    public static ChatBaseData Of(CSMiniRoleBaseShowData role) => Of(new CSRoleBaseShowData
    {
        RoleID = role.RoleID, RoleName = role.RoleName, WorldID = role.WorldID, BodyType = (byte)role.BodyType, TitleID = role.TitleID,
        Head = role.Head, HeadSex = role.HeadSex, HeadURL = role.HeadURL, HeadFrame = role.HeadFrame, ChatFrame = role.ChatFrame,
    });

    /// <summary>The player himself. His head info is shared, so it follows later changes.</summary>
    public static ChatBaseData Of(PlayerData player) => new(player.roleid, player.roleName, player.WorldID, player.BodyType, player.HeadInfo, player.TitleID);

    public void ShowOn(PlayerHeadItem item) => item.SetValue(Head ?? new(), bodyType);
}

/// <summary>A chat channel; in a private one, also the partner.</summary>
public readonly record struct ChatShowData(CS_CHAT_TYPE chatType, ChatBaseData partner = default)
{
    /// <summary>Whether its page shows the list of conversations.</summary>
    public bool IsPrivate => ChatSys.ChatChannelIsPrivate(chatType);

    /// <summary>Whether it is a conversation with one player. Not simply the opposite of a public channel, because of the system's channel.</summary>
    public bool IsConversation => chatType is CS_CHAT_TYPE.CS_CHAT_PRIATE or CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE;

    /// <summary>The key under which <see cref="ChatSys"/> counts its unread messages.</summary>
    public ulong UnreadKey => chatType switch
    {
        CS_CHAT_TYPE.CS_CHAT_WORLD => ChatSys.WorldKey,
        CS_CHAT_TYPE.CS_CHAT_GLOBAL => ChatSys.GlobalKey,
        CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE => ChatSys.NoticeKey,
        _ => partner.roleId == 0 ? ulong.MaxValue : partner.roleId,
    };

    public string ChannelName => G.R(chatType switch
    {
        CS_CHAT_TYPE.CS_CHAT_WORLD => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_DETAIL,
        CS_CHAT_TYPE.CS_CHAT_GLOBAL or CS_CHAT_TYPE.CS_CHAT_SYSTEM => TextDefine.ID_LABLE_CHAT_CHANNAL_GLOBAL_WEB,
        CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE => TextDefine.ID_LABEL_CHAT_TEAMS,
        _ => TextDefine.ID_LABEL_CHAT_WHISPER,
    });
}

/// <summary>A chat message with its sender.</summary>
/// <param name="other">The sender; for the player's own private messages, the recipient.</param>
public sealed class ChatData(CS_CHAT_TYPE channel, uint sentAt, ChatBaseData other, bool isOwn)
{
    public readonly CS_CHAT_TYPE chatType = channel;
    public readonly uint time = sentAt;
    public readonly bool isSelfSend = isOwn;
    public readonly ChatBaseData senderData = isOwn && DataCenterSys.Instance.m_curPlayerData is { } player ? ChatBaseData.Of(player) : other;
    public string chatText = "", voiceId = "", voiceUrl = "";

    /// <summary>Text of a notice without a sender, which is centred in the list.</summary>
    public string centerContent = "";

    /// <summary>Seconds of the voice message; 0 for a text.</summary>
    public int voiceTime;

    /// <summary>Id of the red packet's kind; 0 for other messages.</summary>
    public int redBagId;

    /// <summary>Id of the red packet itself.</summary>
    public uint redBagGid;

    /// <summary>Id of the call for teammates; 0 for other messages.</summary>
    public uint teamCardID;
    public bool isPrivateRead;

    /// <summary>The channel or conversation that contains it.</summary>
    public ChatShowData Channel { get; } = new(channel, other);

    public ulong roleID => Channel.partner.roleId;

    public bool IsEmpty => chatText.Length == 0 && centerContent.Length == 0 && redBagId == 0 && teamCardID == 0;

    public bool IsUnreadWhisper => Channel.IsConversation && !isSelfSend && !isPrivateRead;

    public bool IsSameMessage(ChatData other) =>
        (chatType, time, roleID, isSelfSend, chatText, voiceId, teamCardID)
        == (other.chatType, other.time, other.roleID, other.isSelfSend, other.chatText, other.voiceId, other.teamCardID);
}

/// <summary>A message that the player sends.</summary>
/// <param name="time">Seconds of a voice message; 0 for a text.</param>
public readonly record struct ChatMsgParam(ChatShowData to, string text, string voiceId = "", string url = "", int time = 0);
