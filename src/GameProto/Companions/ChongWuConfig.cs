namespace ResDef;

[Record]
public partial class PetBaseConfig
{
    public uint PetID;
    [Text(256)] public string PetName;
    [Text(64)] public string Icon;
    public uint ActiveDebrisID;
    public uint InitActiveQualityLevel; // quality after unlocking
    public uint ActiveDebrisCnt; // number of fragments that unlocks it
    public uint ModelID, AITaskID;
    public float MoveSpeed; // units per second
}

/// <summary>A pet's level and what reaching it costs.</summary>
[Record]
public partial class PetUpgradeConfig
{
    public uint PetID, Level, NeedRoleLevel, CostItemID, CostItemCnt, CostCurrencyType, CostCurrencyCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
    public float UpAttackRatio; // fraction of the owner's attack
}

/// <summary>A pet's quality step: what it gives and what the next one costs.</summary>
[Record]
public partial class PetUpQualityConfig
{
    public uint PetID, QualityLevel;
    public uint Quality; // colour grade of the step
    [Text(256)] public string QualityName;
    public uint CostItemID, CostItemCnt;
    public uint DescomposeGetItemCnt; // nothing reads it
    public uint CostCurrencyType, CostCurrencyCnt;
    public float PetAttrCoefficient; // fraction added to the pet's attributes
    public float RoleAttrCoefficient; // fraction added to the attributes that the pet gives its owner
    public float UpAttackRatio; // fraction of the owner's attack, in addition to that of the level
}

[Record]
public partial class PetSkillUnlockConfig
{
    public uint PetID;
    public uint NeedQuality; // required colour grade, not quality level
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
    public int HuanHuaLevel; // star level of the appearance
    public int CurrencyType, CurrencyCnt;
    public uint CostItemID, CostItemCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
}

[Record]
public partial class PetFuncConfig { public uint FuncID; public int Param; }
