namespace net;

[Message(2024)]
public partial class CSFinGuideReq { public byte Reserve; }

[Message(2025)]
public partial class CSFinGuideRes { public ProtoResult Result; }

[Message(10316)]
public partial class CSNotifyNewGuidTaskCfg
{
    [Count<int>("TaskDataCnt", 50)] public List<CSNewGuidTaskCfgEntry> TaskDataList;
}

[Record]
public partial class CSNewGuidTaskCfgEntry
{
    public int TaskID, SortNo;
    [Text(256)] public string TaskName;
    [Text(1024)] public string TaskDesc;
    public int ProgressMax;
    public CSBootyAwardList BootyAwardList;
    public int TaskJump; // a way of the get-goods-way table
    public byte ShowProgress; // shown instead of the progress once the task is complete; 0: the progress
}

[Message(10317)]
public partial class CSNotifyNewGuidTaskData
{
    public int TaskID, CurProgress;
    public uint CompleteTime; // 0: not complete
    public byte HaveReceive; // 1: reward claimed
    public byte IsClick; // 1: entry already clicked today
}

[Message(10318)]
public partial class CSRecvNewGuideTaskAwardReq { public int TaskID; }

[Message(10319)]
public partial class CSRecvNewGuideTaskAwardRes
{
    public ProtoResult Result;
    public byte IsLast; // 1: this was the last task of the chain
    public CSBootyAwardList BootyAwardList;
}

[Message(10320)]
public partial class CSClickNewGuideTaskReq { public byte Reserve; }

[Message(10321)]
public partial class CSClickNewGuideTaskRes { public ProtoResult Result; }
