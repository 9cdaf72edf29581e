namespace ResDef;

/// <summary>One row per refining level.</summary>
[Record]
public partial class JingJieExpConfig
{
    public int Level;
    public short JingJieID;
    [Text(128)] public string Name, StageName;
    public uint UpNeed; // experience for the next level
    public uint UpCost; // XiuWei that one practice costs
    public byte Operate; // 1: the level ends with a breakthrough
    public int MinPlayerLevel; // nothing reads it
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

/// <summary>The break-through out of a realm.</summary>
[Record]
public partial class DuJieConfig
{
    public byte JingJieID; // realm before the breakthrough
    [Fixed(4)] public JingJieTupoCfgEntry[] TupoCfg; // items that raise the success rate
    public int ChapterID; // nothing reads it
    public float TupoRate; // probability of success, 0 to 1
    public uint TupoFailSubExp; // experience lost by a failure
    [Text(1024)] public string TupoSuccDesc; // {0}: role name, {1}: realm reached; "|" separates lines
    [Text(1024)] public string TupoFailDesc; // {0}: role name, {1}: TupoFailSubExp; "|" separates lines
}

[Record]
public partial class JingJieTupoCfgEntry
{
    public uint ItemID; // 0: none
    public float AddRate; // fraction added to the probability of success for each item used
}

[Record]
public partial class JingJieStateConfig
{
    public byte JingJieID;
    public byte StatusID; // number of the state within the realm, from 1
    public byte Quality;
    [Text(128)] public string Name;
    public uint Exp; // experience gained
    public float StayRate; // probability of keeping the state; nothing reads it
    public float UpRate; // probability of the next state, 0 to 1; otherwise it restarts
    public float DownRate; // probability of a worse state; nothing reads it
    public float EmptyRate; // nothing reads it
}

/// <summary>Pills offered for quick use, in the table's order.</summary>
[Record]
public partial class JingJieUseQuickConfig { public uint ItemID; }
