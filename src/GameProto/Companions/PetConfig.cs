namespace ResDef;

[Record]
public partial class PetBaseConfig
{
    public uint PetID;
    [Text(256)] public string PetName;
    [Text(64)] public string Icon;
    public uint ActiveDebrisID;
    public uint InitActiveQualityLevel; // the quality with which it comes
    public uint ActiveDebrisCnt; // so many fragments unlock it
    public uint ModelID, AITaskID;
    public float MoveSpeed; // units in a second
}

/// <summary>A pet's level and what reaching it costs.</summary>
[Record]
public partial class PetUpgradeConfig
{
    public uint PetID, Level, NeedRoleLevel, CostItemID, CostItemCnt, CostCurrencyType, CostCurrencyCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
    public float UpAttackRatio; // its share of the master's attack
}

/// <summary>A pet's quality step: what it gives and what the next one costs.</summary>
[Record]
public partial class PetUpQualityConfig
{
    public uint PetID, QualityLevel;
    public uint Quality; // colour grade of the step
    [Text(256)] public string QualityName;
    public uint CostItemID, CostItemCnt, DescomposeGetItemCnt, CostCurrencyType, CostCurrencyCnt;
    public float PetAttrCoefficient; // what the quality adds to the pet's attributes
    public float RoleAttrCoefficient; // what the quality adds to what the pet gives its master
    public float UpAttackRatio; // its share of the master's attack, besides that of the level
}

[Record]
public partial class PetSkillUnlockConfig
{
    public uint PetID;
    public uint NeedQuality; // the colour grade, not the step
    public uint SkillID;
}

/// <summary>An appearance of a pet.</summary>
[Record]
public partial class PetHuanHuaConfig
{
    public uint PetID, HuanHuaID, HuanHuaQuality;
    [Text(256)] public string HuanHuaName;
    public uint ModelID;
    [Text(256)] public string Icon, HeadIcon;
    public uint CostItemID, CostItemCnt;
}

/// <summary>An appearance's star level: what it gives and what the next one costs.</summary>
[Record]
public partial class PetHuanHuaUpStarConfig
{
    public uint HuanHuaID;
    public int HuanHuaLevel; // the look's stars
    public int CurrencyType, CurrencyCnt;
    public uint CostItemID, CostItemCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
}

[Record]
public partial class PetFuncConfig { public uint FuncID; public int Param; }
