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
    public byte ReliveType;
}

[Record(Copy = true)]
public partial class FrameCmdSkill
{
    public uint SkillID;
}

[Record(Copy = true)]
public partial class FrameCmdStopMove
{
    public byte Reserve;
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
    public uint BoxGID;
    public int LearnCount;
}

[Record(Copy = true)]
public partial class FrameCmdReSelectRandomSkill
{
    public int RollCnt;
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
    public uint ID;
    public byte OperateType;
    public int Param;
}
