namespace net;

/// <summary>One item that something grants.</summary>
[Record]
public partial class CSBootyAwardItem
{
    public int AwardItemType; // `BootyItemType`

    /// <summary>Id of the item; 0: the item that represents the type, such as a currency.</summary>
    public int AwardItemID;

    public int AwardItemCnt;

    /// <summary>The first value is the quality of equipment, or the item to show for a draw of equipment.</summary>
    [Fixed(3)] public int[] AwardItemParam;

    /// <summary>The quality and the equipment prefix of the item as it was drawn.</summary>
    [Fixed(2)] public int[] AwardItemRunParam;
}

/// <summary>The items that something grants.</summary>
[Record]
public partial class CSBootyAwardList
{
    [Count<int>("AwardItemCnt", 64)] public List<CSBootyAwardItem> AwardItem;
}

/// <summary>A row of a reward pool, as in <see cref="ResDef.BootyConfig"/>.</summary>
[Record]
public partial class CSBootyConfigEntry
{
    public uint BootyID;
    public int BootyType, AwardCnt, RandParam, MinLevel, MaxLevel, ItemType, ItemID, ItemCnt;
    [Fixed(3)] public int[] ItemParam;
    public uint BootyQuality;
}

/// <summary>Asks for the rewards that a reward box lets the player choose from.</summary>
[Message(4048)]
public partial class CSGetBootyCfgReq
{
    public uint BootyID;
}

[Message(4049)]
public partial class CSGetBootyCfgRes
{
    public ProtoResult Result;
    [Count<uint>("BootyCfgCnt", 30)] public List<CSBootyConfigEntry> BootyConfigList;
}

/// <summary>Notifies the player of received items. This client ignores it.</summary>
[Message(4040)]
public partial class CSBootyNotifyRes { public CSBootyAwardList BootyList; }
