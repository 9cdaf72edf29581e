namespace ResDef;

/// <summary>A wing level: what it gives and what the next one costs.</summary>
[Record]
public partial class WingLevelConfig
{
    public uint Level;
    public uint Stage; // the stage that the level needs
    [Text(256)] public string LevelName;
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A wing stage: what it gives and what the next one costs.</summary>
[Record]
public partial class WingStageConfig
{
    public uint Stage, MinPlayerLv;
    public uint BreakLevel; // the wings' level that the stage takes
    [Text(256)] public string WingName, StageName;
    public uint WingFashionID; // the look without a wing fashion
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

[Record]
public partial class WingFashionExConfig { public uint FashionID, ModelID; }

/// <summary>A wake-up level: what it gives and what the next one costs.</summary>
[Record]
public partial class WingAwakeConfig
{
    public uint MinLevel; // the wings' level that it takes
    public uint AwakeLevel; // how often they have awakened
    [Text(256)] public string AwakeLevelName;
    public uint AwakeUseLimitNum; // how many more items their souls take
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A node of the wake-up map.</summary>
[Record]
public partial class WingWakeUpDisplayConfig
{
    public uint AwakeLevel; // the awakening that the point stands for
    public uint PageSort, NodeSort;
    public float DisplayX, DisplayY; // where the point stands in the window
}
