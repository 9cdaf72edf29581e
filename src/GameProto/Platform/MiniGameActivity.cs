/*
 * Lists the tasks that each channel offers, the state of their rewards, and the requests to finish
 * a task and to take its reward. A task has no number of its own: the pair of ID, which is the
 * channel, and ServiceNO identifies it in the configuration, the state entries and both requests.
 */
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

/// <summary>
/// The numbers don't follow the order of progress: a task goes from 2 (not reached) to 0 (reached,
/// not received) to 1 (received). Compare for equality, not with less or greater. A State that was
/// never set reads as 0, which is NoReceived.
/// </summary>
public enum ChannelServiceAwardState { NoReceived = 0, Received = 1, NoReached = 2 }

/// <summary>Tasks that a channel's players get rewards for, such as sharing the game.</summary>
[Message(10888)]
public partial class CSNotifyChannelServiceCfg
{
    [Count<uint>("CfgCnt", 50)] public List<CSChannelServiceCfgEntry> CfgList;
    [Count<uint>("BootyCfgCnt", 50)] public List<CSChannelServiceBootyCfgEntry> BootyCfgList;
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
    [Count<uint>("AwardCnt", 64)] public List<CSChannelServiceAwardEntry> AwardList;
}

[Record]
public partial class CSChannelServiceAwardEntry
{
    /// <summary>
    /// Both are needed to find the CSChannelServiceBootyCfgEntry, because ServiceNO alone doesn't
    /// name the channel.
    /// </summary>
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
