namespace ResDef;

/// <summary>A meridian. Nothing reads it.</summary>
[Record]
public partial class JingMaiBaseConfig { public uint ID; [Text(256)] public string Name; }

/// <summary>A level of a meridian: what it gives and costs. Nothing reads it.</summary>
[Record]
public partial class JingMaiLevelConfig
{
    public uint JingMaiID, JingMaiLv, LvFull, MinPlayerLevel;
    [Text(256)] public string Name;
    public uint FullExp, AddExp, CostMaiLuo;
    public byte CostMoneyType;
    public uint CostMoneyCnt, Score;
    [Fixed(5)] public ResAttrImpactData[] AttrList;
}

/// <summary>An extra level of a meridian: what it gives and costs. Nothing reads it.</summary>
[Record]
public partial class JingMaiExtraLevelConfig
{
    public uint JingMaiID, JingMaiExtraLv;
    public uint ExtraLvFull; // 1: the highest extra level
    [Text(256)] public string Name;
    [Text(1024)] public string Desc;
    public float GrowthFactor;
    public uint CostItemID, CostItemCnt;
    public byte CostMoneyType;
    public uint CostMoneyCnt, Score;
}

/// <summary>The title of a score.</summary>
[Record]
public partial class JingMaiChengHaoConfig
{
    public uint MinScore, MaxScore;
    [Text(256)] public string ChengHaoName;
    [Text(1024)] public string TopColor;
    [Text(64)] public string IconName;
    [Text(1024)] public string BottomColor, OutLineColor;
}
