namespace ResDef;

[Record]
public partial class SummonBaseConfig
{
    public uint SummonID, SummonQuality;
    [Text(256)] public string Name;
    [Text(128)] public string Icon, FightIcon;
    public float Speed; // nothing reads it
    [Text(128)] public string BaseIcon;
    public uint ModelID, ActivateItemID, ActivateItemCnt;
    public float OffsetPosY;
    [Fixed(4)] public uint[] SummonAI; // nothing reads it
    [Text(1024)] public string GetTipDesc;
    public uint FightTime; // seconds on the field
    public uint OpenLevel;
}

/// <summary>A summon's level: what it gives and what the next one costs.</summary>
[Record]
public partial class SummonLevelConfig
{
    public uint SummonID, Level, MinPlayerLv, NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] SummonAttrList;
    [Fixed(4)] public ResAttrImpactData[] RoleAttrList;
}

/// <summary>A level of one of a summon's forms: what it gives and what the next one costs.</summary>
[Record]
public partial class SummonAwakeConfig
{
    public uint SummonID;
    public uint SummonAwakeType; // id of the form
    public uint AwakeUpQuality;
    public uint Level; // 0: not yet awakened
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
    public uint ModelID, NeedItemID, NeedItemCnt;
    [Fixed(2)] public ResAttrImpactData[] SummonAttrList;
    [Fixed(2)] public ResAttrImpactData[] InheritAttrList; // fractions of the player's attributes
    [Fixed(2)] public ResAttrImpactData[] RoleAttrList;
}

[Record]
public partial class SummonSkillConfig
{
    public uint SummonID;
    public uint SkillType; // skill slot
    public uint SkillLv;
    public uint UnlockiLv; // required summon level
    public uint NeedItemID, NeedItemCnt, SummonSkillID;
    [Text(256)] public string SkillName;
    [Text(1024)] public string SkillDesc;
}

/// <summary>A furnace level: what it gives and what the next one costs.</summary>
[Record]
public partial class SummonStoveConfig
{
    public uint StoveLv; // level of the furnace
    public uint NeedMoneyType, NeedMoneyCnt;
    [Fixed(3)] public ResAttrImpactData[] StoveAttrList;
    public uint FightCnt; // maximum number of summons in battle
    public uint FightTime; // seconds on the field
}

/// <summary>Fuel collected, by the summons' total fight value.</summary>
[Record]
public partial class StoveCollectConfig
{
    public uint MinFightVal; // minimum fight value
    public uint MaxFightVal; // maximum (exclusive)
    public uint CollectMoneyType; // nothing reads it
    public uint CollectMoneyCnt;
}

/// <summary>A fight slot and the player level that opens it.</summary>
[Record]
public partial class SummonFightConfig
{
    public uint Index; // number of the slot
    public uint PlayerLevel; // required player level
}

/// <summary>Parameters of summons. Nothing reads it.</summary>
[Record]
public partial class SummonParamConfig { public int FuncID; public float FuncVal; }
