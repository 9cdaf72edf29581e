using ProtoBase;

namespace BattleCore;

[Record(Copy = true)]
public partial class FrameCmdMove
{
    /// <summary>In hundredths of a degree, counter-clockwise from the positive x axis.</summary>
    public ushort MoveDegree;
}

[Record(Copy = true)]
public partial class FrameCmdGmInfo
{
    public const int MaxSize = 128;

    [Text(MaxSize)] public string? GmString;
}

[Record(Copy = true)]
public partial class FrameCmdRelive
{
    public byte ReliveType; // how the revival was paid for; the battle treats all alike
}

[Record(Copy = true)]
public partial class FrameCmdSkill
{
    public uint SkillID;
}

[Record(Copy = true)]
public partial class FrameCmdStopMove
{
    public byte Reserve; // always 0: a stop has no content
}

[Record(Copy = true)]
public partial class FrameCmdSetWorldBossHP
{
    public uint CurBossId; // the monster's config id
    public int CurrHP;
    public int CurrHPCount; // HP bars left
}

[Record(Copy = true)]
public partial class FrameCmdSelectRandomSkill
{
    public uint EventGID;
    public int SkillID;
}

[Record(Copy = true)]
public partial class FrameCmdBianShenStart
{
    public uint BianShenType;
}

[Record(Copy = true)]
public partial class FrameCmdSelectBoxSkill
{
    public uint BoxGID; // id of the offer
    public int LearnCount; // nothing reads it: the box contains its number of skills
}

[Record(Copy = true)]
public partial class FrameCmdReSelectRandomSkill
{
    public int RollCnt; // number of redraws so far
}

[Record(Copy = true)]
public partial class FrameCmdReSetWaveStartPlay
{
    public byte ReSetWave; // 1: reset
}

[Record(Copy = true)]
public partial class FrameCmdTeammateFinLevel
{
    public ulong RoleID;
}

[Record(Copy = true)]
public partial class FrameCmdRerandomSkill
{
    public uint EventGID;
}

[Record(Copy = true)]
public partial class FrameCmdActorOperateOrder
{
    public uint ID; // of the machine, retainer, place or view; depends on the type
    public byte OperateType; // ActorOperateType
    public int Param; // for building a machine: index of the place
}
