namespace ResDef;

/// <summary>A mount level: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseLevelConfig
{
    public uint Level;
    public uint Stage; // required stage
    [Text(256)] public string LevelName;
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A mount stage: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseStageConfig
{
    public uint Stage, MinPlayerLv;
    public uint BreakLevel; // required mount level
    [Text(256)] public string HorseName, StageName;
    public uint HorseFashionID; // look when no mount fashion is worn
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    public float AddSpeed; // fraction added to the rider's speed
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    public ushort MaxSkillNum;
}

[Record]
public partial class HorseFashionExConfig
{
    public uint FashionID, ModelID;
    public uint MountIndex; // riding pose
    public float UIOffset; // nothing reads it
}

/// <summary>A mount skill at one level; another level is another skill id.</summary>
[Record]
public partial class HorseSkillConfig
{
    public uint SkillID;
    public uint ItemID; // item that teaches it; 0: none
    public byte Quality;
    [Text(256)] public string SkillName;
    public uint IconLv; // the skill's level
    [Text(1024)] public string SkillDesc;
    public uint ActiveGroupID; // row of `HorseSkillActiveConfig`, which limits similar skills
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
    public uint GroupID; // id of the row
    public uint ShowComposeItem; // item shown as the possible result
    public uint SuccRate; // probability of success in hundredths of a percent
    public uint FailGroupID; // result of a failure: rows of `HorseSkillComposeItemConfig`
    public uint SuccGroupID; // result of a success: rows of `HorseSkillComposeItemConfig`
    public uint ConsumeMoneyType, ConsumeMoneyNum;
    public uint NeedSkillNum; // number of required books; 0: can't be composed
    public uint MinRoleLv;
}

/// <summary>A book that can go into a compose.</summary>
[Record]
public partial class HorseSkillComposeItemConfig
{
    public uint ItemID;
    public uint GroupID; // id used in `HorseSkillComposeConfig`
    public uint ComposeWeight; // nothing reads it
}

/// <summary>Maximum number of learnt skills of a group.</summary>
[Record]
public partial class HorseSkillActiveConfig
{
    public uint ActiveGroupID;
    public uint CanActiveNum; // maximum number of learnt skills of the group
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>A wake-up level: what it gives and what the next one costs.</summary>
[Record]
public partial class HorseAwakeConfig
{
    public uint MinLevel; // required mount level
    public uint AwakeLevel; // number of awakenings
    [Text(256)] public string AwakeLevelName;
    public uint AwakeUseLimitNum; // maximum number of items for each soul that awakening limits
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A node of the wake-up map.</summary>
[Record]
public partial class HorseWakeUpDisplayConfig
{
    public uint AwakeLevel; // wake-up level of the node
    public uint PageSort; // number of the page
    public uint NodeSort; // nothing reads it
    public float DisplayX, DisplayY; // position of the node in the window
}
