namespace ResDef;

[Record]
public partial class HeadConfig
{
    public int HeadID;
    [Text(256)] public string Name;
    public byte Sex; // the body type that may use it; 0: every
    public byte ActiveType; // how it is unlocked: `HeadActiveType`
    [Text(128)] public string Icon;
    public int ValidTime; // seconds of use after activation; below 1: permanent
    [Text(1024)] public string Desc;
    public ActiveConditionData ActiveCondition;
    [Text(1024)] public string ActiveDesc;
    public uint ShowType; // 1: a head that comes with an outfit is listed only for players who own the outfit
}

[Record]
public partial class HeadFrameConfig
{
    public int HeadFrameID;
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
    public int ValidTime; // seconds of use after activation; below 1: permanent
    [Text(1024)] public string Desc;
    public byte ActiveType; // how it is unlocked: `HeadActiveType`
    public byte ShowType; // 1: listed only when owned or unlockable
    public HeadActiveConditionData ActiveCondition;
    public uint EffectID;
    public float FrameScale; // 0: scale 1
    [Text(1024)] public string ActiveDesc;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class ChatFrameConfig
{
    public int ChatFrameID;
    [Text(256)] public string Name;
    [Text(128)] public string Icon, TextColor, TextOutlineColor;
    public float IconLeftOffset, IconRightOffset, IconTopOffset, IconBottomOffset; // nothing reads them
    public int ValidTime; // seconds of use after activation; below 1: permanent
    [Text(1024)] public string Desc;
    public byte ActiveType; // how it is unlocked: `HeadActiveType`
    public byte SelfDefaultFrame; // of the default bubbles: 1: for the player's own messages, 0: for others'
    public byte ShowType; // 1: listed only when owned or unlockable
    public HeadActiveConditionData ActiveCondition;
    public float FrameScale; // 0: the fixed preview layout
    [Text(1024)] public string ActiveDesc;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class TitleConfig
{
    public uint TitleID;
    [Text(64)] public string TitleName;
    [Text(32)] public string TitleIcon;
    [Text(8)] public string FontUpColor, FontDownColor, FontOutlineColor;
    public uint Duration; // seconds after unlocking; 0: permanent
    [Text(1024)] public string Desc;
    public int ActiveType; // 1: unlocked with an item, else when the server allows it
    [Fixed(4)] public uint[] ActiveParam; // item id and count
    public int DisplayType; // 1: listed only when owned or unlockable
    public int EffectivePathID; // nothing reads it
    public int Scale;
    public float BattleScale;
    [Text(128)] public string ActiveDesc;
    public uint MailID; // nothing reads it
    [Fixed(2), Text(64)] public string[] MailParam; // nothing reads it
    [Fixed(4)] public ResAttrImpactData[] AttrList;
}

[Record]
public partial class TitleParamConfig
{
    public uint FuncID; // `TitleParam`
    public float FuncParam;
}

/// <summary>Conditions for unlocking a head. Their meaning depends on the head's ActiveType.</summary>
[Record]
public partial class ActiveConditionData { [Fixed(3)] public int[] ArrConditionParam; }

/// <summary>Conditions for unlocking a head frame or chat frame.</summary>
[Record]
public partial class HeadActiveConditionData { [Fixed(2)] public int[] ArrConditionParam; }
