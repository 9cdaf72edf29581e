/*
 * Pushes task progress and task definitions as separate messages, which are joined by TaskType and
 * TaskID to show a task. Claiming an award sends the same pair and is answered with a result and
 * the awards.
 */
namespace net;

[Message(8300)]
public partial class CSNotifyTaskData
{
    public byte IsAll; // 1: the lists are the whole state, 0: only what changed
    [Count<uint>("StageCount", 10)] public List<CSStageEntry> StageList;
    [Count<uint>("TaskCount", 512)] public List<CSTaskEntry> TaskData;
}

[Record]
public partial class CSStageEntry { public int TaskType, TaskStage; }

[Record]
public partial class CSTaskEntry
{
    public uint TaskID;
    public int TaskType;
    public uint CurProgress, MaxProgress, CompleteTime;
    public byte HaveDrawn;
}

[Message(8301)]
public partial class CSGetTaskAwardReq { public int TaskType; public uint TaskID; }

[Message(8302)]
public partial class CSGetTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(8303)]
public partial class CSTaskConfigData
{
    public byte IsAll;
    [Count<int>("TaskCount", 512)] public List<CSTaskConfigEntry> TaskList;
}

[Record]
public partial class CSTaskConfigEntry
{
    /// <summary>
    /// TaskID is an int here but a uint in CSTaskEntry, so a lookup keyed by one type needs a cast
    /// for the other.
    /// </summary>
    public int TaskType, TaskStage, TaskID, SortNO;
    [Text(256)] public string Desc;
    public uint JumpWin;
    public int MaxProgress;
    public CSBootyAwardList BootyList;
}
