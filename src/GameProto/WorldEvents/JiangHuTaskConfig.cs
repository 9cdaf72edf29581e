namespace ResDef;

[Record]
public partial class JiangHuTaskConfig
{
    public uint TaskID;
    [Text(256)] public string TaskName;
    public int TaskType; // 1: talk, 2: hand in items, others: reached elsewhere
    public int Category; // `JiangHuTaskCategory`
    public int MinLevel, MaxLevel;
    public uint TaskNpcID;
    [Text(1024)] public string TaskDesc;
    [Text(1024)] public string PublishDialogue; // text of the NPC who gives the task
    [Text(1024)] public string FinishDialogue; // text of the NPC when it is complete
    public int NavType; // kind of its destination: 1: building, 2: window, 3: NPC, 4: level, 5: dialogue
    [Fixed(3)] public int[] NavParamList; // id of the destination, and parameters of what opens there
    [Text(256)] public string BtnDesc;
    public int Weight; // nothing reads it
    [Fixed(7)] public byte[] WeekXLimit; // for each day of a week: 1: there in odd weeks, 2: in even ones, 3: in all. Days without a heard tale don't count
    public TaskEventData TaskEvent;
    public uint TaskBootyID;
    public int QuickCurrencyType; // pays for quick completion; 0: not offered
    public int QuickCurrencyCnt;
}

[Record]
public partial class TaskEventData
{
    public uint ID;
    [Fixed(3)] public int[] Param; // talk id, or item id and count
}

/// <summary>A line of a dialogue.</summary>
[Record]
public partial class JiangHuTaskTalkConfig
{
    public uint TalkID;
    public int TalkType; // `JiangHuTaskTalkType`
    public int TalkOrder;
    public int TalkCharcter; // 1: the NPC speaks, others: the player
    [Text(1024)] public string DrawingResources; // portrait of the speaker
    [Text(256)] public string NpcName;
    [Fixed(4), Text(256)] public string[] TalkOptions; // answers to a Choose line
    [Text(1024)] public string TalkContent; // text shown to players
}

public enum JiangHuTaskCategory
{
    JHTASK_CATEGORY_DAILY = 1,
    JHTASK_CATEGORY_QIYU = 2,
}

public enum JiangHuTaskTalkType
{
    Normal = 1,
    Choose = 2,
}
