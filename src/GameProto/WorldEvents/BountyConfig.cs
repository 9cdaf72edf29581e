namespace ResDef;

[Record]
public partial class JiangHuRewardParamConfig
{
    public uint FuncID; // `JiangHuRewardFuncID`
    public float FuncParam;
}

[Record]
public partial class BountyEscortCarConfig
{
    public uint LevelID, ModelID;
    public int Atk, Hp;
    public float MoveSpeed; // units per second
    public int HpCount; // number of HP bars
    [Fixed(4)] public uint[] Skills; // skills, in the order that its AI uses
    public uint AttachSkill; // skill cast once when it appears; 0: none
    public int AITaskID;
    public int HatredId; // row of `HatredConfig`: how it selects targets
    public float DriveRange; // distance within which players move the car
    [Fixed(5)] public uint[] RangePlayerBuffs; // buffs for players near the car
    public int DriveRangeInEffectPath, DriveRangeOutEffectPath;
    public float DriveRangeEffectOffsetX, DriveRangeEffectOffsetY;
    public int DriveGuideLine; // effect that shows its route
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
    public float OccupyEffectOffsetX, OccupyEffectOffsetY; // nothing reads them
    public int OccupyingEffect;
}

[Record]
public partial class JiangHuRewardBaseConfig
{
    public uint LevelID;
    public int Height; // nothing reads it
    public byte RewardType; // `JiangHuRewardType`
    [Text(256)] public string TaskName;
    [Text(1024)] public string TaskDesc;
    [Text(128)] public string TaskIcon;
    public int MaxLevelTime; // nothing reads it
}

/// <summary>A random skill that a mode offers.</summary>
[Record]
public partial class JiangHuRewardStoreSkillConfig { public uint StoreID; public int SkillID, SkillLevel; }

[Record]
public partial class JiangHuRewardRankBootyConfig { public int MinRank, MaxRank; public uint BootyID; }

/// <summary>An arrow at the edge of the screen that is shown with a monster wave.</summary>
[Record]
public partial class JiangHuArrowConfig
{
    public uint ArrowId; // rows with the same id belong together
    public JiangHuArrowPos ArrowPos; // relative to the escort car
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
    EVERYDAYBOOTYCNT = 1, // rewards of a day
    MAXMATCHPLAYERCNT = 2,
    MAXMATCHTIME = 3, // seconds
    MATCHCONFIRMMAXTIME = 4, // seconds
    TOPXSENDBROADCAST = 5,
    EVERYDAYSENDBOOTYTIME = 6,
    SHOWCNTINLEVEL = 7,
    JIANGHUBATTLEFREETIME = 8,
    JIANGHUBATTLECOUNTDOWNTIME = 9, // seconds
    JIANGHUBATTLEADDBUFF = 10,
}
