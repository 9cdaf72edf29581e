using ProtoBase;

namespace BattleCore;

[Record]
public partial class CSRelayPkgHead
{
    public const byte MagicValue = 66;
    public const int Size = 4;

    [Default(MagicValue)] public byte Magic;
    public byte Cmd;
    public ushort PkgLen; // length of the package, including the header
}

/// <summary>The content of a package. Only the field of the header's command is used.</summary>
[Union]
public partial class CSRelayPkgBody
{
    [Case(1)] public CSRelayLoginRoomReq? RelayLoginRoomReq;
    [Case(2)] public CSRelayLoginRoomRes? RelayLoginRoomRes;
    [Case(3)] public CSRelaySyncFrameDataReq? RelaySyncFrameDataReq;
    [Case(4)] public CSRelayBroadcastFrameData? RelayBroadcastFrameData;
    [Case(6)] public CSRelayReadyBattleReq? ReadyBattleReq;
    [Case(7)] public CSRelayReadyBattleRes? ReadyBattleRes;
    [Case(8)] public CSRelayDebugLoginReq? RelayDebugLoginReq;
    [Case(9)] public CSRelayNotifyNeedReReady? RelayNotifyNeedReReady;
    [Case(10)] public CSRelayCloseReq? RelayCloseReq;
}

[Record]
public partial class CSRelayRoomInfo
{
    public uint RoomID;
    public uint RoomSeq;
}

[Record(Copy = true)]
public partial class CSRelayRoomPlayerInfo
{
    public ulong RoleID;
    public byte PlayId; // the player's number in the room
    public byte Status;
}

[Record]
public partial class CSRelayRoomAllPlayerInfo
{
    public const int MaxPlayerCount = 6;

    public byte PlayerCount;
    [Count(nameof(PlayerCount), MaxPlayerCount)] public CSRelayRoomPlayerInfo[] PlayerInfo;
}

[Record]
public partial class CSRelayLoginRoomReq
{
    public CSRelayRoomInfo RoomInfo;
    public ulong RoleID;
}

[Record]
public partial class CSRelayLoginRoomRes
{
    public uint Ret; // 0: accepted, else a text id
    public CSRelayRoomInfo RoomInfo;
    public CSRelayRoomAllPlayerInfo AllPlayerInfo;
    public byte SlowMode; // not 0: the relay runs at its slow frame rate
}

/// <summary>The commands of one player, in one frame or for upload to the relay.</summary>
[Record(Copy = true)]
public partial class CSRelayOnePlayerFrameCmd
{
    public const int MaxFrameCmdCount = 8;

    public byte PlayerID;
    public byte FrameCmdCount;
    [Count(nameof(FrameCmdCount), MaxFrameCmdCount)] public BattleFrameCmd[] FrameCmdData;
}

/// <summary>A frame from the relay. A frame without players still advances the battle.</summary>
[Record(Copy = true)]
public partial class CSRelaySyncOneFrameData
{
    public uint FrameID;
    public byte PlayerCount;
    [Count(nameof(PlayerCount), CSRelayRoomAllPlayerInfo.MaxPlayerCount)] public CSRelayOnePlayerFrameCmd[] PlayerFrameData;
}

[Record]
public partial class CSRelaySyncFrameDataReq
{
    public CSRelayRoomInfo RoomInfo;
    public byte RoomPlayerID;
    public uint ClientRunFrameID; // the last frame that the client has run; nothing sets or reads it
    public CSRelayOnePlayerFrameCmd FrameData;
    public uint RevClientFrameID; // all frames up to this one have been received
}

[Record]
public partial class CSRelayBroadcastFrameData
{
    public const int MaxFrameCount = 10;

    public CSRelayRoomInfo RoomInfo;
    public uint SvrFrameId; // the relay's newest frame
    public byte FrameCount;
    [Count(nameof(FrameCount), MaxFrameCount)] public CSRelaySyncOneFrameData[] FrameList;
}

[Record]
public partial class CSRelayReadyBattleReq
{
    public CSRelayRoomInfo RoomInfo;
    public byte RoomPlayerID;
    public uint ClientFrameId; // all frames up to this one have been received
}

[Record]
public partial class CSRelayReadyBattleRes
{
    public uint Ret;
    public CSRelayRoomInfo RoomInfo;
    public int Status; // a RelayRoomStatus
    public uint ClientFrameId; // as in the request
    public uint ServerFrameId;
    public CSRelayRoomAllPlayerInfo AllPlayerInfo;
}

[Record]
public partial class CSRelayDebugLoginReq
{
    public ulong RoleId;
}

[Record]
public partial class CSRelayNotifyNeedReReady
{
    public CSRelayRoomInfo RoomInfo;
    public int Status; // a RelayRoomStatus
    public CSRelayRoomAllPlayerInfo AllPlayerInfo;
}

[Record]
public partial class CSRelayCloseReq
{
    public CSRelayRoomInfo RoomInfo;
    public byte PlayerId;
    public int Reason;
}
