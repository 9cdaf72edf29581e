/*
 * Re-rolls or confirms the skills of a level event, which both requests name by EventGID; a
 * re-roll returns event data, a confirmation a list of skills.
 */
namespace net;

[Message(4192)]
public partial class CSHellLevelReRandSkillReq { public uint EventGID; }

[Message(4193)]
public partial class CSHellLevelReRandSkillRes
{
    public ProtoResult Result;
    public CSLevelEventData EventData;
    public int ReRandNum; // re-rolls made
}

[Message(4194)]
public partial class CSHellLevelConfirmSkillReq { public uint EventGID; }

[Message(4195)]
public partial class CSHellLevelConfirmSkillRes
{
    public ProtoResult Result;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}
