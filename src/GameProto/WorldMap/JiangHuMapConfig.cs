namespace ResDef;

[Record]
public partial class JiangHuMapConfig
{
    public uint MapID;
    public int ViewGridSize, PlayerViewMaxPlayerCnt, SearchViewDist, ViewRefreshMinInterval, MaxMapDim; // nothing reads them
    public float PosX, PosY;
    public int PosRadius; // nothing reads it
    public float ForwardX, ForwardY; // nothing reads them
    public int MoveSpeed; // walking speed
    public uint ResourceID; // `JiangHuResourceConfig`, `JiangHuLayerMoveConfig`
    public uint LayerNum; // layers count from 1
    public int FloorWidth, FloorHeight; // size of the walkable area
    public float FloorOffSetX, FloorOffSetY;
    public uint PeopleClickAreaHeight; // nothing reads it
}

/// <summary>A piece of scenery.</summary>
[Record]
public partial class JiangHuResourceConfig
{
    public uint ResourceID;
    public uint Layer; // the layer of the map
    public uint LayerSort;
    [Text(128)] public string ResourcePicture; // name of a sprite
    public float OffSetX, OffSetY;
    public uint IsReverse; // 1: mirrored
}

[Record]
public partial class JiangHuBuildingConfig
{
    public uint SystemId; // `FuncType`
    public uint BuildingID;
    public uint BuildingType; // 3: the map boss
    public int TypeParam; // for a leaderboard: `CSRankIDCommonList`
    [Text(256)] public string BuildingName;
    [Text(128)] public string BuildingIcon;
    public float BuildingPosX, BuildingPosY, NavigatePosX, NavigatePosY, NameOffSetX, NameOffSetY;
    public uint BuildingLayer; // the layer of the map
    public uint LayerSort;
    public uint HideBuilding; // 1: hidden
    public uint ClickWidth, ClickHeight; // size of the touch area
}

/// <summary>How fast a layer of scenery scrolls.</summary>
[Record]
public partial class JiangHuLayerMoveConfig
{
    public uint ResourceID; // the map's `ResourceID`
    public uint Layer; // the layer of the map
    public float Speed; // scroll speed relative to the floor
}

[Record]
public partial class JiangHuNpcConfig
{
    public uint NPCID; // id of the row
    public uint ModelID;
    [Text(1024)] public string DrawingResources; // name of a sprite
    [Text(256)] public string NpcName;
    public float StartPosX, StartPosY;
    public float NavigatePivotPosX; // where players stop who walk to the NPC, relative to its position
    public float NavigatePivotPosY;
    public float LeftLimitX; // left end of its route
    public float LeftLimitY; // left end of its route
    public float RightLimitX, RightLimitY; // right end of its route
    public float MoveTime; // seconds between pauses
    public float IdelTime; // seconds
    public float MoveSpeed; // walking speed
    public float ModelScale;
}

[Record]
public partial class JiangHuParamConfig
{
    public uint FuncID; // `JiangHuFuncID`
    public float FuncParam;
}

public enum JiangHuFuncID
{
    PLAYERVIEWDISTANCE = 1,
    PLAYERNUMLIMIT = 2,
    PLAYERDELAYDISAPPEARTIME = 3,
    RANKITEMPOSX = 4,
    RANKITEMPOSY = 5,
    BGLAYER = 6,
    BACKVIEWLAYER = 7,
    BACKBUILDINGLAYER = 8,
    MIDDLEBUILDINGLAYER = 9,
    FLOORLAYER = 10,
    FRONTLAYER = 11,

    /// <summary>Maximum number of players shown, for the setting "few"; then for "some" and "many".</summary>
    PEOPLEONSCREENLESS = 12,
    PEOPLEONSCREENMIDDLE = 13,
    PEOPLEONSCREENMORE = 14,
    OCCLUSIONVALUEX = 15,
    OCCLUSIONVALUEY = 16,
    ACTORTRANSPARENTVALUE = 17,
    PETFOLLOWDIS = 18,
    LEAVEJIANGHUDELAYTIMES = 19, // seconds
    ACTORNAMEOFFSETY = 20,
    ACTORTITLEOFFSETY = 21,
    SHADOWSCALE = 22,
    JIANGHUMAPDEFAULTID = 23,
    BIANSHENTIME = 24, // seconds
    BIANSHENCDTIME = 25, // seconds after its end
    EMOJISSHOWTIME = 26, // seconds
    EMOJISENDCD = 27,
}
