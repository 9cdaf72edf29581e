namespace ResDef;

[Record]
public partial class MapConfig
{
    public uint MapID; // names the tile in MapGroupConfig
    [Text(128)] public string LevelCfgPath; // what stands on it: a file of content/Map
    [Fixed(3), Text(128)] public string[] BackgroundPaths; // the ground's template, one for each build's look
    [Text(256)] public string ActorLightProbe;
    public uint Width; // nothing reads it
    public uint Height; // nothing reads it
    [Fixed(3), Text(256)] public string[] MapLoopScenePath; // what drifts over all tiles
    public float MapLoopBaseProp, MapLoopLayerAddVal; // how much its layers go along with the camera
    public LevelPos ViewSize, LevelMapSize;
}

[Record]
public partial class MapGroupConfig
{
    public uint MapGroupId; // the group, as levels name it
    public uint RandomWidth; // how often the tile is drawn
    public uint MapId;
}

[Record]
public partial class LevelPos { public float X, Y; }

[Record]
public partial class MapItemCfg
{
    public uint ItemID; // names the thing in layouts
    public float Width, Height; // its size; a wall of air has it from the layout
    public float DisplayScale, DisplayOffsetX, DisplayOffsetY;
    public int SortOrderIndex; // 0: by its place, else fixed on the background
    [Fixed(3), Text(128)] public string[] ResPath; // how it looks
    public byte Type; // MapItemType
    public byte ForbidAdjustOrder; // not 0: isn't sorted at all
    public uint BuffId, ForMonsterBuffId;
    public float DotTime; // seconds between two effects on who stands there
    public int DotEff;
    public float Atk; // damage of a trap, before the level's rate
    public uint AutoDestroy;
    public float AutoDestroyDelayTime; // seconds until it goes by itself
    [Fixed(6)] public float[] param;
}

/// <summary>A change of the camera's view, and its way back.</summary>
[Record]
public partial class ViewChangeConfig
{
    public uint ViewChgID; // names the row
    public float ViewChgValue; // how much is seen, 1 as usual
    public float ChgTime, KeepTime, RevertTime; // seconds
}

[Record]
public partial class WaterConfig { [Text(32)] public string WaterKey, Res; }

/// <summary>How figures are lit in a chapter.</summary>
[Record]
public partial class LevelActorMatParamConfig
{
    public int ChapterID;
    public float ShadowON;
    public ColorRGB BaseColor;
    public float BasePos, BaseSmooth;
    public ColorRGB ItemColor, ItemShadow, SkinColor, SkinShadow;
    public float ShadowScale;
    public ColorRGB HighColor, RimColor;
    public float RimPos, RimSmooth, RimScale, RimXPos, RimXSmooth, RimYPos, RimShadowPos;
}

[Record]
public partial class ColorRGB { public byte ColorR, ColorG, ColorB; }
