namespace ResDef;

/// <summary>One row per refining level.</summary>
[Record]
public partial class JingJieExpConfig
{
    public int Level;
    public short JingJieID;
    [Text(128)] public string Name, StageName;
    public uint UpNeed; // experience that fills the level
    public uint UpCost; // XiuWei that one practice costs
    public byte Operate; // 1: the level ends in a break-through
    public int MinPlayerLevel;
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

/// <summary>The break-through out of a realm.</summary>
[Record]
public partial class DuJieConfig
{
    public byte JingJieID; // the realm that it opens
    [Fixed(4)] public JingJieTupoCfgEntry[] TupoCfg; // items that raise the success rate
    public int ChapterID; // a chapter
    public float TupoRate; // the chance of a break-through: a fraction
    public uint TupoFailSubExp; // experience that a failure takes away
    [Text(1024)] public string TupoSuccDesc; // {0}: role name, {1}: realm reached; "|" parts the lines
    [Text(1024)] public string TupoFailDesc; // {0}: role name, {1}: TupoFailSubExp; "|" parts the lines
}

[Record]
public partial class JingJieTupoCfgEntry
{
    public uint ItemID; // 0: none
    public float AddRate; // a fraction, added for each item used
}

[Record]
public partial class JingJieStateConfig
{
    public byte JingJieID;
    public byte StatusID; // which state of the realm, from 1
    public byte Quality;
    [Text(128)] public string Name;
    public uint Exp; // the experience that it brings
    public float StayRate;
    public float UpRate; // the chance that the next state follows, 1 for always; else it begins anew
    public float DownRate, EmptyRate;
}

/// <summary>Pills offered for quick use, in the table's order.</summary>
[Record]
public partial class JingJieUseQuickConfig { public uint ItemID; }
