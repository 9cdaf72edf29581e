/*
 * Carries in-level traffic: a killed monster, the skill picked for an event, the result of
 * reporting run data, and a push of the time left to enter a stage. The kill and event responses
 * pair their result with a list of awards.
 */
namespace net;

[Message(4109)]
public partial class CSKillMonsterReq
{
    public int GID; // the monster's instance id
    public int ID; // its config id
}

[Message(4110)]
public partial class CSKillMonsterRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(4111)]
public partial class CSSelectLevelEventReq
{
    public int EventGID; // the event's own id in the level
    public int SkillIdx;
}

[Message(4112)]
public partial class CSSelectLevelEventRes
{
    public ProtoResult Result;
    public int EventType, TaoistRandIdx;
    public CSBootyAwardList BootyList;
}

[Message(4130)]
public partial class CSReportLevelRunDataRes { public ProtoResult Result; }

[Message(4151)]
public partial class CSNotifyEnterStageLeftTime { public uint LeftTime; }
