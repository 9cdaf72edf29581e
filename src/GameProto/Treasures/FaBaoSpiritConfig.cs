namespace ResDef;

[Record]
public partial class FaBaoSpiritConfig
{
    public int ID;
    public int Type; // nothing reads it
    [Text(256)] public string Name;
    public uint ItemID;
    public int LevelMax; // nothing reads it
    public int Quality;
    public float UpQualityReturnRatio, UpQualityAttrRatio; // nothing reads them
    public int EchoAttrPoolId, EchoAttrCntMin, EchoAttrCntMax, ExclusiveAttrPoolId, ExclusiveAttrCntMin, ExclusiveAttrCntMax; // nothing reads them
}

/// <summary>A level of a treasure's spirit. Nothing reads it.</summary>
[Record]
public partial class FaBaoSpiritLevelConfig
{
    public int Level, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>Scores for raising the quality of a treasure's spirit. Nothing reads it.</summary>
[Record]
public partial class FaBaoSpiritUpQualityConfig { public int ColorQuality, ProvideScore, NeedScore; }

/// <summary>An attribute bonus of a treasure's spirit. Nothing reads it.</summary>
[Record]
public partial class FaBaoSpiritAttrConfig
{
    public int AttrID;
    [Text(1024)] public string AttrDesc;
    public uint FaBaoType;
    [Fixed(3)] public ResAttrImpactData[] AttrList;
}

/// <summary>Price and reward of a number of wishes for spirits. Nothing reads it.</summary>
[Record]
public partial class FaBaoSpiritWishConfig
{
    public int Type, WishCount;
    public uint WishItemID;
    public int WishItemCount;
    public uint BootyID;
}

/// <summary>Text for an attribute of a treasure's spirit. Nothing reads it.</summary>
[Record]
public partial class FaBaoSpiritAttrDescConfig { public uint AttrID, AttrAddType; [Text(1024)] public string AttrDesc; }
