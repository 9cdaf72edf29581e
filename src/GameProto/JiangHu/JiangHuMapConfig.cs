namespace ResDef;

[Record]
public partial class JiangHuMapConfig
{
    public uint MapID;
    public int ViewGridSize, PlayerViewMaxPlayerCnt, SearchViewDist, ViewRefreshMinInterval, MaxMapDim;
    public float PosX, PosY;
    public int PosRadius;
    public float ForwardX, ForwardY;
    public int MoveSpeed; // how fast heroes walk there
    public uint ResourceID; // JiangHuResourceConfig, JiangHuLayerMoveConfig
    public uint LayerNum; // layers count from 1
    public int FloorWidth, FloorHeight; // where heroes can walk
    public float FloorOffSetX, FloorOffSetY;
    public uint PeopleClickAreaHeight;
}

/// <summary>A piece of scenery.</summary>
[Record]
public partial class JiangHuResourceConfig
{
    public uint ResourceID;
    public uint Layer; // the layer of the map
    public uint LayerSort;
    [Text(128)] public string ResourcePicture; // a drawing
    public float OffSetX, OffSetY;
    public uint IsReverse; // 1: mirrored
}

[Record]
public partial class JiangHuBuildingConfig
{
    public uint SystemId; // FuncType
    public uint BuildingID;
    public uint BuildingType; // 3: the map boss
    public int TypeParam; // which leaderboard, for the building of one: `CSRankIDCommonList`
    [Text(256)] public string BuildingName;
    [Text(128)] public string BuildingIcon;
    public float BuildingPosX, BuildingPosY, NavigatePosX, NavigatePosY, NameOffSetX, NameOffSetY;
    public uint BuildingLayer; // the layer of the map
    public uint LayerSort;
    public uint HideBuilding; // 1 leaves it out
    public uint ClickWidth, ClickHeight; // what can be touched
}

/// <summary>How fast a layer of scenery scrolls.</summary>
[Record]
public partial class JiangHuLayerMoveConfig
{
    public uint ResourceID; // the map's `ResourceID`
    public uint Layer; // the layer of the map
    public float Speed; // how far it goes along with the floor, 1 for the same way
}

[Record]
public partial class JiangHuNpcConfig
{
    public uint NPCID; // names the row
    public uint ModelID;
    [Text(1024)] public string DrawingResources; // a drawing
    [Text(256)] public string NpcName;
    public float StartPosX, StartPosY;
    public float NavigatePivotPosX; // where a player who walks to the NPC stops, from its position
    public float NavigatePivotPosY;
    public float LeftLimitX; // the ends of its beat
    public float LeftLimitY; // how far he walks to the left
    public float RightLimitX, RightLimitY; // how far he walks to the right
    public float MoveTime; // seconds between pauses
    public float IdelTime; // seconds
    public float MoveSpeed; // how fast he walks
    public float ModelScale;
}

[Record]
public partial class JiangHuParamConfig
{
    public uint FuncID; // JiangHuFuncID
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
    PEOPLEONSCREENLESS = 12,
    PEOPLEONSCREENMIDDLE = 13,
    PEOPLEONSCREENMORE = 14,
    OCCLUSIONVALUEX = 15,
    OCCLUSIONVALUEY = 16,
    ACTORTRANSPARENTVALUE = 17,
    PETFOLLOWDIS = 18,
    LEAVEJIANGHUDELAYTIMES = 19,
    ACTORNAMEOFFSETY = 20,
    ACTORTITLEOFFSETY = 21,
    SHADOWSCALE = 22,
    JIANGHUMAPDEFAULTID = 23,
    BIANSHENTIME = 24,
    BIANSHENCDTIME = 25,
    EMOJISSHOWTIME = 26,
    EMOJISENDCD = 27,
}
