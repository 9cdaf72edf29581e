/*
 * Carries the shared map on which players see each other. Entering returns a MapGID, which the
 * scene-loaded request also carries, and the player's own actor data. Messages for actors entering
 * view hold full CSMapActorData, while those for leaving, moving, GIFs and BianShen changes refer
 * to an actor by ActorGID, so a receiver has to keep actors under that id. Movement is one
 * structure throughout, whether reported by a client, announced to others or returned with a
 * result.
 */
namespace net;

[Message(2500)]
public partial class CSMapNotifyActorEnterView
{
    [Count<byte>("ActorCount", 64)] public List<CSMapActorData> ActorData;
}

[Record]
public partial class CSMapActorData
{
    public uint ActorGID;
    public CSMapActorMoveData MoveData;
    public CSMiniRoleBaseShowData RoleData;
    public CSMapShowSettingData MapShowSettingData;
}

[Record]
public partial class CSMapActorMoveData
{
    /// <summary>
    /// Both are in hundredths: a CurrPos.x of 1250 is 12.5 units on the map.
    /// </summary>
    public CSMapVector2 CurrPos, Forward;
    public byte MoveType; // 0: none, 1: path
    /// <summary>
    /// MoveType picks the member of the union, so set them together: 1 goes with PathParam, 0 with
    /// NoneParam.
    /// </summary>
    [Select(nameof(MoveType))] public CSMapMoveParam MoveParam;
}

/// <summary>A position or direction on the map, in hundredths of a unit.</summary>
[Record]
public partial class CSMapVector2 { public int x, y; }

[Union]
public partial class CSMapMoveParam
{
    /// <summary>
    /// The case numbers are the values of MoveType; a new kind of movement needs a new number here
    /// and a matching MoveType.
    /// </summary>
    [Case(0)] public CSMapMoveNoneParam NoneParam;
    [Case(1)] public CSMapMovePathParam PathParam;
}

[Record]
public partial class CSMapMoveNoneParam { public byte Reserve; }

[Record]
public partial class CSMapMovePathParam
{
    /// <summary>
    /// A path with more than 16 points does not fit in one message.
    /// </summary>
    [Count<byte>("PathWayPtNum", 16)] public List<CSMapVector2> PathWayPt;
}

[Record]
public partial class CSMapShowSettingData
{
    public byte IsShowHorse, IsOpenHorseSys, IsShowPet;
    public byte BianShenType; // 0: none
}

[Message(2501)]
public partial class CSMapNotifyActorEnterViewMini
{
    [Count<byte>("ActorCount", 8)] public List<CSMapActorData> ActorData;
}

[Message(2502)]
public partial class CSMapNotifyActorLeaveView
{
    /// <summary>
    /// Holds only ids, so the actors have to be looked up among those that entered view earlier.
    /// </summary>
    [Count<byte>("ActorCount", 64)] public List<uint> ActorGID;
}

[Message(2503)]
public partial class CSMapSceneLoadedReq { public int MapGID; }

[Message(2504)]
public partial class CSMapSceneLoadedRes { public ProtoResult Result; public int MapGID; }

[Message(2505)]
public partial class CSMapNotifyActorMoveRes { public uint ActorGID; public CSMapActorMoveData MoveData; }

[Message(2506)]
public partial class CSMapNotifyPlayerActorData { public CSMapActorData ActorData; }

[Message(2507)]
public partial class CSMapActorMoveReq { public uint ActorGID; public CSMapActorMoveData MoveData; }

[Message(2508)]
public partial class CSMapActorFixMoveRes
{
    public uint ActorGID;
    public ProtoResult Result;
    public CSMapActorMoveData MoveData;
}

[Message(2509)]
public partial class CSQuitJiangHuMapReq { public byte Reserve; }

[Message(2510)]
public partial class CSQuitJiangHuMapRes { public ProtoResult Result; }

[Message(2511)]
public partial class CSSetIsShowHorseInMapReq { public byte IsShowHorse, IsShowPet; }

[Message(2512)]
public partial class CSSetIsShowHorseInMapRes { public ProtoResult Result; }

[Message(2513)]
public partial class CSMapSendGifReq { public int GifID; }

[Message(2514)]
public partial class CSMapSendGifRes { public ProtoResult Result; }

[Message(2515)]
public partial class CSNotifyMapSendGif { public uint ActorGID; public int GifID; }

[Message(2516)]
public partial class CSMapBianShenReq { public int BianShenType; }

[Message(2517)]
public partial class CSMapBianShenRes { public ProtoResult Result; }

[Message(2518)]
public partial class CSNotifyMapBianShenData
{
    [Count<int>("JiangHuBianShenCnt", 32)] public List<CSJiangHuBianShenEntry> JiangHuBianShenList;
}

[Record]
public partial class CSJiangHuBianShenEntry
{
    /// <summary>
    /// Wider than in CSMapShowSettingData and the broadcast, where the type is a byte, so usable
    /// values stay within 0 to 255.
    /// </summary>
    public uint BianShenType;
    public uint BianShenEndTime; // server seconds
    /// <summary>
    /// Separate from the end of the effect: the form can have ended while its cooldown still runs.
    /// </summary>
    public uint CdEndTime; // server seconds
}

[Message(2519)]
public partial class CSNotifyMapBianShenBroadcast { public uint ActorGID; public byte BianShenType; }

[Message(2548)]
public partial class CSEnterJiangHuMapReq { public byte Reserve; }

[Message(2549)]
public partial class CSEnterJiangHuMapRes
{
    public ProtoResult Result;
    public int MapGID;
    public CSMapActorData ActorData;
    /// <summary>
    /// Check this as well as Result, since a full map is reported by its own flag.
    /// </summary>
    public byte MapIsFull; // 1: the player stays offline
}
