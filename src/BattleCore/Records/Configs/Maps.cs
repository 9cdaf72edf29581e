using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class MapConfig
{
    public uint MapID;
    [Text(128)] public string LevelCfgPath;
    public uint Width, Height; // the battle doesn't read them
}

[Record]
public partial class MapGroupConfig
{
    public uint MapGroupId;
    public uint RandomWidth; // weight in the random draw
    public uint MapId;
}

[Record]
public partial class MapPathAreaConfig
{
    public uint LevelID;
    public uint GridID; // rows with the same id describe one rectangle
    public FP GirdWidth, GirdHeight; // along x and along z
    public FP CenterX, CenterY;
    [Fixed(4)] public byte[] AreaGroup; // ids of the areas that it belongs to; 0: none
}

[Record]
public partial class LevelPos { public FP X, Y; }

[Record]
public partial class PlayerBornPosConfig
{
    public uint ID;
    public int Num; // number of players
    [Fixed(5)] public LevelPos[] BornPosList;
}

public enum MapItemType
{
    MapItemNormal = 1,
    MapItemWater = 2,
    MapItemObstacle = 3,
    MapItemTrap = 4, // spikes that extend and retract
    SpringBord = 5,
    Wheel = 6,
    Grass = 7,
    Ice = 8,
    TrapRealTime = 9, // a trap that is always active
    TeleporterPos = 10,
    DisplayItem = 11, // only the view shows it
    DestructibleItem = 12,
    AirWall = 13,
    MapItemBed = 14, // a place for a machine
    SpecialFence = 15, // a fence of the players' side
    EscortPoint = 16,
    DemonPoint = 17,
}

[Record]
public partial class MapItemCfg
{
    public uint ItemID;
    public FP Width, Height;
    public byte Type; // MapItemType
    public uint BuffId, ForMonsterBuffId;
    public FP DotTime; // seconds between two buffs to one actor in grass
    public int DotEff; // the battle doesn't read it
    public FP Atk; // damage of a trap, added to that of its buff
    public uint AutoDestroy; // 1: destroyed after its first effect
    public FP AutoDestroyDelayTime; // seconds
    [Fixed(6)] public FP[] param; // meaning depends on the type
}
