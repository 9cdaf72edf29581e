namespace ResDef;

[Record]
public partial class JiangHuRewardParamConfig
{
    public uint FuncID; // JiangHuRewardFuncID
    public float FuncParam;
}

[Record]
public partial class BountyEscortCarConfig
{
    public uint LevelID, ModelID;
    public int Atk, Hp;
    public float MoveSpeed; // units in a second
    public int HpCount; // how many bars of health it has
    [Fixed(4)] public uint[] Skills; // its skills, as its behaviour counts them
    public uint AttachSkill; // a skill that runs from the start; 0 is none
    public int AITaskID;
    public int HatredId; // whom it turns to: a row of `HatredConfig`
    public float DriveRange; // players within it drive the car
    [Fixed(5)] public uint[] RangePlayerBuffs; // buffs of the players beside it
    public int DriveRangeInEffectPath, DriveRangeOutEffectPath;
    public float DriveRangeEffectOffsetX, DriveRangeEffectOffsetY;
    public int DriveGuideLine; // the effect that shows its way
    public float DriveLineEffectStartOffsetX, DriveLineEffectStartOffsetY, DriveLineEffectEndOffsetX, DriveLineEffectEndOffsetY;
    public int EscortPointRangeEffect;
    public float EscortPointRangeEffectOffsetX, EscortPointRangeEffectOffsetY;
}

[Record]
public partial class JiangHuDemonConfig
{
    public uint LevelID;
    public int CheckPointRangeEffect;
    public float CheckPointRangeEffectOffsetX, CheckPointRangeEffectOffsetY;
    public int OccupyEffect;
    public float OccupyEffectOffsetX, OccupyEffectOffsetY;
    public int OccupyingEffect;
}

[Record]
public partial class JiangHuRewardBaseConfig
{
    public uint LevelID;
    public int Height; // nothing reads it
    public byte RewardType; // JiangHuRewardType
    [Text(256)] public string TaskName;
    [Text(1024)] public string TaskDesc;
    [Text(128)] public string TaskIcon;
    public int MaxLevelTime;
}

/// <summary>A random skill that a mode offers.</summary>
[Record]
public partial class JiangHuRewardStoreSkillConfig { public uint StoreID; public int SkillID, SkillLevel; }

[Record]
public partial class JiangHuRewardRankBootyConfig { public int MinRank, MaxRank; public uint BootyID; }

/// <summary>A pointer at the edge of the screen that a monster wave brings up.</summary>
[Record]
public partial class JiangHuArrowConfig
{
    public uint ArrowId; // rows with the same one belong together
    public JiangHuArrowPos ArrowPos; // from the escort car
    public float LeftTime; // seconds
}

[Record]
public partial class JiangHuArrowPos { public float X, Y; }

public enum JiangHuRewardType
{
    JIANGHU_REWARD_BIAO = 1,
    JIANGHU_REWARD_ZHENYAO = 2,
}

public enum JiangHuRewardFuncID
{
    EVERYDAYBOOTYCNT = 1,
    MAXMATCHPLAYERCNT = 2,
    MAXMATCHTIME = 3,
    MATCHCONFIRMMAXTIME = 4,
    TOPXSENDBROADCAST = 5,
    EVERYDAYSENDBOOTYTIME = 6,
    SHOWCNTINLEVEL = 7,
    JIANGHUBATTLEFREETIME = 8,
    JIANGHUBATTLECOUNTDOWNTIME = 9,
    JIANGHUBATTLEADDBUFF = 10,
}
