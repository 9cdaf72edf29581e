namespace ResDef;

[Record]
public partial class StarMapBaseConfig
{
    public int ID;
    [Text(256)] public string Name;
    [Text(128)] public string Icon, LineImage;
    public int EffectID;
    public int EffectUnLockID; // effect on a locked slot
    public int EffectUnInlayID; // effect on an empty slot
    public int LineEffectID;
    [Fixed(7), Text(64)] public string[] SlotPosList; // x,y
    [Fixed(7), Text(64)] public string[] SlotLineEffDataList; // y,scale y,angle
}

/// <summary>A star map's level: what it gives and what the next one costs.</summary>
[Record]
public partial class StarMapUpLevelConfig
{
    public int ID;
    [Text(256)] public string Name, LevelName;
    public int Stage; // from 1
    public int Level; // 0: not yet activated
    public byte NeedCurrencyType; // 0: none
    public int NeedCurrencyCnt;
    public uint NeedItemID; // 0: none
    public int NeedItemCnt;
    [Fixed(3)] public ResAttrImpactData[] AttrList;
}

[Record]
public partial class StarMapInlayConfig
{
    public int ID;
    public int Slot;
    public int NeedLevel; // required level of the star map
    public int NeedPlayerLevel;
    public int TextID; // the tip on a locked slot
}

[Record]
public partial class StarMapBeadConfig
{
    public int BeadID;
    public int StarMapID; // the only star map where the bead can be used
    [Text(128)] public string Icon;
    public byte Quality;
    [Text(256)] public string QualityName;
    public int ConvertingExp; // experience gained by consuming the bead
    [Fixed(4)] public int[] BaseLibIDList; // nothing reads it
    [Fixed(5)] public int[] RandomLibIDList; // nothing reads it
}

/// <summary>One row per bead quality and level.</summary>
[Record]
public partial class StarMapBeadUpLevelConfig
{
    public int Level;
    public byte Quality;
    public int UpNeedExp; // experience for the next level
    public float ConvertinRatio; // fraction of UpNeedExp gained by consuming the bead
    public float AttrRatio; // a fraction, added to the bead's attributes
}

/// <summary>What a re-roll of the bead costs at its re-roll level.</summary>
[Record]
public partial class StarMapBeadXiLianConfig
{
    public int XiLianLevel; // re-roll level
    public int BeadID;
    public uint NeedItemID; // 0: none
    public int NeedItemCnt;
    public int LibMinCnt; // nothing reads it
    public int LibMaxCnt; // number of drawn attributes
    public int Lib1Weight, Lib1ID, Lib2Weight, Lib2ID, Lib2MaxCnt; // nothing reads them
}
