namespace ResDef;

[Record]
public partial class TeamBossAwardConfig
{
    public int LevelID;
    public int FirstPassAward, NormalAward; // booty ids
    [Text(128)] public string LevelName;
}

/// <summary>Price and effects of a difficulty of the underworld trial. Nothing reads it.</summary>
[Record]
public partial class HellDifficultTypeConfig
{
    public int RedoubleCnt, CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    public float MonsterHpAddRatio, BootyRatio;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>The icon of a kind of level in the underworld trial. Nothing reads it.</summary>
[Record]
public partial class HellLevelTypeConfig { public int HellLevelType; [Text(64)] public string Icon; }

[Record]
public partial class HellFuncParamConfig { public int FuncID; public float FuncVal; }

public enum HellFuncIdDef
{
    HellLevelReRandSkillPriceID = 1, // a price list
    HellLevelRandomSkillTime = 2, // seconds from the level's start
    HellLevelRandomSkillNum = 3,
}
