/*
 * Describes the player's fashions and yuanfen, and the requests that activate, wear, take off or
 * raise them. Each answer carries just the result and the id it concerns, so a new star level,
 * yuanfen level or end time cannot be read from it. The fashion list is a record without a message
 * id of its own, whereas the yuanfen list is a message.
 */
namespace net;

[Record]
public partial class CSFashionData
{
    [Count<int>("FashionCount", 400)] public List<CSFashionEntry> FashionList;
}

[Record]
public partial class CSFashionEntry
{
    public int FashionID;
    public byte IsWear, StarLevel;
    /// <summary>
    /// Test for 0 before comparing with the server time, or a permanent fashion looks long expired.
    /// </summary>
    public uint EndTime; // server seconds; 0: permanent
}

[Message(4910)]
public partial class CSFashionYuanfenData
{
    [Count<int>("YuanfenCount", 200)] public List<CSFashionYuanfenEntry> YuanfenList;
}

[Record]
public partial class CSFashionYuanfenEntry { public int YuanfenID; public byte Level; }

[Message(4900)]
public partial class CSActiveFashionReq { public int FashionID; }

[Message(4901)]
public partial class CSActiveFashionRes { public ProtoResult Result; public int FashionID; }

[Message(4902)]
public partial class CSWearFashionReq { public int FashionID; }

[Message(4903)]
public partial class CSWearFashionRes { public ProtoResult Result; public int FashionID; }

[Message(4904)]
public partial class CSUnWearFashionReq { public int FashionID; }

[Message(4905)]
public partial class CSUnWearFashionRes { public ProtoResult Result; public int FashionID; }

[Message(4906)]
public partial class CSUpFashionQualityReq { public int FashionID; }

[Message(4907)]
public partial class CSUpFashionQualityRes { public ProtoResult Result; public int FashionID; }

[Message(4908)]
public partial class CSUpFashionYuanfenLevelReq { public int YuanfenID; }

[Message(4909)]
public partial class CSUpFashionYuanfenLevelRes { public ProtoResult Result; public int YuanfenID; }
