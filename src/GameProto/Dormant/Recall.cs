/*
 * Pushes the player's recall tasks and activity, and offers three ways to claim: one task by
 * RecallActID, all tasks together, or an activity reward chosen by ActiveDegree. Each claim is
 * answered with a result and the awards.
 */
namespace net;

/// <summary>Tasks for players who come back.</summary>
[Message(12601)]
public partial class CSRecallActNotifyRes
{
    /// <summary>
    /// ActiveDegree is the player's own figure here, while in CSRecallActActiveawardReq it selects
    /// the reward.
    /// </summary>
    public uint EndTime, ActiveDegree;
    public byte IsFull;
    [Count<int>("RecallActCnt", 64)] public List<CSRecallActEntry> RecallActList;
}

[Record]
public partial class CSRecallActEntry
{
    public uint RecallActID;
    public int Progress, ProgressMax;
    public uint CompleteTime;
    /// <summary>
    /// Kept apart from the progress, so a finished task can still be waiting for its award.
    /// </summary>
    public byte HaveDrawn;
}

[Message(12602)]
public partial class CSDrawnRecallActAwardReq { public uint RecallActID; }

[Message(12603)]
public partial class CSDrawnRecallActAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12604)]
public partial class CSRecallActAllAwardReq { public byte Reserve; }

[Message(12605)]
public partial class CSRecallActAllAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12606)]
public partial class CSRecallActActiveawardReq { public uint ActiveDegree; }

[Message(12607)]
public partial class CSRecallActActiveawardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12608)]
public partial class CSRecallActActiveAwardNotify
{
    [Count<uint>("ActiveAwardNum", 15)] public List<uint> ActiveAwardRecord;
}
