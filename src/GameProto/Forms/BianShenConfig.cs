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
    public uint BianShenType; // id of the transformation
    [Text(256)] public string BianShenName;
    public uint ModelID, ActivateItemID, ActivateItemCnt;
    public float BianShenTime; // seconds; BianShenAddTime of the star level adds to it
    public uint SkillID;
    [Text(256)] public string FightIcon, BattleSkillIcon;
    public float BianShenUIPosY, EquipUIPosY, TipsUIPosY;
    public byte IsShowCalZhaoShi;
    public uint LibrarySkillID; // nothing reads it
    [Text(1024)] public string GetTipDesc;
    public uint OpenLevel;
    public uint ShowType; // 0: always listed, 1: once it can be activated, 2: never
}

/// <summary>A transformation's level: what it gives and what the next one costs.</summary>
[Record]
public partial class BianShenLevelConfig
{
    public uint BianShenType; // id of the transformation
    public uint BianShenLevel; // level of the row
    public uint MinPlayerLv;
    public uint TuPoLv; // nothing reads it
    public uint NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A transformation's star level: what it gives and what the next one asks for.</summary>
[Record]
public partial class BianShenUpStarLvConfig
{
    public uint BianShenType; // id of the transformation
    public uint StarLv;
    public uint MinBianShenLv; // required level of the transformation
    [Text(256)] public string StarName;
    public float BianShenAddTime; // additional seconds
    public int BuffID;
    [Fixed(2)] public BianShenUpStarCostItemCfg[] UpStarCostList; // alternatives: one of the items is enough
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    public uint StarNum; // number of stars counted for the collection
    public uint CollectType; // the collection
    public uint UpStarLvCollectType; // id of the collection whose stars are required
    public uint UpStarLvMinStarNum; // required number of stars in that collection
}

[Record]
public partial class BianShenUpStarCostItemCfg { public uint ItemID, ItemCnt; }

[Record]
public partial class BianShenSkillActivateConfig
{
    public uint BianShenType; // id of the transformation
    public uint SkillPos; // position of the skill, from 1
    public uint NeedBianShenStarLv; // 0: open from the start
}

[Record]
public partial class BianShenSkillLvUpConfig
{
    public uint BianShenType; // id of the transformation
    public uint SkillLv;
    public uint SkillPos; // position of the skill, from 1
    public uint NeedBianShenLv; // required level of the transformation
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
    public uint PlayerLevel; // required player level
}

/// <summary>A smelt level: the attributes that can be smelted and what the next level asks for.</summary>
[Record]
public partial class BianShenSmeltConfig
{
    public uint BianShenType; // id of the transformation
    public int SmeltLevel; // number of breakthroughs
    [Text(256)] public string SmeltLevelName;
    public int NeedBianShenLevel; // required level for the next breakthrough
    public int NeedBianShenStarLv; // required star level for the next breakthrough
    public uint NeedItemID, NeedItemCnt;
    [Fixed(4)] public BianShenSmeltItemEntry[] SmeltItemList; // alternatives: one of the items is enough
    [Fixed(4)] public BianShemSmeltAttrEntry[] SmeltAttr;
}

[Record]
public partial class BianShenSmeltItemEntry
{
    public uint ItemID;
    public int ItemCnt;
    public int AddAttrCnt; // number of gains, each for an attribute that isn't at its maximum
}

[Record]
public partial class BianShemSmeltAttrEntry
{
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float Value;
    public int MaxValue; // maximum value that can be smelted
    public int RandMinValue, RandMaxValue; // range of a gain
}

/// <summary>A step of a collection and its reward.</summary>
[Record]
public partial class BianShenCollectConfig
{
    public uint CollectType; // id of the collection
    public int SortID;
    public uint NeedStarNum; // required number of stars in the collection
    public uint BootyID;
    public uint DisplayType; // `BianShenCollectType`
    public uint Param1; // id of the model
    public float Param2; // height of the model
    public BianShenCollectCoordinate Coordinate;
    [Text(256)] public string Name;
    public int LineRotateAngle; // rotation of the line that starts at the step, in degrees
    public int LinePosX, LinePosY;
    public byte IsMirror;
}

[Record]
public partial class BianShenCollectCoordinate { public float X, Y; }

[Record]
public partial class BianShenCollectUnlockConfig
{
    public uint CollectType; // id of the collection
    public uint UnlockNeedType; // nothing reads it
    public uint UnlockNeedNum; // number of active transformations that unlocks the collection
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
