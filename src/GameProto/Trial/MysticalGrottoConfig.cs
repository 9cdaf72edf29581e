namespace ResDef;

/// <summary>A tier.</summary>
[Record]
public partial class MysticalGrottoBaseConfig
{
    public uint Tier; // how deep it lies, from 1
    public uint GridGroupID; // the boards that it may have: rows of `MysticalGrottoGridWeightConfig`
    public uint LevelType; // who shows the boss: 2 a sect NPC's portrait, else a chapter icon
    public uint SkillGroupID; // the skills that are offered: `RandomSkiilPoolID` of `RandomSkillConfig`
    public uint SkillNum; // so many skills are offered
    public uint IsReset; // entering the tier drops the random skills
}

/// <summary>A board layout.</summary>
[Record]
public partial class MysticalGrottoGridWeightConfig
{
    public uint GridID;
    public uint GridNumX, GridNumY; // cells
    public uint Weight;
    public uint GridGroupID; // named by `MysticalGrottoBaseConfig`
}

/// <summary>A cell of a board; the rows of a board stand line by line.</summary>
[Record]
public partial class MysticalGrottoGridContentConfig
{
    public uint GridID;
    public uint GridXPos, GridYPos; // the place on the board
    public uint Type; // MysticalGrottoGridType
    public uint LibID;
    [Text(128)] public string CanBrickGridImg; // the stone's drawing when it can be dug
    [Text(128)] public string UnBrickGridImg; // the stone's drawing when it can't be reached yet
    [Text(128)] public string GridBottomImg;
}

/// <summary>What a cell may hold.</summary>
[Record]
public partial class MysticalGrottoCostConfig
{
    public uint ID;
    public uint LibID; // named by the places of `MysticalGrottoGridContentConfig`
    public uint Type; // what lies there: `MysticalGrottoGridType`
    public uint ConcreteID; // by Type: a level, a booty or a special item
    [Text(128)] public string GridIcon;
    [Text(128)] public string IconBorder; // the drawing around the other; empty for none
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
    public uint Tier; // how deep it lies, from 1
    public float AtkAddRatio; // what it adds to the monsters' attack
    public float HPAddRatio; // what it adds to the monsters' health
    public float DamageReduceAddRatio; // how much less damage the monsters take
}

/// <summary>What monsters gain when the player's fighting power lies in a band.</summary>
[Record]
public partial class MysticalGrottoFightRatioConfig
{
    public uint ID;
    public uint FightMin; // from this fighting power on
    public uint FightMax; // up to this fighting power
    [Fixed(3)] public ResAttrImpactData[] AdditionAttrList;
}

[Record]
public partial class MysticalGrottoGiftConfig
{
    [Text(256)] public string Name;
    public int GoodID; // names the row, and the ware
    public uint BootyID;
    public uint Price; // 0: free
    public int LimitCnt; // how often it can be had
}

[Record]
public partial class MysticalGrottoRankBootyConfig { public int RankMin, RankMax, BootyID; }

[Record]
public partial class MysticalGrottoTierBootyConfig
{
    public int Tier; // how deep it lies, from 1
    public int BootyID;
}

/// <summary>The preview of a tier's reward.</summary>
[Record]
public partial class MysticalGrottoShowBootyConfig
{
    public int Tier; // how deep it lies, from 1
    public int BootyID;
}

/// <summary>An event of a battle level, from its first wave to the next event's.</summary>
[Record]
public partial class MysticalGrottoEventConfig
{
    public uint LevelID;
    [Text(64), Fixed(5)] public string[] EventIcon;
    public int StartWave; // the wave from which on it is announced
    public int CountDownWave; // the wave with which it begins
    public int IconFinishWave; // the wave with which it is over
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
