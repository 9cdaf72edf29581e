namespace ResDef;

[Record]
public partial class SoulBaseConfig
{
    public int SoulID;
    public int IsAwakeSoul; // above 0: the wake-up level limits its use
    public byte SoulType; // ResSoulType
    public int ItemID;
    [Fixed(2)] public ResAttrImpactData[] SoulAttrList; // for each item used
}

/// <summary>How many soul items may be used while the mount or wing has a level.</summary>
[Record]
public partial class SoulItemCntConfig
{
    public int SoulID;
    public int LevelMin; // from this level of the mount or the wings on
    public int LevelMax; // up to this level of the mount or the wings
    public int ItemLimitCnt; // so many items the soul takes
}

public enum ResSoulType
{
    SOUL_RES_HORSE = 1,
    SOUL_RES_WING = 2,
    SOUL_RES_LINGGEN = 3,
}
