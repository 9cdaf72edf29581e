/*
 * Carries a wheel event: the configuration gives the cells, and the data message the draws made
 * and the cells awarded. The draw request names no cell; the response reports the one that was
 * hit, by its CellID.
 */
namespace net;

[Message(10074)]
public partial class CSNotifyIslandGiftCfg
{
    /// <summary>
    /// An id and not an amount; no price is held in these messages.
    /// </summary>
    public int LadderPriceID;
    [Count<uint>("CellCnt", 10)] public List<CSIslandGiftCellCfgEntry> CellCfgList;
}

/// <summary>A cell of the wheel.</summary>
[Record]
public partial class CSIslandGiftCellCfgEntry
{
    public uint CellID;
    public uint DangWei; // tier
    [Text(256)] public string Title;
    public CSBootyAwardList BootyList;
}

[Message(10075)]
public partial class CSNotifyIslandGiftData
{
    public uint TotalDrawCnt; // draws made
    [Count<uint>("AwardCnt", 10)] public List<CSIslandGiftCellAwardEntry> AwardList;
}

[Record]
public partial class CSIslandGiftCellAwardEntry { public uint CellID; }

[Message(10076)]
public partial class CSIslandGiftDrawReq { public byte Reserved; }

[Message(10077)]
public partial class CSIslandGiftDrawRes
{
    public ProtoResult Result;
    public uint HitCellID;
    public CSBootyAwardList BootyAwardList;
}
