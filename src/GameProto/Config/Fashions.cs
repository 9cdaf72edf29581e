namespace ResDef;

public enum FashionType
{
    FashionTypeNone = 0, WeaponFashionSwordType, WeaponFashionBowType, WeaponFashionFanType,
    WeaponFashionFlyCutterType = 4, WingFashionType = 97, HorseFashionType, ClothFashionType,
    WeaponFrameFashionType = 101, RingFrameFashionType, ClothFrameFashionType, NecklaceFrameFashionType,
    TrousersFrameFashionType = 105, ShoeFrameFashionType, TypeNum = 13,
}

[Record]
public partial class FashionConfig
{
    public uint FashionID;
    [Text(256)] public string Name;
    [Text(64)] public string IconMale, IconFemale; // the drawing, and another one for women if it differs
    public byte WithModel; // not 0: changes the hero's figure
    public byte Quality; // ColorQuality
    public byte FashionType; // FashionType
    public byte ShowType; // not 0: only who owns it, or could have it, sees it
    [Text(256)] public string FashionTypeName; // what players call its kind
    public FashionActiveData ActiveData; // how it is unlocked
    [Text(1024)] public string Description; // how one comes by it
    public uint Duration; // seconds that it lasts; 0 for ever
}

[Record]
public partial class FashionActiveData
{
    public byte ActiveType;
    public int ConditionParam1, ConditionParam2, ConditionParam3;
}

[Record]
public partial class FashionUpQualityConfig
{
    public uint FashionID; // the fashion, and the star that the row is for
    public byte FashionStar; // the fashion, and the star that the row is for
    public uint ConsumeItemID, ConsumeItemNum; // goods for the next star; 0: it is the last
    public uint OtherConsumeItemID, OtherConsumeItemNum; // what does in their place
    public uint WealthValue;
    [Fixed(3)] public ResAttrImpactData[] ImpactData; // the attributes that it gives
    public float AddSpeed; // a share by which a mount is faster
    [Fixed(3)] public int[] PassiveSkillID; // what a mount can do from this star on
}

[Record]
public partial class FashionYuanfenConfig
{
    public uint YuanfenID;
    [Text(256)] public string Name;
    public byte YuanfenLevel; // the bond's level
    public byte ImpactType; // whom its attributes are for
    public uint SortID;
    public uint IsHide; // not 0: shown only once a demanded fashion is active
    [Fixed(4)] public FashionYuanfenDemandInfo[] UpNeedDemand;
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class FashionYuanfenDemandInfo { public uint FashionID; public byte FashionLevel; }

[Record]
public partial class FashionRangeConfig
{
    public uint FashionID;
    [Text(64)] public string Icon;
    [Text(256)] public string EffectPath;
}

[Record]
public partial class FashionShowConfig
{
    public uint FashionID;
    [Fixed(7)] public uint[] ConnectionFashionList; // 0: empty
}

[Record]
public partial class FashionKindEffectConfig
{
    public uint ID;
    public byte EffectType; // nothing reads it
    public byte IsUI;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public int EffectSortLayer; // before or behind the figure: `SkillEffectSortlayer`
    public float Scale;
}
