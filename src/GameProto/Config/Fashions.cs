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
    [Text(64)] public string IconMale, IconFemale; // sprite, and the one for female heroes if it differs
    public byte WithModel; // not 0: changes the hero's model
    public byte Quality; // `ColorQuality`
    public byte FashionType; // `FashionType`
    public byte ShowType; // not 0: listed only when owned or unlockable
    [Text(256)] public string FashionTypeName; // name of its kind
    public FashionActiveData ActiveData; // how it is unlocked
    [Text(1024)] public string Description; // text that says how to get it
    public uint Duration; // seconds of use after activation; 0: permanent
}

[Record]
public partial class FashionActiveData
{
    public byte ActiveType; // `FashionActiveType`
    public int ConditionParam1, ConditionParam2, ConditionParam3; // item or currency, and its amount; for UnrealActiveType an item, a currency and its amount
}

[Record]
public partial class FashionUpQualityConfig
{
    public uint FashionID;
    public byte FashionStar; // star level of the row
    public uint ConsumeItemID, ConsumeItemNum; // item and amount for the next star level; 0: this is the last one
    public uint OtherConsumeItemID, OtherConsumeItemNum; // alternative item and amount
    public uint WealthValue; // nothing reads it
    [Fixed(3)] public ResAttrImpactData[] ImpactData; // the attributes that it gives
    public float AddSpeed; // fraction added to the speed of a mount
    [Fixed(3)] public int[] PassiveSkillID; // skills that a mount gets at this star level
}

[Record]
public partial class FashionYuanfenConfig
{
    public uint YuanfenID;
    [Text(256)] public string Name;
    public byte YuanfenLevel; // the bond's level
    public byte ImpactType; // 1: for the player, 2: for the required fashions, 3: for all fashions
    public uint SortID;
    public uint IsHide; // not 0: shown only when a required fashion is active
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
    public byte IsUI; // 1: in windows, 0: in battles
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public int EffectSortLayer; // `SkillEffectSortlayer`: in front of or behind the model
    public float Scale;
}
