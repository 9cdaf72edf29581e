namespace ResDef;

[Record]
public partial class SoulBaseConfig
{
    public int SoulID;
    public int IsAwakeSoul; // above 0: the wake-up level limits its use
    public byte SoulType; // `ResSoulType`
    public int ItemID;
    [Fixed(2)] public ResAttrImpactData[] SoulAttrList; // for each item used
}

/// <summary>Maximum number of soul items for a range of mount or wing levels.</summary>
[Record]
public partial class SoulItemCntConfig
{
    public int SoulID;
    public int LevelMin; // minimum level of the mount or the wings
    public int LevelMax; // maximum level of the mount or the wings (inclusive)
    public int ItemLimitCnt; // maximum number of soul items
}

public enum ResSoulType
{
    SOUL_RES_HORSE = 1,
    SOUL_RES_WING = 2,
    SOUL_RES_LINGGEN = 3,
}
