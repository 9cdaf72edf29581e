using ProtoBase;

namespace BattleCore;

/// <summary>Header of a recorded battle.</summary>
[Record]
public partial class InputFrameSaveData
{
    public int Version;
    public uint TotalRunFrameCount;
    public byte PlayerCount;
}

/// <summary>A player's part of the record: all commands except moves, which follow in runs.</summary>
[Record]
public partial class InputFrameOnePlayerData
{
    public const int MaxOtherFrameCount = 1000;

    public uint ActorID;
    public int OtherFrameCount;
    [Count(nameof(OtherFrameCount), MaxOtherFrameCount)] public BattleOtherFrameCmd[] OtherFrameData;
    public InputMoveFrameHead MoveFrameHead;
}

/// <summary>A command and the frame in which it ran.</summary>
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
    public int NodeTotalSize; // total size of the runs in bytes
}

/// <summary>Header of a run of consecutive frames with a move. It is followed by one direction of 16 bits per frame.</summary>
[Record]
public partial class InputMoveFrameNode
{
    public uint StartFrame;
    public ushort FrameCount;
}
