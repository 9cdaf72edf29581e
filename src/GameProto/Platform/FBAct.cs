/*
 * Describes a set of social tasks, the player's counts for them, and the requests to report and
 * claim them. CSFbActConfigEntry and CSFbActTaskEntry belong together by TaskID, and both lists
 * have the same limit of 12. An action is reported by TaskType, but a reward is claimed by TaskID.
 */
namespace net;

[Message(10082)]
public partial class CSFbActCfg
{
    [Count<uint>("CSFbActCfgCnt", 12)] public List<CSFbActConfigEntry> CSFbActCfgList;
    [Text(32)] public string PortraitResource;
    public uint PosX, PosY;
}

[Record]
public partial class CSFbActConfigEntry
{
    public uint TaskID, SortID, ResetType;
    public uint TaskType; // 1: share, 2: page, 3: groups
    [Text(256)] public string TaskDesc;
    public CSBootyAwardList TaskBooty;
    /// <summary>
    /// Goal for TaskCnt in the CSFbActTaskEntry with the same TaskID.
    /// </summary>
    public uint TaskMaxCnt;
    [Text(256)] public string JmupUrl;
}

[Message(10105)]
public partial class CSFbActData
{
    public uint IsOpen;
    [Count<uint>("TaskListCnt", 12)] public List<CSFbActTaskEntry> TaskList;
}

[Record]
public partial class CSFbActTaskEntry
{
    public uint TaskID, TaskCnt;
    public uint IsGetAward;
}

[Message(10106)]
public partial class CSFbActOpReq { public uint TaskType; }

[Message(10107)]
public partial class CSFbActOpRes { public ProtoResult Result; }

[Message(10137)]
public partial class CSFbActGetAwardReq { public uint TaskID; }

[Message(10138)]
public partial class CSFbActGetAwardRes { public ProtoResult Result; public CSBootyAwardList Booty; }
