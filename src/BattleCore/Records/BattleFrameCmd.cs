using ProtoBase;

namespace BattleCore;

/// <summary>
/// A player's command in one frame. Commands are the only input of a running simulation. They have the same binary form in
/// recorded battles and in relay packages; a command's length depends on its type only.
/// </summary>
[Record(Copy = true)]
public partial class BattleFrameCmd
{
    public byte Type;
    [Select(nameof(Type))] public BattleFrameData Data;
}

/// <summary>The content of a command. Only the field of the command's type is used.</summary>
[Union(Copy = true)]
public partial class BattleFrameData
{
    [Case(0)] public FrameCmdMove? Move;
    [Case(1)] public FrameCmdGmInfo? Gm;
    [Case(2)] public FrameCmdRelive? Relive;
    [Case(3)] public FrameCmdSkill? Skill;
    [Case(4)] public FrameCmdStopMove? StopMove;
    [Case(5)] public FrameCmdSetWorldBossHP? SetWorldBossHP;
    [Case(6)] public FrameCmdSelectRandomSkill? SelectRandomSkill;
    [Case(7)] public FrameCmdBianShenStart? BianShen;
    [Case(8)] public FrameCmdSelectBoxSkill? SelectBoxSkill;
    [Case(9)] public FrameCmdReSelectRandomSkill? ReSelectRandomSkill;
    [Case(10)] public FrameCmdReSetWaveStartPlay? ReSetWaveStartPlay;
    [Case(11)] public FrameCmdTeammateFinLevel? TeammateFinLevel;
    [Case(12)] public FrameCmdRerandomSkill? RerandomSkill;
    [Case(13)] public FrameCmdActorOperateOrder? ActorOperateOrder;
}
