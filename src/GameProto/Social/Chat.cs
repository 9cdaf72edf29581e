namespace net;

[Message(18001)]
public partial class CSChatSpeakReq
{
    public byte ChatType; // `CS_CHAT_TYPE`
    public ulong ToRoleID; // 0 outside private channels
    public uint ToWorldID;
    public byte ShoutUseJin, TextType;
    [Text(256)] public string Text;
    [Text(64)] public string VoiceID;
    [Text(500)] public string VoiceUrl;
    public int VoiceTime; // seconds
}

[Message(18002)]
public partial class CSChatSpeakRes { public ProtoResult Result; public int WorldChatNum; }

[Message(18003)]
public partial class CSChatNotifySpeak
{
    public ProtoResult Result;
    public byte SendFinish;
    [Count<byte>("ChatItmeCnt", 10)] public List<CSChatItemData> ChatItemData;
}

[Record]
public partial class CSChatItemData
{
    public byte ChatType; // `CS_CHAT_TYPE`
    public uint Time; // server seconds
    public uint SenderRoleNO;
    public byte IsSender; // 1: the receiving player sent it
    public CSRoleBaseShowData RoleBaseData; // the sender, or the addressee of the player's own message
    public uint WorldID;
    [Text(256)] public string Text;
    [Text(64)] public string VoiceID;
    [Text(500)] public string VoiceUrl;
    public int VoiceTime; // seconds
    public byte TextType, IsRead, IsTeamCard;
    public CSChatTeamCardData TeamCardData; // sent even if IsTeamCard is 0
}

[Message(18010)]
public partial class CSChatIsRead { public ulong RoleID; }

[Message(18011)]
public partial class CSChatDelReq { public ulong RoleID; }

[Message(18012)]
public partial class CSChatDelRes { public ProtoResult Result; }

[Message(18013)]
public partial class CSNotifyDelChatData { public ulong RoleID; }

[Message(18015)]
public partial class CSNotifyGlobalChatCfg
{
    public int FreeGlobalChatCnt;
    public int GlobalChatCostItemID; // item that pays for a message when the free ones are used
    public int GlobalChatLevelLimit, GlobalChatFightValLimit, GlobalChatTimeInterval;
}

[Message(18016)]
public partial class CSNotifyGlobalChatData
{
    public int TotalFreeChatCnt; // free messages used
}

public enum CS_CHAT_TYPE
{
    CS_CHAT_SYSTEM = 1,
    CS_CHAT_WORLD = 2,
    CS_CHAT_PRIATE = 3,
    CS_CHAT_GLOBAL = 4,
    CS_CHAT_GLOBAL_PRIVATE = 5,
    CS_CHAT_GLOBAL_NOTICE = 6,
    CS_CHAT_TYPE_MAX = 7,
}
