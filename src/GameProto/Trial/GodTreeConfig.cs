namespace ResDef;

/// <summary>A difficulty of a map; their order is the order of choice.</summary>
[Record]
public partial class GodTreeMapBaseConfig
{
    public uint MapID, LevelID;
    [Text(256)] public string LevelName;
    public uint Difficult; // number of the difficulty, from 1
    public float AtkRatio; // fraction added to the monsters' attack
    public float HPRatio; // fraction added to the monsters' HP
    public float ReduceDamageRatio; // added to the monsters' damage reduction
    public uint BootyID;
    public uint FightingNum; // recommended fight value shown to players
    public uint NeedFightVal; // required fight value
    public uint ShowBootyID;
    [Text(256)] public string LevelNameInside; // name shown in the battle
    public float FenceHpRatio; // fraction added to the HP of the attackers' fences
}

[Record]
public partial class GodTreeShenJiLibraryConfig
{
    public uint LibraryID, ShenJiID;
    public uint BuildCost; // price in ore
}

[Record]
public partial class GodTreeBuildDevelopConfig
{
    public uint BuildID;
    public uint BuildLevel; // level of the machine in the battle
    public uint SkillID;
    public uint BuildCost; // price in ore
    public uint AiID; // AI: row of `AITaskConfig`
    public float InheritAtk; // fraction of the owner's damage
    public float AiRange; // range shown to the player
}

[Record]
public partial class GodTreeSkillConfig { public int SkillID; [Text(256)] public string SkillName; }

[Record]
public partial class GodTreeAchieveConfig
{
    public int SortNO;
    public uint ID;
    [Text(256)] public string Name;
    public byte ClassifySubType; // achievements with the same value form a chain
    public byte ShowProgress; // 1: shows the player's progress
    public ResBehaviorRule Behavior;
    public uint BootyID;
    public uint MaxProgress; // progress that completes it
}

[Record]
public partial class GodTreeAchieveLevelAwardConfig
{
    public uint Level, BootyID;
    public uint NeedAchieveVal; // required achievement points
}

[Record]
public partial class GodTreeRankAwardConfig { public int RankMin, RankMax, BootyID; }

/// <summary>The target of an arrow in the battle.</summary>
[Record]
public partial class GodTreeArrowConfig
{
    public uint ArrowId; // rows with the same id belong together
    public GodTreeArrowPos ArrowPos;
}

[Record]
public partial class GodTreeArrowPos { public float X, Y; }

[Record]
public partial class GodTreeParamConfig
{
    public uint FuncID; // `GodTreeFuncID`
    public float FuncParam;
}

public enum GodTreeFuncID
{
    TODAYREWARDVOUCHERCNT = 1,
    BUYTODAYREWARDVOUCHERCNT = 2,
    AWARDTICKETPRICEID = 3,
    SELECTSKILLPRICEID = 4,
    DAILYSELECTSKILLCNT = 5,
    NEXT_PROVIDE_LINGQI_VAL = 6, // ore for ending a rest wave early
    DESTROY_TA_PROVIDE_LINGQI_VAL = 7, // fraction of the price
    DEF_RAISE_VIEW_VAL = 8, // row of `ViewChangeConfig`
    CREATE_TA_RAISE_VIEW_VAL = 9, // factor on the visible area
    INITSKILLCNT = 10,
    INITSHENJICNT = 11,
    AWARDTICKETITEMID = 12,
    CREATE_TA_POS_X_OFFSET = 13, // position of a machine relative to its place
    CREATE_TA_POS_Y_OFFSET = 14,
    CREATE_TA_SHOW_MODEL_SIZE = 15,
    CREATE_TA_SHOW_MODEL_POS_Y_OFFSET = 16,
    UPGRADE_TA_EFFECT_ID = 17,
    UPGRADE_TA_EFFECT_POS_Y_OFFSET = 18,
    NO_REPOSE_WAVE_CAN_BUILD = 19,
    FIND_PATH_AEAR_X = 20, // distance at which a monster has reached a point of its path
    FIND_PATH_AEAR_Y = 21,
}
