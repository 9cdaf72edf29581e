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
    public uint ItemID;
    [Text(256)] public string Name;
    [Text(64)] public string Icon, IconFemale;
    public uint EquipModelID;
    [Text(1024)] public string TendencyDescription, Description;
    public int PinJie, Type;
    public uint ItemSort;
    public int WearMinLv;
    [Fixed(4)] public ResAttrLvImpactData[] ImpactData;
    public int BuffID;
    public byte WeaponType;
    public int FashionID, SuitID, ExtraAttrLibID;
    [Fixed(6)] public EquipOpenHoleConfig[] OpenHoleList;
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
    public byte Quality, Type;
    public int Level;
    [Fixed(2)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpLevelConfig
{
    public uint Type, Level;
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
    public int MoneyType, MoneyNum, DecomposeMoneyNum;
}

[Record]
public partial class EquipMaxUpLevelConfig { public int PinJie, Quality; public uint MaxLevel; }

[Record]
public partial class EquipUpStarLvConfig
{
    public uint EquipType, StarLv, MinPlayerLv;
    public int WakeUpLv;
    [Fixed(3)] public EquipUpStarCostItemCfg[] EquipUpStarCostList;
    public uint CostMoneyType, CostMoneyCnt, FullWishVal;
    public float AttrAddRate;
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpStarCostItemCfg { public uint ItemID, ItemCnt, SuccRate, WishVal; }

[Record]
public partial class EquipStarLvSuitConfig
{
    public uint SuitStarLv;
    [Text(256)] public string SuitName;
    public uint EffectID;
    [Fixed(5)] public ResAttrImpactData[] ImpactData;
    public uint WakeUpStep, WakeUpLv;
    public int Level;
    [Text(64)] public string Icon;
    [Text(1024)] public string SuitStarDesc;
}

[Record]
public partial class EquipSuitConfig
{
    public int SuitID;
    [Text(256)] public string SuitName, SuitAbbreviation;
    [Fixed(4)] public SuitActiveConfig[] SuitActiveList;
}

[Record]
public partial class SuitActiveConfig { public int Num; public ResAttrImpactData ImpactData; }

[Record]
public partial class EquipQualitySuitConfig
{
    public int PinJie, Quality;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
    public int Level;
    [Text(64)] public string Icon;
}

[Record]
public partial class EquipPrefixParamConfig
{
    public int Quality, Prefix;
    [Text(256)] public string PrefixName;
    public int ExtraAttrNum;
    public float LevelParam, AttachAttrParam;
}

[Record]
public partial class EquipReforgeConfig
{
    public uint EquipPinJie;
    public byte Quality, Prefix;
    public int MoneyType, MoneyNum, DecomposeMoneyNum, DecomposeGoldNum, XiLianMoneyType, XiLianMoneyNum;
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
    public int PlanID, AttrIdx, Weight;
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
