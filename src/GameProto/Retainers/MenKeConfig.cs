namespace ResDef;

[Record]
public partial class MenKeBaseConfig
{
    public uint ActivateItemID;
    public uint ShowEffectID, HideEffectID; // nothing reads them
    public uint DisplayType; // 1: listed only while it can be unlocked
    public int MenKeID;
    public int Quality; // `MenKeQualityType`
    public int Type; // `MenKeType`
    public int ModelID, ActivateItemNum;
    public float ApertureSize; // scale of the ring under him in a battle
    public float EliteIconShifting; // height of the icon above his head
    [Text(256)] public string Name;
    [Text(1024)] public string TipsDesc;
    [Text(256)] public string DrawIcon, Icon;
    [Text(256)] public string IconInBattle; // sprite on his card
}

[Record]
public partial class MenKeStationConfig { public int StationID; public float DisplayPosX, DisplayPosY; }

/// <summary>A retainer's star level: what it gives and what the next one costs.</summary>
[Record]
public partial class MenKeUpgradeConfig
{
    public int MenKeID, Level;
    [Text(1024)] public string Des;
    [Fixed(2)] public int[] SKillIDList;
    public int AI;
    public float Speed; // walking speed
    public int DurationTime; // seconds on the field
    public float InheritAtkVal; // fraction of the hero's attack
    [Fixed(2)] public ConsumeItemEntry[] ConsumeItemList;
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

[Record]
public partial class ConsumeItemEntry { public int ItemID, ItemNum; }

/// <summary>A station's level: what it gives and what the next one costs.</summary>
[Record]
public partial class StationUpgradeConfig
{
    public int StationID, Level, MinRoleLevel;
    public byte IsTuPo; // 1: the next upgrade is a breakthrough
    public int ItemID, ItemNum, CurrencyType, CurrencyNum;
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

/// <summary>Bonus for a number of stationed retainers of a quality.</summary>
[Record]
public partial class StationQualitySuitConfig
{
    public int SuitLevel; // level of the set
    [Text(256)] public string Name;
    [Text(1024)] public string Des;
    public int NeedQuality;
    public int NeedQualityNum; // required number of retainers of at least this quality
    public float AtkRatio; // added to the attack share of every retainer
    public uint LimitTime; // seconds between free retainer cards
    public int LimitCardNum; // maximum number of cards in hand
}

/// <summary>Bonus for a number of stations of a level.</summary>
[Record]
public partial class StationLevelSuitConfig
{
    public int SuitID;
    [Text(256)] public string Name;
    [Text(1024)] public string Des;
    public int MinActivateLevel; // required station level
    public int ActivateNeedMenKeNum; // required number of stations
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

/// <summary>A level of a station's equipment: what it gives and what the next one costs.</summary>
[Record]
public partial class MenKeEquipConfig
{
    public int StationID; // station that it belongs to
    public int Slot; // `MenKeEquipType`
    public int Level, MinRoleLevel, MinLevel, Quality;
    [Text(256)] public string Name;
    [Text(128)] public string EquipIcon;
    public byte IsTuPo; // 1: the next upgrade is a breakthrough
    public int ItemID, ItemNum, CurrencyType, CurrencyNum;
    [Fixed(3)] public ResAttrImpactData[] Attr;
}

/// <summary>Bonus when all pieces of a station's equipment have a level.</summary>
[Record]
public partial class MenKeEquipSuitConfig
{
    public int StationID; // station that it belongs to
    public int SuitLevel; // level of the set
    [Text(256)] public string SuitName;
    [Text(1024)] public string Des;
    public int NeedLevel; // required level of all four pieces
    public float Ratio; // added to the attack share of the station's retainer
}

[Record]
public partial class MenKeFuncParamConfig
{
    public uint FuncID; // `MEN_KE_FUNC_PARAM_DEF`
    public float Param;
}

public enum MenKeType
{
    ZhanShi = 1,
    CiKe = 2,
    FuZhu = 3,
}

public enum MenKeQualityType
{
    White = 1,
    Green = 2,
    Blue = 3,
    Perple = 4,
    Yellow = 5,
    Red = 6,
    MultColor = 7,
}

public enum MenKeEquipType
{
    Weapon = 0,
    Clothes = 1,
    Shoes = 2,
    YuPei = 3,
}

public enum MEN_KE_FUNC_PARAM_DEF
{
    EN_MEN_KE_BATTLE_MODEL_SCALE = 1,
    EN_MEN_KE_DEVELOP_MODEL_SCALE = 2,
    EN_MEN_KE_EQUIPMENT_MODEL_SCALE = 3,
    EN_MEN_KE_BATTLE_RELEASE_CD = 4, // seconds
    EN_MEN_KE_DEFAULT_ACTIVATE_ID = 5,
    EN_MEN_KE_DEFAULT_STATION_ID = 6,
    EN_MEN_KE_ROTATIO_IN_BATTLE = 7,
    EN_MEN_KE_MENKE_NUM_MAX = 8,
    EN_MEN_KE_TIPSUI_MODEL_SCALE = 9,
    EN_MEN_KE_ITEMTIPSUI_MODEL_SCALE = 10,
    EN_MEN_KE_FUNC_CREATE_POS_X_OFFSET = 11, // where a retainer appears, relative to his owner
    EN_MEN_KE_FUNC_CREATE_POS_Y_OFFSET = 12,
    EN_MEN_KE_CREATE_EFFECT_ID = 13,
    EN_MEN_KE_DESTORY_EFFECT_ID = 14,
    EN_MEN_KE_BATTLE_NATIVE_CD = 15, // seconds
    EN_MEN_KE_UPGRADE_ID = 16,
    EN_MEN_KE_UPGRADE_TUPO_ID = 17,
    EN_MEN_KE_EQUIP_UPGRADE_ID = 18,
    EN_MEN_KE_EQUIP_UPGRADE_TUPO_ID = 19,
    EN_MEN_KE_PURPLE_ENSURE_BOOTYID = 20,
    EN_MEN_KE_ENSURE_BOOTYID = 21,
}
