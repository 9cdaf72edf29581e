namespace ResDef;

[Record]
public partial class WuXueBaseConfig
{
    public int WuXueID;
    [Text(256)] public string Name;
    public int ShowTypeParam;
    [Text(128)] public string Icon;
    public uint Quality;
    public byte ShowType; // 1: always listed, 2: while active, 3: once level ShowTypeParam is passed
    public byte WuXueType; // `WuXueConfigType`
    public byte ActiveType; // `WuXueActiveType`
    public byte AttrType; // `WuXueAttrType`
    public int ActiveCostItemID, ActiveCostItemNum;
    [Text(1024)] public string FromDesc;
    [Text(1024)] public string Desc; // {0}: the first attribute
    [Fixed(5)] public int[] CollectWuXue; // arts that a DianCang art collects; 0: none
}

/// <summary>An art's level: what it gives and what the next one costs.</summary>
[Record]
public partial class WuXueLevelUpConfig
{
    public int ID, Level, NeedRoleLevel;
    public byte LevelUpType; // `WuXueLevelUpType`
    public int CostGoldNum; // price in gold
    public int CostItemID, CostItemNum;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
    public int SkillID; // 0: none
}

public enum WuXueConfigType
{
    WuXueNone = 0,
    GongFa = 1,
    ZhaoShi = 2,
    JueXue = 3,
    DianCang = 4,
    WuXueConfigMax = 5,
}

public enum WuXueActiveType
{
    WuXueActiveNone = 0,
    MenPaiActive = 1,
    SuiPianActive = 2,
    DianCangActive = 3,
}

public enum WuXueLevelUpType
{
    WuXueLevelUpNone = 0,
    CostGoldLevelUp = 1,
    ItemLevelUp = 2,
    DianCangLevelUp = 3,
}

public enum WuXueAttrType
{
    WuXueAttrType_Lan = 1,
    WuXueAttrType_Zi = 2,
    WuXueAttrType_Cheng = 3,
}
