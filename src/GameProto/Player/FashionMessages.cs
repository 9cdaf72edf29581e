/*
 * Holds the fashions a player owns and the levels of their sets, as arrays with a separate count.
 */
namespace net;

[Record]
public partial class CSFashionData
{
    public int FashionCount;
    /// <summary>
    /// Filling the array doesn't set FashionCount; set both, and loop up to the count, which is at
    /// most 400.
    /// </summary>
    [Count(nameof(FashionCount), 400)] public CSFashionEntry[] FashionList;
}

[Record]
public partial class CSFashionEntry
{
    public int FashionID;
    public byte IsWear, StarLevel;
    public uint EndTime;
}

[Message(4910)]
public partial class CSFashionYuanfenData
{
    public int YuanfenCount;
    [Count(nameof(YuanfenCount), 200)] public CSFashionYuanfenEntry[] YuanfenList;
}

[Record]
public partial class CSFashionYuanfenEntry { public int YuanfenID; public byte Level; }
