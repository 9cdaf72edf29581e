namespace ResDef;

/// <summary>A tier.</summary>
[Record]
public partial class MysticalGrottoBaseConfig
{
    public uint Tier, GridGroupID;
    public uint LevelType; // who shows the boss: 2 a sect NPC's portrait, else a chapter icon
    public uint SkillGroupID, SkillNum;
    public uint IsReset; // entering the tier drops the random skills
}

/// <summary>A board layout.</summary>
[Record]
public partial class MysticalGrottoGridWeightConfig
{
    public uint GridID;
    public uint GridNumX, GridNumY; // cells
    public uint Weight, GridGroupID;
}

/// <summary>A cell of a board; the rows of a board stand line by line.</summary>
[Record]
public partial class MysticalGrottoGridContentConfig
{
    public uint GridID, GridXPos, GridYPos;
    public uint Type; // MysticalGrottoGridType
    public uint LibID;
    [Text(128)] public string CanBrickGridImg, UnBrickGridImg, GridBottomImg;
}

/// <summary>What a cell may hold.</summary>
[Record]
public partial class MysticalGrottoCostConfig
{
    public uint ID, LibID, Type;
    public uint ConcreteID; // by Type: a level, a booty or a special item
    [Text(128)] public string GridIcon, IconBorder;
    [Text(128)] public string ChangeIcon; // icon of a beaten boss
    public byte IsCost;
    public uint MinCount, MaxCount, Weight;
    [Fixed(4)] public int[] Param; // text id of the name, unused, who shows the boss, text id of its attribute title
}

[Record]
public partial class MysticalGrottoSpecialItemConfig
{
    public uint SpecialItemID;
    [Text(128)] public string SpecialItemIcon;
    public int SpecialItemEff1, SpecialItemEff2, SpecialItemEff3, SpecialItemEff4; // effect ids
    public uint SpecialItemType; // 1 bomb, 2 compass
    public uint Param1, Param2; // width and height of a bomb's area, in cells
}

/// <summary>Percentages added to the monsters of a tier.</summary>
[Record]
public partial class MysticalGrottoTierHpRatioConfig
{
    public uint Tier;
    public float AtkAddRatio, HPAddRatio, DamageReduceAddRatio;
}

/// <summary>What monsters gain when the player's fighting power lies in a band.</summary>
[Record]
public partial class MysticalGrottoFightRatioConfig
{
    public uint ID, FightMin, FightMax;
    [Fixed(3)] public ResAttrImpactData[] AdditionAttrList;
}

[Record]
public partial class MysticalGrottoGiftConfig
{
    [Text(256)] public string Name;
    public int GoodID;
    public uint BootyID;
    public uint Price; // 0: free
    public int LimitCnt;
}

[Record]
public partial class MysticalGrottoRankBootyConfig { public int RankMin, RankMax, BootyID; }

[Record]
public partial class MysticalGrottoTierBootyConfig { public int Tier, BootyID; }

/// <summary>The preview of a tier's reward.</summary>
[Record]
public partial class MysticalGrottoShowBootyConfig { public int Tier, BootyID; }

/// <summary>An event of a battle level, from its first wave to the next event's.</summary>
[Record]
public partial class MysticalGrottoEventConfig
{
    public uint LevelID;
    [Text(64), Fixed(5)] public string[] EventIcon;
    public int StartWave, CountDownWave, IconFinishWave;
}

[Record]
public partial class MysticalGrottoParamConfig
{
    public uint ParamID; // MysticalGrottoParam
    public int ParamValue;
}

public enum MysticalGrottoParam
{
    MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_NUM = 1,
    MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_PRICEID = 2,
    MYSTICAL_GROTTO_PARAM_FIGHT_RANK_NUM = 3,
    MYSTICAL_GROTTO_PARAM_INIT_STMA = 4,
    MYSTICAL_GROTTO_PARAM_BUY_STMA = 5,
    MYSTICAL_GROTTO_PARAM_DAY_BUY_STMA_NUM = 6,
    MYSTICAL_GROTTO_PARAM_BUY_STMA_PRICEID = 7,
    MYSTICAL_GROTTO_PARAM_WEAPON_MAX_LEVEL = 8,
    MYSTICAL_GROTTO_PARAM_DAY_GET_STMA_TIME = 9,
    MYSTICAL_GROTTO_PARAM_CHAPTERID = 10,
    MYSTICAL_GROTTO_PARAM_BROADCAST_RANK = 11,
    MYSTICAL_GROTTO_PARAM_BROADCAST_ACT_ADVANCE = 12,
    MYSTICAL_GROTTO_PARAM_DAY_GET_STMA_NUM = 13,
    MYSTICAL_GROTTO_PARAM_DAY_GET_RESET_NUM = 14,
}
