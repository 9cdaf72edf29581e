namespace ResDef;

/// <summary>A mount level: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseLevelConfig
{
    public uint Level;
    public uint Stage; // the stage that the level needs
    [Text(256)] public string LevelName;
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A mount stage: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseStageConfig
{
    public uint Stage, MinPlayerLv;
    public uint BreakLevel; // the mount's level that the stage takes
    [Text(256)] public string HorseName, StageName;
    public uint HorseFashionID; // the look without a mount fashion
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    public float AddSpeed; // how much faster one is on it: a fraction
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    public ushort MaxSkillNum; // so many skills can be worn
}

[Record]
public partial class HorseFashionExConfig
{
    public uint FashionID, ModelID;
    public uint MountIndex; // riding pose
    public float UIOffset;
}

/// <summary>A mount skill at one level; another level is another skill id.</summary>
[Record]
public partial class HorseSkillConfig
{
    public uint SkillID;
    public uint ItemID; // the book that teaches it; 0: none
    public byte Quality;
    [Text(256)] public string SkillName;
    public uint IconLv; // the skill's level
    [Text(1024)] public string SkillDesc;
    public uint ActiveGroupID; // its group: a row of `HorseSkillActiveConfig`
    public uint ConsumeItemNum, ConsumeMoneyType, ConsumeMoneyNum;
    [Fixed(5)] public ResAttrImpactData[] AttrList;
    [Text(64)] public string SkillIcon;
}

[Record]
public partial class HorseSkillUpgradeConfig
{
    public uint SkillID;
    public uint UpgradeSkillID; // 0: the highest level
    public uint ConsumeItemID, ConsumeItemNum, ConsumeMoneyType, ConsumeMoneyNum, UnloadReturnItemID, UnloadReturnItemNum;
    public uint UnloadMoneyType, UnloadMoneyNum, MinRoleLv;
}

/// <summary>A group of skill books that can be composed.</summary>
[Record]
public partial class HorseSkillComposeConfig
{
    public uint GroupID; // names the row
    public uint ShowComposeItem; // what the window promises
    public uint SuccRate; // hundredths of a percent
    public uint FailGroupID; // what comes of a failure: rows of `HorseSkillComposeItemConfig`
    public uint SuccGroupID; // what comes of a success: rows of `HorseSkillComposeItemConfig`
    public uint ConsumeMoneyType, ConsumeMoneyNum;
    public uint NeedSkillNum; // books that one compose takes; 0: none possible
    public uint MinRoleLv;
}

/// <summary>A book that can go into a compose.</summary>
[Record]
public partial class HorseSkillComposeItemConfig
{
    public uint ItemID;
    public uint GroupID; // named by `HorseSkillComposeConfig`
    public uint ComposeWeight;
}

/// <summary>How many skills of a group may be learnt.</summary>
[Record]
public partial class HorseSkillActiveConfig
{
    public uint ActiveGroupID; // a group of skills
    public uint CanActiveNum; // so many of the group can be worn at once
    [Text(128)] public string IOSVestBag;
}

/// <summary>A wake-up level: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseAwakeConfig
{
    public uint MinLevel; // the mount's level that it takes
    public uint AwakeLevel; // how often it has awakened
    [Text(256)] public string AwakeLevelName;
    public uint AwakeUseLimitNum; // how many more items its souls take
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A node of the wake-up map.</summary>
[Record]
public partial class HorseWakeUpDisplayConfig
{
    public uint AwakeLevel; // the awakening that the point stands for
    public uint PageSort, NodeSort;
    public float DisplayX, DisplayY; // where the point stands in the window
}
