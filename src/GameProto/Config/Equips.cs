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
    public uint ItemID; // id, unique among equipment and goods
    [Text(256)] public string Name; // text shown to players
    [Text(64)] public string Icon, IconFemale; // sprite, and the one for female heroes if it differs
    public uint EquipModelID; // model on the hero
    [Text(1024)] public string TendencyDescription; // description of a weapon's strengths
    [Text(1024)] public string Description; // text shown to players
    public int PinJie; // tier, which determines the maximum level and the upgrade prices
    public int Type; // `EquipPosDefine`
    public uint ItemSort; // nothing reads it
    public int WearMinLv; // required player level
    [Fixed(4)] public ResAttrLvImpactData[] ImpactData; // the attributes that it gives
    public int BuffID; // nothing reads it
    public byte WeaponType; // `WeaponType`
    public int FashionID; // fashion whose look it has; 0: its own look
    public int SuitID;
    public int ExtraAttrLibID; // PlanID of `ExtraAttrCfg`: its extra attributes are drawn from these rows
    [Fixed(6)] public EquipOpenHoleConfig[] OpenHoleList; // required equipment level and accepted stone type of each hole
}

[Record]
public partial class EquipOpenHoleConfig
{
    public int OpenLevel;
    public int StoneType; // as the Type of `StoneConfig`; 0: no hole
}

[Record]
public partial class ResAttrLvImpactData
{
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float Value;
    public float LvAddValue; // nothing reads it
}

[Record]
public partial class StoneConfig
{
    public uint ItemID;
    public byte Quality;
    public byte Type; // 1: attack, 2: defence, 3: support; must match that of the hole
    public int Level;
    [Fixed(2)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpLevelConfig
{
    public uint Type, Level; // `EquipPosDefine`, and the level of the row
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
    public int MoneyType, MoneyNum; // price
    public int DecomposeMoneyNum; // what decomposing a piece of this level gives back
}

[Record]
public partial class EquipMaxUpLevelConfig
{
    public int PinJie; // the equipment's tier
    public int Quality;
    public uint MaxLevel;
}

[Record]
public partial class EquipUpStarLvConfig
{
    public uint EquipType; // `EquipPosDefine`
    public uint StarLv, MinPlayerLv;
    public int WakeUpLv; // wake-up level; several star levels share one
    [Fixed(3)] public EquipUpStarCostItemCfg[] EquipUpStarCostList;
    public uint CostMoneyType, CostMoneyCnt; // price
    public uint FullWishVal; // blessing with which the next upgrade is certain to succeed
    public float AttrAddRate; // fraction added to the basic attributes
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class EquipUpStarCostItemCfg
{
    public uint ItemID, ItemCnt;
    public uint SuccRate; // probability of success in hundredths of a percent
    public uint WishVal; // blessing gained by an attempt
}

[Record]
public partial class EquipStarLvSuitConfig
{
    public uint SuitStarLv; // required star level of all six pieces
    [Text(256)] public string SuitName;
    public uint EffectID;
    [Fixed(5)] public ResAttrImpactData[] ImpactData;
    public uint WakeUpStep; // number shown in the window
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
    [Text(256)] public string SuitAbbreviation; // short name shown on the equipment
    [Fixed(4)] public SuitActiveConfig[] SuitActiveList;
}

[Record]
public partial class SuitActiveConfig
{
    public int Num; // required number of pieces
    public ResAttrImpactData ImpactData;
}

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
    public int ExtraAttrNum; // number of extra attributes
    public float LevelParam, AttachAttrParam; // fractions added to its attributes, and to its extra attributes
}

[Record]
public partial class EquipReforgeConfig
{
    public uint EquipPinJie; // the equipment's tier
    public byte Quality;
    public byte Prefix; // the equipment's grade
    public int MoneyType, MoneyNum; // price of a reforge
    public int DecomposeMoneyNum, DecomposeGoldNum; // forge essence and gold for decomposing it
    public int XiLianMoneyType, XiLianMoneyNum; // price of new extra attributes
    public int MinPlayerLv;
}

/// <summary>Attributes of equipment, by type and level. Nothing reads it.</summary>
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
    public int PlanID; // id used by ExtraAttrLibID of `EquipConfig`
    public int AttrIdx; // number of the attribute in its library
    public int Weight; // weight in the random draw
    public ResZhaoShiAttrImpactData ImpactData;
}

[Record]
public partial class ResZhaoShiAttrImpactData
{
    public int ZhaoShiID;
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float Value;
}
