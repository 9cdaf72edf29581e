namespace net;

[Message(10165)]
public partial class CSNotifyCarnivalTaskData
{
    public byte FullList; // 1: the lists are the whole state, 0: only what changed
    public int TaskProgressCnt; // tasks completed
    public uint ActDayIdx; // from 1
    public uint ActOpenTime; // server seconds
    public uint ActEndTime; // server seconds
    [Count<int>("TaskCnt", 256)] public List<CSCarnivalTaskDataEntry> TaskList;
    [Count<int>("GiftCnt", 36)] public List<CSCarnivalGiftAwardEntry> GiftRecord;
    [Count<uint>("AwardCnt", 10)] public List<CSCarnivalTaskCntEntry> AwardRecord;
}

[Record]
public partial class CSCarnivalTaskDataEntry
{
    public uint TaskID, TaskSubID;
    public uint GiftID; // 0 for a task
    public int Progress, ProgressMax;
    public uint CompleteTime; // 0: not completed yet
    public byte HaveDrawn;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSCarnivalGiftAwardEntry { public uint GiftID, BuyCnt; }

/// <summary>A number of tasks, when it was reached, and whether its reward was claimed.</summary>
[Record]
public partial class CSCarnivalTaskCntEntry { public uint TaskCnt, CompleteTime; public byte HaveDrawn; }

[Message(10166)]
public partial class CSNotifyCarnivalSubTaskCfg
{
    [Count<int>("CfgCnt", 256)] public List<CSCarnivalSubTaskCfgEntry> CfgList;
}

/// <summary>A task, or a gift for sale when its gift list isn't empty.</summary>
[Record]
public partial class CSCarnivalSubTaskCfgEntry
{
    public uint TaskID, TaskSubID;
    [Text(1024)] public string TaskDesc;
    public uint MaxProgress;
    public CSBootyAwardList TaskBootyList;
    public CSBootyAwardList GiftBootyList;
    public uint JumpWin;
    public int OriPrice, SalePrice; // full price, and price to pay
    public int LimitCnt; // purchases allowed
    public int MoneyType;
    public uint GiftID;
}

[Message(10167)]
public partial class CSNotifyCarnivalTaskCfg
{
    [Count<int>("CfgCnt", 256)] public List<CSCarnivalTaskCfgEntry> CfgList;
}

[Record]
public partial class CSCarnivalTaskCfgEntry
{
    public int TaskID;
    [Text(1024)] public string TaskTitle;
    public int Days; // day that opens the task
    public byte Type;
}

[Message(10168)]
public partial class CSNotifyCarnivalTaskCntAwardCfg
{
    [Count<int>("CfgCnt", 20)] public List<CSCarnivalTaskCntAwardEntry> CfgList;
}

[Record]
public partial class CSCarnivalTaskCntAwardEntry { public int TaskCnt; public CSBootyAwardList BootyList; }

[Message(10169)]
public partial class CSDrawnCarnivalTaskAwardReq { public uint TaskID, TaskSubID; }

[Message(10170)]
public partial class CSDrawnCarnivalTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10171)]
public partial class CSDrawnCarnivalTaskCntAwardReq { public int TaskCnt; }

[Message(10172)]
public partial class CSDrawnCarnivalTaskCntAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10173)]
public partial class CSBuyCarnivalGiftReq { public int GiftID; public uint TaskID, TaskSubID; }

[Message(10174)]
public partial class CSBuyCarnivalGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10175)]
public partial class CSNotifyCarnivalIconCfg
{
    [Count<int>("CfgCnt", 10)] public List<CSCarnivalIconCfgEntry> CfgList;
}

[Record]
public partial class CSCarnivalIconCfgEntry { public int Day; [Text(128)] public string IconName; }
