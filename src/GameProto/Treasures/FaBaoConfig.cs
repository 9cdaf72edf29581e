namespace ResDef;

/// <summary>Limits of the older magic treasures and their spirits. Nothing reads it.</summary>
[Record]
public partial class FaBaoParamConfig
{
    public uint FightFaBaoCnt, OneFaBaoMaxSpiritCnt, FreeWishFaBaoSpiritInterval;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>A level of an older magic treasure. Nothing reads it.</summary>
[Record]
public partial class FaBaoLevelConfig
{
    public uint FaBaoType, FaBaoLevel, MinPlayerLv, TuPoLv, NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

[Record]
public partial class FaBaoBaseConfig
{
    public uint FaBaoType; // id of the row
    [Text(256)] public string FaBaoName;
    public uint ModelID, ActivateItemID, ActivateItemCnt;
    [Fixed(6)] public uint[] EffectID;
    [Fixed(6)] public uint[] YardEffectID; // nothing reads it
    public float FaBaoUIPosY, EquipUIPosY, EquipUIPosZ, TipsUIPosY;
    [Text(1024)] public string GetTipDesc;
    public uint OpenLevel;
}

/// <summary>What unlocks a skill of an older magic treasure. Nothing reads it.</summary>
[Record]
public partial class FaBaoSkillActivateConfig { public uint FaBaoType, SkillPos, NeedFaBaoLv, NeedItemID, NeedItemCnt; }

/// <summary>A level of an older magic treasure's skill. Nothing reads it.</summary>
[Record]
public partial class FaBaoSkillLvUpConfig
{
    public uint FaBaoType, SkillLv, SkillPos, NeedFaBaoLv, NeedItemID, NeedItemCnt, SkillLibraryID;
}

/// <summary>A temper level of the older magic treasures. Nothing reads it.</summary>
[Record]
public partial class FaBaoTemperConfig
{
    public uint Type, TemperLevel, BreakItemID, BreakItemCnt, BreakItemID2, BreakItemCnt2, TemperItemID, TemperItemCnt;
    [Fixed(4)] public FaBaoTemperAttrEntry[] TemperAttrList;
}

[Record]
public partial class FaBaoTemperAttrEntry
{
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float Value, MaxValue, RandMinLimit, RandMaxLimit;
}
