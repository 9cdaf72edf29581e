namespace ResDef;

[Record]
public partial class BianShenParamConfig
{
    public int BianShenFuncID; // `BianShenFuncID`
    public float FuncVal;
}

[Record]
public partial class BianShenBaseConfig
{
    public uint BianShenType; // the form
    [Text(256)] public string BianShenName;
    public uint ModelID, ActivateItemID, ActivateItemCnt;
    public float BianShenTime; // BianShenAddTime of the star level adds to it
    public uint SkillID;
    [Text(256)] public string FightIcon, BattleSkillIcon;
    public float BianShenUIPosY, EquipUIPosY, TipsUIPosY;
    public byte IsShowCalZhaoShi;
    public uint LibrarySkillID;
    [Text(1024)] public string GetTipDesc;
    public uint OpenLevel;
    public uint ShowType; // 0: always listed, 1: once it can be activated, 2: never
}

/// <summary>A transformation's level: what it gives and what the next one costs.</summary>
[Record]
public partial class BianShenLevelConfig
{
    public uint BianShenType; // the form
    public uint BianShenLevel; // its level
    public uint MinPlayerLv, TuPoLv, NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A transformation's star level: what it gives and what the next one asks for.</summary>
[Record]
public partial class BianShenUpStarLvConfig
{
    public uint BianShenType; // the form
    public uint StarLv;
    public uint MinBianShenLv; // the form's level that it takes
    [Text(256)] public string StarName;
    public float BianShenAddTime;
    public int BuffID;
    [Fixed(2)] public BianShenUpStarCostItemCfg[] UpStarCostList; // either one pays
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    public uint StarNum; // stars it counts for the collection
    public uint CollectType; // the collection
    public uint UpStarLvCollectType; // the collection whose stars it takes
    public uint UpStarLvMinStarNum; // so many stars of that collection
}

[Record]
public partial class BianShenUpStarCostItemCfg { public uint ItemID, ItemCnt; }

[Record]
public partial class BianShenSkillActivateConfig
{
    public uint BianShenType; // the form
    public uint SkillPos; // which of its skills, from 1
    public uint NeedBianShenStarLv; // 0: open from the start
}

[Record]
public partial class BianShenSkillLvUpConfig
{
    public uint BianShenType; // the form
    public uint SkillLv;
    public uint SkillPos; // which of its skills, from 1
    public uint NeedBianShenLv; // the form's level that it takes
    public uint NeedItemID, NeedItemCnt;
    [Text(256)] public string SKillName;
    [Text(1024)] public string SKillDesc;
    [Fixed(4)] public uint[] BianShenSkillList;
}

/// <summary>A deployment slot and the player level that opens it.</summary>
[Record]
public partial class BianShenFightConfig
{
    public uint Index; // from 1
    public uint PlayerLevel; // the hero's level that opens the slot
}

/// <summary>A smelt level: the attributes that can be smelted and what the next level asks for.</summary>
[Record]
public partial class BianShenSmeltConfig
{
    public uint BianShenType; // the form
    public int SmeltLevel; // how often it has broken through
    [Text(256)] public string SmeltLevelName;
    public int NeedBianShenLevel; // the form's level that the next break-through takes
    public int NeedBianShenStarLv; // the form's stars that the next break-through takes
    public uint NeedItemID, NeedItemCnt;
    [Fixed(4)] public BianShenSmeltItemEntry[] SmeltItemList; // any one of them serves
    [Fixed(4)] public BianShemSmeltAttrEntry[] SmeltAttr;
}

[Record]
public partial class BianShenSmeltItemEntry { public uint ItemID; public int ItemCnt, AddAttrCnt; }

[Record]
public partial class BianShemSmeltAttrEntry
{
    public short DataType;
    public byte AddType;
    public float Value;
    public int MaxValue; // the most that can be smelted
    public int RandMinValue, RandMaxValue;
}

/// <summary>A step of a collection and its reward.</summary>
[Record]
public partial class BianShenCollectConfig
{
    public uint CollectType; // which collection
    public int SortID;
    public uint NeedStarNum; // stars of the whole collection
    public uint BootyID;
    public uint DisplayType; // BianShenCollectType
    public uint Param1; // model id
    public float Param2; // height of the model
    public BianShenCollectCoordinate Coordinate;
    [Text(256)] public string Name;
    public int LineRotateAngle; // the line drawn from the step; degrees
    public int LinePosX, LinePosY;
    public byte IsMirror;
}

[Record]
public partial class BianShenCollectCoordinate { public float X, Y; }

[Record]
public partial class BianShenCollectUnlockConfig
{
    public uint CollectType; // which collection
    public uint UnlockNeedType;
    public uint UnlockNeedNum; // active transformations that open the collection
}

public enum BianShenFuncID
{
    FightBianShenCnt = 1,
    BianShenUnDeadBuffID = 2,
    ModelScaleID = 3,
}

public enum BianShenCollectType
{
    ItemType = 1,
    ModelType = 2,
    BoxType = 3,
}
