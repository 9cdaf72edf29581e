/*
 * Carries a player's task list and the requests to complete a task, complete it quickly or draw
 * its reward, each answered with a result and the same kind of TaskID.
 */
namespace net;

[Message(5660)]
public partial class CSNotifyJiangHuTaskData
{
    /// <summary>
    /// With TaskCnt 3, entries 0 to 2 of TaskList are valid and 3 to 9 have to be ignored.
    /// </summary>
    public int TaskCnt;
    [Fixed(10)] public CSJHTaskEntry[] TaskList; // all ten are sent; the first TaskCnt are used
}

[Record]
public partial class CSJHTaskEntry
{
    public uint TaskID;
    public int TaskOrder;
    public int TaskType; // as JiangHuTaskConfig.TaskType
    public byte IsComplete;
    /// <summary>
    /// Together with IsComplete this gives the state: complete and 0 means the reward is still
    /// waiting.
    /// </summary>
    public uint DrawTime; // 0: reward not drawn
}

[Message(5661)]
public partial class CSCompleteJiangHuTaskReq { public uint TaskID; }

[Message(5662)]
public partial class CSCompleteJiangHuTaskRes { public ProtoResult Result; public uint TaskID; }

[Message(5663)]
public partial class CSDrawJiangHuTaskBootyReq { public uint TaskID; }

[Message(5664)]
public partial class CSDrawJiangHuTaskBootyRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
    public uint TaskID;
}

[Message(5665)]
public partial class CSQuickCompleteJiangHuTaskReq { public uint TaskID; }

[Message(5666)]
public partial class CSQuickCompleteJiangHuTaskRes { public ProtoResult Result; public uint TaskID; }
