/*
 * Groups three WeChat features that share no data: game circle tasks, group buying, and the prompt
 * to subscribe to messages. In the first two, one message brings the configuration and another the
 * player's state, so a handler needs both before it can show anything complete. Game circle state
 * is matched to its task by TaskID.
 */
namespace net;

[Message(9801)]
public partial class CSNotifyWXGameCircleCfg
{
    /// <summary>
    /// The three lists refer to each other by number: a task's TaskType leads to its entry in
    /// TaskTypeList, and its JumpID to its entry in JumpList. Removing an entry there leaves the
    /// tasks that use it without a match.
    /// </summary>
    [Count<uint>("TaskCnt", 10)] public List<CSWXGameCircleTaskCfg> TaskList;
    [Count<uint>("TaskTypeCnt", 20)] public List<CSWXGameCircleTaskTypeCfg> TaskTypeList;
    [Count<uint>("JumpCnt", 30)] public List<CSWXGameCircleLinkCfg> JumpList;
}

[Record]
public partial class CSWXGameCircleTaskCfg
{
    public uint TaskID, TaskSort;
    public int TaskType;
    [Text(1024)] public string TaskDesc;
    /// <summary>
    /// Goal of the task; the field of the same name in CSWXGameCircleTaskData is what the player
    /// has reached. With 5 here and 3 there, two steps are left.
    /// </summary>
    public uint Progress;
    public CSBootyAwardList BootyAwardList;
    public int JumpID;
    public uint IsLife; // not 0: a once-only task, gone once its reward is claimed
}

[Record]
public partial class CSWXGameCircleTaskTypeCfg { public int TaskType, ParamType; }

[Record]
public partial class CSWXGameCircleLinkCfg
{
    public int JumpID;
    [Text(256)] public string ChannelName, JumpLink;
}

[Message(9802)]
public partial class CSNotifyWXGameCircleData
{
    [Count<uint>("TaskCnt", 10)] public List<CSWXGameCircleTaskData> TaskList;
}

[Record]
public partial class CSWXGameCircleTaskData { public uint TaskID, Progress; public byte IsRecvAward; }

[Message(9803)]
public partial class CSRecvWXGameCircleTaskAwardReq { public uint TaskID; }

[Message(9804)]
public partial class CSRecvWXGameCircleTaskAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10463)]
public partial class CSNotifyGroupBuyingCfg
{
    /// <summary>
    /// Pairs of a number and a value, so a parameter can be added without changing the layout of
    /// the message.
    /// </summary>
    [Count<uint>("ParamCfgCnt", 10)] public List<CSGroupBuyingParamCfgEntry> ParamCfgList;
    [Count<uint>("ShowCfgCnt", 10)] public List<CSGroupBuyingShowCfgEntry> ShowCfgList;
}

[Record]
public partial class CSGroupBuyingParamCfgEntry { public uint ParamID; public int ParamValue; }

[Record]
public partial class CSGroupBuyingShowCfgEntry
{
    public int ID;
    public uint Type;
    [Text(64)] public string Desc, UrlID;
    [Text(256)] public string Url;
}

[Message(10464)]
public partial class CSNotifyGroupBuyingData
{
    public byte IsBuy, IsReceive;
    public ulong CaptainRoleID;
    public byte IsFull, HavePlayerData;
    /// <summary>
    /// At most three players. CaptainRoleID can be compared with each RoleID to find the captain,
    /// as the entries have no mark for it.
    /// </summary>
    [Count<uint>("PlayerCnt", 3)] public List<CSGroupBuyingPlayerEntry> PlayerList;
}

[Record]
public partial class CSGroupBuyingPlayerEntry
{
    public ulong RoleID;
    public uint WorldID;
    public ushort Head;
    public byte HeadSex;
    [Text(60)] public string HeadURL;
}

[Message(10467)]
public partial class CSGroupBuyingJoinGroupRes { public ProtoResult Result; }

[Message(10468)]
public partial class CSGroupBuyingGetDataReq { public byte Reserved; }

[Message(10460)]
public partial class CSNotifyWechatSubscribeCfg
{
    public byte IsCloseAuth; // 0: the player isn't asked at all
    public uint AllowAuthTimeRange, RejectAuthTimeRange; // seconds
}
