using ProtoBase;

namespace BattleCore;

[Record]
public partial class FrameCmdMove
{
    /// <summary>Hundredths of a degree, counter-clockwise from the positive x axis.</summary>
    public ushort MoveDegree;
}

[Record]
public partial class FrameCmdGmInfo
{
    [Text(128)] public string? GmString;
}

[Record]
public partial class FrameCmdRelive
{
    public byte ReliveType;
}

[Record]
public partial class FrameCmdSkill
{
    public uint SkillID;
}

[Record]
public partial class FrameCmdStopMove
{
    public byte Reserve;
}

[Record]
public partial class FrameCmdSetWorldBossHP
{
    public uint CurBossId; // the monster's config id
    public int CurrHP;
    public int CurrHPCount; // HP bars left
}

[Record]
public partial class FrameCmdSelectRandomSkill
{
    public uint EventGID;
    public int SkillID;
}

[Record]
public partial class FrameCmdBianShenStart
{
    public uint BianShenType;
}

[Record]
public partial class FrameCmdSelectBoxSkill
{
    public uint BoxGID;
    public int LearnCount;
}

[Record]
public partial class FrameCmdReSelectRandomSkill
{
    public int RollCnt;
}

[Record]
public partial class FrameCmdReSetWaveStartPlay
{
    public byte ReSetWave; // 1: reset
}

[Record]
public partial class FrameCmdTeammateFinLevel
{
    public ulong RoleID;
}

[Record]
public partial class FrameCmdRerandomSkill
{
    public uint EventGID;
}

[Record]
public partial class FrameCmdActorOperateOrder
{
    public uint ID;
    public byte OperateType;
    public int Param;
}
