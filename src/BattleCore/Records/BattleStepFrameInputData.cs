using ProtoBase;

namespace BattleCore;

/// <summary>All commands of one frame, as sent to the shadow battle.</summary>
[Record]
public partial class BattleStepFrameInputData
{
    public const int MaxPlayerCount = 6;

    public uint FrameID;
    public byte PlayerCount;
    [Count(nameof(PlayerCount), MaxPlayerCount)] public BattleStepFrameOnePlayer[] PlayerData;
}

[Record]
public partial class BattleStepFrameOnePlayer
{
    public const int MaxCmdCount = 10;

    public uint ActorID;
    public int CmdCount;
    [Count(nameof(CmdCount), MaxCmdCount)] public BattleFrameCmd[] CmdData;
}
