namespace ResDef;

[Record]
public partial class MapConfig
{
    public uint MapID;
    [Text(128)] public string LevelCfgPath;
    [Fixed(3), Text(128)] public string[] BackgroundPaths;
    [Text(256)] public string ActorLightProbe;
    public uint Width, Height;
    [Fixed(3), Text(256)] public string[] MapLoopScenePath;
    public float MapLoopBaseProp, MapLoopLayerAddVal;
    public LevelPos ViewSize, LevelMapSize;
}

[Record]
public partial class MapGroupConfig { public uint MapGroupId, RandomWidth, MapId; }

[Record]
public partial class LevelPos { public float X, Y; }

[Record]
public partial class MapItemCfg
{
    public uint ItemID;
    public float Width, Height, DisplayScale, DisplayOffsetX, DisplayOffsetY;
    public int SortOrderIndex; // 0: by its place, else fixed on the background
    [Fixed(3), Text(128)] public string[] ResPath;
    public byte Type; // MapItemType
    public byte ForbidAdjustOrder; // not 0: isn't sorted at all
    public uint BuffId, ForMonsterBuffId;
    public float DotTime; // seconds
    public int DotEff;
    public float Atk;
    public uint AutoDestroy;
    public float AutoDestroyDelayTime; // seconds
    [Fixed(6)] public float[] param;
}

/// <summary>A change of the camera's view, and its way back.</summary>
[Record]
public partial class ViewChangeConfig
{
    public uint ViewChgID;
    public float ViewChgValue;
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
