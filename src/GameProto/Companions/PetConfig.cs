namespace ResDef;

[Record]
public partial class PetBaseConfig
{
    public uint PetID;
    [Text(256)] public string PetName;
    [Text(64)] public string Icon;
    public uint ActiveDebrisID, InitActiveQualityLevel, ActiveDebrisCnt, ModelID, AITaskID;
    public float MoveSpeed;
}

/// <summary>A pet's level and what reaching it costs.</summary>
[Record]
public partial class PetUpgradeConfig
{
    public uint PetID, Level, NeedRoleLevel, CostItemID, CostItemCnt, CostCurrencyType, CostCurrencyCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
    public float UpAttackRatio;
}

/// <summary>A pet's quality step: what it gives and what the next one costs.</summary>
[Record]
public partial class PetUpQualityConfig
{
    public uint PetID, QualityLevel;
    public uint Quality; // colour grade of the step
    [Text(256)] public string QualityName;
    public uint CostItemID, CostItemCnt, DescomposeGetItemCnt, CostCurrencyType, CostCurrencyCnt;
    public float PetAttrCoefficient, RoleAttrCoefficient, UpAttackRatio;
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
    public int HuanHuaLevel, CurrencyType, CurrencyCnt;
    public uint CostItemID, CostItemCnt;
    [Fixed(3)] public ResAttrImpactData[] PetAttr;
    [Fixed(3)] public ResAttrImpactData[] RoleAttr;
}

[Record]
public partial class PetFuncConfig { public uint FuncID; public int Param; }
