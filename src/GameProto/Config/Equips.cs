namespace ResDef;

public enum EquipPosDefine
{
    EquipNone = 0,
    EquipWeapon = 1,
    EquipRing = 2,
    EquipCloth = 3,
    EquipNecklace = 4,
    EquipTrousers = 5,
    EquipShoe = 6,
}

public enum WeaponType
{
    WeaponNone = 0,
    WeaponJian = 1,
    WeaponNu = 2,
    WeaponShan = 3,
    WeaponFeiDao = 4,
}

[Record]
public partial class EquipConfig
{
    public uint ItemID; // names the piece everywhere; no goods may have the same
    [Text(256)] public string Name; // what players read
    [Text(64)] public string Icon, IconFemale; // the drawing, and another one for women if it differs
    public uint EquipModelID; // how it looks on the hero
    [Text(1024)] public string TendencyDescription; // what a weapon is like
    [Text(1024)] public string Description; // what players read
    public int PinJie; // its tier, from which its highest level and the price of its growth follow
    public int Type; // EquipPosDefine
    public uint ItemSort;
    public int WearMinLv; // the hero's level from which it can be worn
    [Fixed(4)] public ResAttrLvImpactData[] ImpactData; // the attributes that it gives
    public int BuffID; // nothing reads it
    public byte WeaponType; // WeaponType
    public int FashionID; // the fashion whose looks it has; 0: its own
    public int SuitID;
    public int ExtraAttrLibID; // the rows of ExtraAttrCfg that its further attributes are drawn from
    [Fixed(6)] public EquipOpenHoleConfig[] OpenHoleList; // from which level of the piece each hole is open, and which stones fit
}

[Record]
public partial class EquipOpenHoleConfig { public int OpenLevel, StoneType; }

[Record]
public partial class ResAttrLvImpactData
{
    public short DataType;
    public byte AddType;
    public float Value, LvAddValue;
}

[Record]
public partial class StoneConfig
{
    public uint ItemID;
    public byte Quality;
    public byte Type; // fits into a hole with this `StoneType`
    public int Level;
    [Fixed(2)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpLevelConfig
{
    public uint Type, Level; // EquipPosDefine, and the level that the row is for
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
    public int MoneyType, MoneyNum, DecomposeMoneyNum;
}

[Record]
public partial class EquipMaxUpLevelConfig
{
    public int PinJie; // the equipment's tier
    public int Quality;
    public uint MaxLevel; // the highest level that it reaches
}

[Record]
public partial class EquipUpStarLvConfig
{
    public uint EquipType; // the place on the hero: `EquipPosDefine`
    public uint StarLv, MinPlayerLv;
    public int WakeUpLv; // steps with the same one awaken together
    [Fixed(3)] public EquipUpStarCostItemCfg[] EquipUpStarCostList;
    public uint CostMoneyType, CostMoneyCnt;
    public uint FullWishVal; // so much blessing makes the next step certain
    public float AttrAddRate; // what the stars add to the basic attributes
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpStarCostItemCfg { public uint ItemID, ItemCnt, SuccRate, WishVal; }

[Record]
public partial class EquipStarLvSuitConfig
{
    public uint SuitStarLv; // the stars that all six pieces must have
    [Text(256)] public string SuitName;
    public uint EffectID;
    [Fixed(5)] public ResAttrImpactData[] ImpactData;
    public uint WakeUpStep; // what the window calls it
    public uint WakeUpLv; // nothing reads it
    public int Level;
    [Text(64)] public string Icon;
    [Text(1024)] public string SuitStarDesc;
}

[Record]
public partial class EquipSuitConfig
{
    public int SuitID;
    [Text(256)] public string SuitName;
    [Text(256)] public string SuitAbbreviation; // what stands on the pieces
    [Fixed(4)] public SuitActiveConfig[] SuitActiveList;
}

[Record]
public partial class SuitActiveConfig { public int Num; public ResAttrImpactData ImpactData; }

[Record]
public partial class EquipQualitySuitConfig
{
    public int PinJie; // the equipment's tier
    public int Quality;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
    public int Level;
    [Text(64)] public string Icon;
}

[Record]
public partial class EquipPrefixParamConfig
{
    public int Quality;
    public int Prefix; // the equipment's grade
    [Text(256)] public string PrefixName;
    public int ExtraAttrNum; // how many further attributes it has
    public float LevelParam, AttachAttrParam; // added to 1: what its attributes are multiplied by, and its further ones
}

[Record]
public partial class EquipReforgeConfig
{
    public uint EquipPinJie; // the equipment's tier
    public byte Quality;
    public byte Prefix; // the equipment's grade
    public int MoneyType, MoneyNum;
    public int DecomposeMoneyNum, DecomposeGoldNum; // what salvaging it gives
    public int XiLianMoneyType, XiLianMoneyNum; // the price of other attributes
    public int MinPlayerLv;
}

[Record]
public partial class EquipLvFixAttrConfig
{
    public int EquipType;
    public uint EquipLevel;
    [Fixed(2)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class ExtraAttrCfg
{
    public int PlanID; // the library, as EquipConfig names it
    public int AttrIdx; // tells the attributes of a library apart
    public int Weight; // how often it is drawn
    public ResZhaoShiAttrImpactData ImpactData;
}

[Record]
public partial class ResZhaoShiAttrImpactData
{
    public int ZhaoShiID;
    public short DataType;
    public byte AddType;
    public float Value;
}
