namespace ResDef;

[Record]
public partial class MapConfig
{
    public uint MapID; // id used in `MapGroupConfig`
    [Text(128)] public string LevelCfgPath; // objects on it: file in content/Map
    [Fixed(3), Text(128)] public string[] BackgroundPaths; // templates of the ground, one for each theme of the build
    [Text(256)] public string ActorLightProbe; // nothing reads it
    public uint Width; // nothing reads it
    public uint Height; // nothing reads it
    [Fixed(3), Text(256)] public string[] MapLoopScenePath; // templates of parallax scenery, one for each theme; that of the group's first map serves all
    public float MapLoopBaseProp, MapLoopLayerAddVal; // parallax: layer i moves by 1 / (1 + MapLoopBaseProp - i * MapLoopLayerAddVal) of the camera's distance
    public LevelPos ViewSize, LevelMapSize; // nothing reads it
}

[Record]
public partial class MapGroupConfig
{
    public uint MapGroupId; // id used by MapGroupID of `LevelBaseConfig`
    public uint RandomWidth; // weight in the random draw
    public uint MapId;
}

[Record]
public partial class LevelPos { public float X, Y; }

[Record]
public partial class MapItemCfg
{
    public uint ItemID; // id used in layouts
    public float Width, Height; // size; that of an air wall is in the layout
    public float DisplayScale, DisplayOffsetX, DisplayOffsetY;
    public int SortOrderIndex; // 0: sorted by position, otherwise a fixed order in the background
    [Fixed(3), Text(128)] public string[] ResPath; // templates, one for each theme of the build
    public byte Type; // `MapItemType`
    public byte ForbidAdjustOrder; // not 0: keeps the sorting order of its template
    public uint BuffId, ForMonsterBuffId; // buffs for those who touch it; grass has the second one, for monsters
    public float DotTime; // seconds between two effects on an actor that stays there
    public int DotEff; // nothing reads it
    public float Atk; // damage of a trap, before the rate of the level
    public uint AutoDestroy; // 1: destroyed after its first effect
    public float AutoDestroyDelayTime; // seconds until it is destroyed
    [Fixed(6)] public float[] param; // their meaning depends on the type
}

/// <summary>A temporary change of the camera's view.</summary>
[Record]
public partial class ViewChangeConfig
{
    public uint ViewChgID; // id of the row
    public float ViewChgValue; // factor on the visible area
    public float ChgTime, KeepTime, RevertTime; // seconds
}

/// <summary>The resource that shows a kind of water. Nothing reads it.</summary>
[Record]
public partial class WaterConfig { [Text(32)] public string WaterKey, Res; }

/// <summary>Lighting of the models in a chapter. Nothing reads it.</summary>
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
