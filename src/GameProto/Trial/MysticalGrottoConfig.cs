namespace ResDef;

/// <summary>A tier.</summary>
[Record]
public partial class MysticalGrottoBaseConfig
{
    public uint Tier; // number of the tier, from 1
    public uint GridGroupID; // possible boards: rows of `MysticalGrottoGridWeightConfig`
    public uint LevelType; // picture of the boss: 2: portrait of a sect NPC, otherwise a chapter icon
    public uint SkillGroupID; // offered skills: `RandomSkiilPoolID` of `RandomSkillConfig`
    public uint SkillNum; // number of offered skills
    public uint IsReset; // 1: random skills are lost when the tier is entered
}

/// <summary>A board layout.</summary>
[Record]
public partial class MysticalGrottoGridWeightConfig
{
    public uint GridID;
    public uint GridNumX, GridNumY; // size of the board in cells
    public uint Weight;
    public uint GridGroupID; // id used in `MysticalGrottoBaseConfig`
}

/// <summary>A cell of a board; the rows of a board stand line by line.</summary>
[Record]
public partial class MysticalGrottoGridContentConfig
{
    public uint GridID;
    public uint GridXPos, GridYPos; // position on the board
    public uint Type; // `MysticalGrottoGridType`
    public uint LibID;
    [Text(128)] public string CanBrickGridImg; // sprite of a cell that can be opened
    [Text(128)] public string UnBrickGridImg; // sprite of a cell that can't be reached yet
    [Text(128)] public string GridBottomImg; // nothing reads it
}

/// <summary>What a cell may hold.</summary>
[Record]
public partial class MysticalGrottoCostConfig
{
    public uint ID;
    public uint LibID; // id used in `MysticalGrottoGridContentConfig`
    public uint Type; // content: `MysticalGrottoGridType`
    public uint ConcreteID; // by Type: a level, a booty or a special item
    [Text(128)] public string GridIcon;
    [Text(128)] public string IconBorder; // sprite of the frame; empty: none
    [Text(128)] public string ChangeIcon; // icon of a beaten boss
    public byte IsCost; // nothing reads it
    public uint MinCount, MaxCount; // nothing reads it
    public uint Weight;
    [Fixed(4)] public int[] Param; // text id of the name, unused, id of the boss's picture, text id of its attribute title
}

[Record]
public partial class MysticalGrottoSpecialItemConfig
{
    public uint SpecialItemID;
    [Text(128)] public string SpecialItemIcon; // nothing reads it
    public int SpecialItemEff1, SpecialItemEff2, SpecialItemEff3, SpecialItemEff4; // effect ids
    public uint SpecialItemType; // 1: bomb, 2: compass
    public uint Param1, Param2; // width and height of a bomb's area, in cells
}

/// <summary>What is added to the attributes of a tier's monsters, as fractions: 0.1 adds 10 %.</summary>
[Record]
public partial class MysticalGrottoTierHpRatioConfig
{
    public uint Tier; // number of the tier, from 1
    public float AtkAddRatio; // fraction added to the monsters' attack
    public float HPAddRatio; // fraction added to the monsters' HP
    public float DamageReduceAddRatio; // added to the monsters' damage reduction
}

/// <summary>Bonuses of the monsters for a range of the player's fight value.</summary>
[Record]
public partial class MysticalGrottoFightRatioConfig
{
    public uint ID;
    public uint FightMin; // minimum fight value
    public uint FightMax; // maximum fight value (inclusive)
    [Fixed(3)] public ResAttrImpactData[] AdditionAttrList;
}

[Record]
public partial class MysticalGrottoGiftConfig
{
    [Text(256)] public string Name;
    public int GoodID;
    public uint BootyID;
    public uint Price; // 0: free
    public int LimitCnt; // maximum number of purchases
}

[Record]
public partial class MysticalGrottoRankBootyConfig { public int RankMin, RankMax, BootyID; }

[Record]
public partial class MysticalGrottoTierBootyConfig
{
    public int Tier; // number of the tier, from 1
    public int BootyID;
}

/// <summary>The preview of a tier's reward.</summary>
[Record]
public partial class MysticalGrottoShowBootyConfig
{
    public int Tier; // number of the tier, from 1
    public int BootyID;
}

/// <summary>An event of a battle level. Its title is shown from StartWave until the next event's, that of the last event up to IconFinishWave.</summary>
[Record]
public partial class MysticalGrottoEventConfig
{
    public uint LevelID;
    [Text(64), Fixed(5)] public string[] EventIcon;
    public int StartWave; // wave from which it is announced
    public int CountDownWave; // wave with which it begins
    public int IconFinishWave; // wave with which it ends
}

[Record]
public partial class MysticalGrottoParamConfig
{
    public uint ParamID; // `MysticalGrottoParam`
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
