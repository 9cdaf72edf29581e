namespace ResDef;

public enum ElementTowerType
{
    ELEMENT_TOWER_DRAGON = 1,
    ELEMENT_TOWER_TIGER = 2,
    ELEMENT_TOWER_PEACOCK = 3,
    ELEMENT_TOWER_TORTOISE = 4,
    ELEMENT_TOWER_MAX = 5,
}

public enum ElementTowerSkillType { ELEMENT_TOWER_ACTIVE_SKILL = 1, ELEMENT_TOWER_PASSIVE_SKILL = 2 }

public enum ElementTowerAwardType { ELEMENT_TOWER_FREE_BOOTY = 1, ELEMENT_TOWER_EXTRA_BOOTY = 2 }

public enum LevelEffectType { LEVEL_EFFECT_ENEMY_BUFF = 1, LEVEL_EFFECT_OWNER_BUFF = 2 }

/// <summary>A floor; the floors of a tower have consecutive ids.</summary>
[Record]
public partial class ElementTowerLevelConfig
{
    public uint FloorID; // id of the row
    public int ElementType; // `ElementTowerType`
    public int ID; // place in its tower, from 1
    public uint RecommendFightVal; // recommended fight value shown to players
    public uint PassLevelBootyID;
    public uint LevelEffID; // EffectID of its effects
    public float AtkAddRadio; // fraction added to the monsters' attack
    public float HPAddRadio; // fraction added to the monsters' HP
    public float AtkDamageReduceRadio; // added to the monsters' damage reduction
    [Text(128)] public string SceneIcon, PassLevelIcon;
}

/// <summary>Display of a wave of enemies on its floor.</summary>
[Record]
public partial class ElementTowerWaveConfig
{
    public uint FloorID;
    public uint WaveOrderID; // number of the wave on the floor
    public uint LevelWaveID;
    public float ShowPosx, ShowPosy; // position of its model in the window
    public uint ModelOrder; // higher: in front
    public uint ModelID;
    public float ScaleRadio; // scale, as a factor
    [Text(128)] public string UnitIcon;
}

[Record]
public partial class ElementTowerEffectConfig
{
    public uint EffectID;
    public uint EffectType; // `LevelEffectType`
    public uint EffectTypeParam; // buff id
    [Text(128)] public string EffectDesc, EffectIcon;
    [Text(256)] public string EffectName;
}

[Record]
public partial class ElementTowerSkillConfig
{
    public uint SkillID; // of the random-skill library
    public int SkillType; // `ElementTowerSkillType`
    public int SkillLevel;
}

[Record]
public partial class ElementTowerParamConfig
{
    public uint FuncID; // `ElementTowerFuncID`
    public float FuncParam;
}

/// <summary>The look of a tower.</summary>
[Record]
public partial class ElementTowerUiParamsConfig
{
    public int ElementType; // id of the tower
    [Text(256)] public string Name;
    [Text(128)] public string BottomIcon, NameColor;
    [Text(1024)] public string NotOpenDes;
    [Text(128)] public string TitleIcon;
    [Text(128)] public string RankTitleBg, RankItemBg; // name of a sprite
    [Text(128)] public string RankTitleColor, RankTitleOutlineColor;
}

/// <summary>A level of a ZhanLing pass.</summary>
[Record]
public partial class ElementTowerZLBootyConfig
{
    public uint ZhanLingID; // id of the pass
    public int ZhanLingLevel; // level of the pass
    public int Floors; // passed over all four towers
    public uint FreeBootyID, ExtraBootyID;
}

/// <summary>The skill that a number of skills from one group adds. Nothing reads it.</summary>
[Record]
public partial class WuXingSkillActiveAddAttrConfig
{
    public int RandomSkillLibGroupID;
    [Text(1024)] public string AddSkillDesc;
    public uint AddSkillLibID;
    public int ActiveNeedNum, HellLevelType;
}

/// <summary>The skills that belong to a group. Nothing reads it.</summary>
[Record]
public partial class RandomSkillLibGroupConfig { public int RandomSkillLibGroupID, RandomSkillLibID; }

public enum ElementTowerFuncID
{
    FreeBootyCnt = 1,
    BuyFreeBootyCnt = 2,
    BuyCurrencyType = 3,
    BuyCurrencyCnt = 4,
    MaxUpFloors = 5, // floors per day
    ActiveSkillCnt = 6,
    PassiveSkillCnt = 7,
    RecommendFightVal1 = 8, // percent
    RecommendFightVal2 = 9, // percent
    DragonLevelID = 10,
    TigerLevleID = 11,
    PeacockLevelID = 12,
    TortoiseLevelID = 13,
    DragonFloorID = 14,
    TigerFloorID = 15,
    PeacockFloorID = 16,
    TortoiseFloorID = 17,
    DrawAllBootyLevelCnt = 18,
}
