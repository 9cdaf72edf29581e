using net;
using ResDef;

namespace Q9Game;

/// <summary>Somebody who takes part in the chat.</summary>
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

    /// <summary>His head follows what he wears from now on.</summary>
    public static ChatBaseData Of(PlayerData player) => new(player.roleid, player.roleName, player.WorldID, player.BodyType, player.HeadInfo, player.TitleID);

    public void ShowOn(PlayerHeadItem item) => item.SetValue(Head ?? new(), bodyType);
}

/// <summary>A channel, and in a private one the partner.</summary>
public readonly record struct ChatShowData(CS_CHAT_TYPE chatType, ChatBaseData partner = default)
{
    /// <summary>Its page lists the conversations at the side.</summary>
    public bool IsPrivate => ChatSys.ChatChannelIsPrivate(chatType);

    /// <summary>The system's channel is no public one, and no conversation either.</summary>
    public bool IsConversation => chatType is CS_CHAT_TYPE.CS_CHAT_PRIATE or CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE;

    /// <summary>Under which its unread messages are counted.</summary>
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

/// <summary>A message in the chat, and who wrote it.</summary>
/// <param name="other">Who said it; of the player's own private ones, to whom.</param>
public sealed class ChatData(CS_CHAT_TYPE channel, uint sentAt, ChatBaseData other, bool isOwn)
{
    public readonly CS_CHAT_TYPE chatType = channel;
    public readonly uint time = sentAt;
    public readonly bool isSelfSend = isOwn;
    public readonly ChatBaseData senderData = isOwn && DataCenterSys.Instance.m_curPlayerData is { } player ? ChatBaseData.Of(player) : other;
    public string chatText = "", voiceId = "", voiceUrl = "";

    /// <summary>A notice in the middle of the list, from nobody.</summary>
    public string centerContent = "";

    public int voiceTime, redBagId;
    public uint redBagGid, teamCardID;
    public bool isPrivateRead;

    /// <summary>Where it stands.</summary>
    public ChatShowData Place { get; } = new(channel, other);

    public ulong roleID => Place.partner.roleId;

    public bool IsEmpty => chatText.Length == 0 && centerContent.Length == 0 && redBagId == 0 && teamCardID == 0;

    public bool IsUnreadWhisper => Place.IsConversation && !isSelfSend && !isPrivateRead;

    public bool SaysTheSame(ChatData other) =>
        (chatType, time, roleID, isSelfSend, chatText, voiceId, teamCardID)
        == (other.chatType, other.time, other.roleID, other.isSelfSend, other.chatText, other.voiceId, other.teamCardID);
}

/// <summary>What the player wants to say.</summary>
public readonly record struct ChatMsgParam(ChatShowData to, string text, string voiceId = "", string url = "", int time = 0);
