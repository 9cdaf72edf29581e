/*
 * Carries the mount's progress, riding state and learnt skills in three separate notifications,
 * and pairs each request with a reply whose id is one higher. Requests that need no argument hold
 * only a Reserve byte. Apart from the compose reply, replies bring just a result, so new levels
 * and skills have to be read from the notifications.
 */
namespace net;

[Message(5401)]
public partial class CSNotifyHorseData { public uint Stage, Level; public int FightVal; public uint AwakeLevel; }

[Message(5402)]
public partial class CSNotifyHorseIsRiding { public byte IsRiding; }

[Message(5403)]
public partial class CSHorseLevelUpReq { public byte Reserve; }

[Message(5404)]
public partial class CSHorseLevelUpRes { public ProtoResult Result; }

[Message(5405)]
public partial class CSHorseRideOnReq { public byte Reserve; }

[Message(5406)]
public partial class CSHorseRideOnRes { public ProtoResult Result; }

[Message(5407)]
public partial class CSHorseRideOffReq { public byte Reserve; }

[Message(5408)]
public partial class CSHorseRideOffRes { public ProtoResult Result; }

[Message(5409)]
public partial class CSHorseSkillData
{
    [Count<ushort>("SkillNum", 15)] public List<CSHorseSkillEntry> SkillList;
}

[Record]
public partial class CSHorseSkillEntry
{
    /// <summary>
    /// Names a HorseSkillConfig row, which stands for one level, so an upgrade changes this id.
    /// Upgrading and unloading therefore address the skill by SkillGID, while activating uses
    /// SkillID.
    /// </summary>
    public uint SkillID;
    public uint SkillGID; // id of the learnt skill in requests
}

[Message(5410)]
public partial class CSHorseSkillUpgradeReq { public uint SkillGID; }

[Message(5411)]
public partial class CSHorseSkillUpgradeRes { public ProtoResult Result; }

[Message(5412)]
public partial class CSHorseSkillUnloadReq { public uint SkillGID; }

[Message(5413)]
public partial class CSHorseSkillUnloadRes { public ProtoResult Result; }

[Message(5414)]
public partial class CSHorseSkillActiveReq { public uint SkillID; }

[Message(5415)]
public partial class CSHorseSkillActiveRes { public ProtoResult Result; }

[Message(5416)]
public partial class CSHorseSkillComposeReq
{
    [Count<ushort>("ItemNum", 3)] public List<uint> ItemList;
}

[Message(5417)]
public partial class CSHorseSkillComposeRes
{
    /// <summary>
    /// Runs opposite to Result.Ret, where 0 is success. A compose has a success rate and a separate
    /// result group for failure, so check both values.
    /// </summary>
    public byte Ret; // 1: success
    public uint ItemID;
    public ProtoResult Result;
}

[Message(5418)]
public partial class CSHorseAwakeLevelUpReq { public byte Reserve; }

[Message(5419)]
public partial class CSHorseAwakeLevelUpRes { public ProtoResult Result; }

[Message(5420)]
public partial class CSHorseStageUpReq { public byte Reserve; }

[Message(5421)]
public partial class CSHorseStageUpRes { public ProtoResult Result; }
