namespace ResDef;

/// <summary>A wing level: what it gives and what the next one costs.</summary>
[Record]
public partial class WingLevelConfig
{
    public uint Level;
    public uint Stage; // required stage
    [Text(256)] public string LevelName;
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A wing stage: what it gives and what the next one costs.</summary>
[Record]
public partial class WingStageConfig
{
    public uint Stage, MinPlayerLv;
    public uint BreakLevel; // required wing level
    [Text(256)] public string WingName, StageName;
    public uint WingFashionID; // look when no wing fashion is worn
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

[Record]
public partial class WingFashionExConfig { public uint FashionID, ModelID; }

/// <summary>A wake-up level: what it gives and what the next one costs.</summary>
[Record]
public partial class WingAwakeConfig
{
    public uint MinLevel; // required wing level
    public uint AwakeLevel; // number of awakenings
    [Text(256)] public string AwakeLevelName;
    public uint AwakeUseLimitNum; // maximum number of items for each soul that awakening limits
    public uint CostItemID, CostItemCnt, CostMoneyType, CostMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A node of the wake-up map.</summary>
[Record]
public partial class WingWakeUpDisplayConfig
{
    public uint AwakeLevel; // wake-up level of the node
    public uint PageSort; // number of the page
    public uint NodeSort; // nothing reads it
    public float DisplayX, DisplayY; // position of the node in the window
}
