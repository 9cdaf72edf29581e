namespace ResDef;

[Record]
public partial class ZhenFaBaseConfig
{
    public uint ZhenFaID, Order;
    public int NeedLevel; // required player level
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
    [Text(1024)] public string UnlockText;
    public uint PreID; // formation that must be active first; 0: none
    public uint PreStarLevel; // star level which that formation needs
    public byte IsHide;
}

[Record]
public partial class ZhenFaVolumeBaseConfig
{
    public uint VolumeID, StarLevel;
    public ResAttrImpactData VolumeAttr;
    public uint ComposeNeedChipNum; // number of fragments for composing one
    public int DecomposeObtainChipNum; // number of fragments from decomposing one
    public uint ItemID;
}

/// <summary>A formation's enhance level: what it gives and what the next one costs.</summary>
[Record]
public partial class ZhenFaEnhanceConfig
{
    public uint ZhenFaID, StarLevel;
    public uint EnhanceLevel; // number of the level within the star
    public uint CurrencyType, CurrencyNum;
    public uint ItemID; // 0: none
    public uint ItemNum;
    [Fixed(4)] public ResAttrImpactData[] EnhanceAttr;
    public int NeedLevel; // required player level
    [Fixed(6)] public uint[] Slot; // the volume each slot needs; 0: unused
}

/// <summary>A formation's wake-up level and what reaching it costs.</summary>
[Record]
public partial class ZhenFaWakeUpConfig
{
    public uint ZhenFaID;
    public uint WakeUpLevel; // number of awakenings
    public uint PreStarLevel; // required star level of the formation
    public uint ItemID, ItemNum;
    public float WakeUpRatio; // a fraction, added to every attribute of the formation
    public int NeedLevel; // required player level
    public uint BevelEffectID; // shown instead of the icon in lists
    public uint HorizontalEffectID; // shown instead of the icon on the enhance page
}
