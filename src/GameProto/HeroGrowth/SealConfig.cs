namespace ResDef;

/// <summary>One row per badge.</summary>
[Record]
public partial class SealBaseConfig
{
    public uint SealID;
    [Text(256)] public string SealName;
    public uint ActiveItemID;
    [Text(128)] public string SealIcon; // nothing reads it
    [Text(128)] public string TextColor, OutLineColor;
    public uint TowerID; // nothing reads it
}

/// <summary>A badge's stage: what it gives and what the next one costs. Nothing reads it.</summary>
[Record]
public partial class SealStageConfig
{
    public uint SealID, Stage, NeedPlayerLv, NeedSealLv, CurrencyType, CurrencyCnt, ConsumeItemID, ConsumeItemCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

/// <summary>A badge's level: what it gives and what the next one costs. Nothing reads it.</summary>
[Record]
public partial class SealLevelConfig
{
    public uint SealID, NeedStage, Level, CurrencyType, CurrencyCnt, ConsumeItemID, ConsumeItemCnt;
    [Fixed(2)] public ResAttrImpactData[] AttrList;
}

/// <summary>A talent of a badge. Nothing reads it.</summary>
[Record]
public partial class SealAwakeConfig
{
    public uint SealID, AwakeLevel, TalentID;
    [Text(256)] public string TalentName;
    public uint TalentType, SkillID;
    [Text(128)] public string SkillIcon;
    public uint ActiveItemID, ActiveItemCnt, CurrencyType, CurrencyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    public TalentCoordinateEntry TalentCoordinate;
}

[Record]
public partial class TalentCoordinateEntry { public float X, Y; }

/// <summary>Bonus for several badges of a stage. Nothing reads it.</summary>
[Record]
public partial class SealResonanceConfig
{
    public uint ResonanceID;
    [Text(256)] public string ResonanceName;
    public uint NeedSealCnt, NeedSealStage;
    [Text(1024)] public string NeedDesc, AdditionDesc;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}
