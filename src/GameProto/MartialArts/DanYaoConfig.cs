namespace ResDef;

/// <summary>One row per pill.</summary>
[Record]
public partial class DanYaoConfig
{
    public uint DanYaoItemID;
    [Text(256)] public string Name;
    public uint Type; // kind of the pill; nothing reads it
    [Text(256)] public string EffectName; // {0}: the bonus for pills of this kind, in percent
    public uint PinJie; // tier
    [Fixed(3)] public ResAttrImpactData[] AttrList; // for each pill eaten
    [Fixed(3)] public DanYaoComposeItemEntry[] DanYaoComposeItemList;
    public uint ComposeTime; // seconds for one pill; 0: at once
    [Text(1024)] public string Desc;
}

[Record]
public partial class DanYaoComposeItemEntry
{
    public uint ItemID; // 0: none
    public uint ItemCnt;
}

/// <summary>Maximum number of taken pills of a kind, by player level.</summary>
[Record]
public partial class DanYaoMaxUseCntConfig
{
    public uint DanYaoItemID, MinLv, MaxLv;
    public uint MaxUseCnt; // maximum number that can be taken
}

/// <summary>Bonus on a pill's attributes for a number of taken pills.</summary>
[Record]
public partial class SameDanYaoAttrAddConfig
{
    public uint DanYaoItemID;
    public uint UseCnt; // minimum number of taken pills
    [Fixed(3)] public float[] AddRate; // a fraction for each attribute of the pill
}
