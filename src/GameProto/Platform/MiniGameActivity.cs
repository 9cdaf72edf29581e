namespace net;

public enum ChannelFunctionType
{
    CHANNELFUNCTION_TYPE_SHARE = 1,
    CHANNELFUNCTION_TYPE_COLLECT = 2,
    CHANNELFUNCTION_TYPE_SUBSCRIBE = 3,
    CHANNELFUNCTION_TYPE_COLORSIGN = 4,
    CHANNELFUNCTION_TYPE_INVITE = 5,
    CHANNELFUNCTION_TYPE_GROUP = 6,
    CHANNELFUNCTION_TYPE_CUSTOMER = 7,
    CHANNELFUNCTION_TYPE_GROUPPROFILE = 8,
}

public enum ChannelServiceAwardState { NoReceived = 0, Received = 1, NoReached = 2 }

/// <summary>Tasks that a channel's players get rewards for, such as sharing the game.</summary>
[Message(10888)]
public partial class CSNotifyChannelServiceCfg
{
    public uint CfgCnt;
    [Count(nameof(CfgCnt), 50)] public CSChannelServiceCfgEntry[] CfgList;
    public uint BootyCfgCnt;
    [Count(nameof(BootyCfgCnt), 50)] public CSChannelServiceBootyCfgEntry[] BootyCfgList;
}

[Record]
public partial class CSChannelServiceCfgEntry { public uint ID; [Text(256)] public string ChannelName; }

[Record]
public partial class CSChannelServiceBootyCfgEntry
{
    public uint ID; // id of the channel
    public uint ServiceNO;
    public uint FunctionType; // `ChannelFunctionType`
    public byte IsDailyReset;
    [Text(256)] public string MainTitle, TitleName;
    [Text(1024)] public string TitleDesc;
    [Text(128)] public string IconDesc;
    public CSBootyAwardList BootyAwardList;
}

[Message(10891)]
public partial class CSNotifyChannelServiceData
{
    public uint AwardCnt;
    [Count(nameof(AwardCnt), 64)] public CSChannelServiceAwardEntry[] AwardList;
}

[Record]
public partial class CSChannelServiceAwardEntry
{
    public uint ID, ServiceNO;
    public byte State; // `ChannelServiceAwardState`
}

[Message(10889)]
public partial class CSChannelServiceAwardReq { public uint ID, ServiceNO; }

[Message(10890)]
public partial class CSChannelServiceAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10892)]
public partial class CSChannelServiceFinReq { public uint ID, ServiceNO; }

[Message(10893)]
public partial class CSChannelServiceFinRes { public ProtoResult Result; }
