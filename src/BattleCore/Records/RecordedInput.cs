using ProtoBase;

namespace BattleCore;

/// <summary>The head of a recorded battle.</summary>
[Record]
public partial class InputFrameSaveData
{
    public int Version;
    public uint TotalRunFrameCount;
    public byte PlayerCount;
}

/// <summary>One player's block: every command but the moves; the moves follow it in runs.</summary>
[Record]
public partial class InputFrameOnePlayerData
{
    public const int MaxOtherFrameCount = 1000;

    public uint ActorID;
    public int OtherFrameCount;
    [Count(nameof(OtherFrameCount), MaxOtherFrameCount)] public BattleOtherFrameCmd[] OtherFrameData;
    public InputMoveFrameHead MoveFrameHead;
}

/// <summary>A command with the frame in which it ran.</summary>
[Record]
public partial class BattleOtherFrameCmd
{
    public uint FrameID;
    public BattleFrameCmd CmdData;
}

[Record]
public partial class InputMoveFrameHead
{
    public int NodeCount;
    public int NodeTotalSize; // bytes of all runs
}

/// <summary>The head of a run of frames that each hold a move; as many directions of 16 bits follow.</summary>
[Record]
public partial class InputMoveFrameNode
{
    public uint StartFrame;
    public ushort FrameCount;
}
