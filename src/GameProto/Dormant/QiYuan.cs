/*
 * Follows QiYuan items from collecting to wearing, levelling and refining. Collecting moves a
 * position and returns awards; later actions name the items by instance id. Wearing and levelling
 * answer with a result alone, so the new state of an item comes from the push of the item list.
 */
namespace net;

[Message(6600)]
public partial class CSQiYuanCollectReq
{
    public byte IsBindDiamond; // 1: pays with bound diamonds
    public byte AutoTiLian; // 1: automatically refines items of AutoTiLianQuality
    /// <summary>
    /// Has a meaning only while AutoTiLian is 1.
    /// </summary>
    public uint AutoTiLianQuality;
}

[Message(6601)]
public partial class CSQiYuanCollectRes
{
    public ProtoResult Result;
    public byte IsBindDiamond;
    public CSBootyAwardList AwardList;
    /// <summary>
    /// IsBindDiamond in this response tells which of the two positions in CSNotifyQiYuanCollectData
    /// has moved.
    /// </summary>
    public byte LastPos, CurPos;
    public uint QiYuanZhenQi;
}

[Message(6602)]
public partial class CSNotifyQiYuanCollectData
{
    public byte CurQiYuanPos;
    public byte CurBDiamondQiYuanPos; // the position for collecting with bound diamonds
}

[Message(6603)]
public partial class CSNotifyQiYuanData
{
    public byte Total; // 1: the list is the whole state, 0: only what changed
    [Count<uint>("QiYuanCnt", 256)] public List<CSQiYuanEntry> QiYuanList;
    /// <summary>
    /// Lists removed items apart, since absence from a partial QiYuanList only means no change.
    /// </summary>
    [Count<uint>("DelQiYuanCnt", 256)] public List<uint> DelQiYuanList;
}

[Record]
public partial class CSQiYuanEntry
{
    public uint QiYuanID; // config id
    public uint QiYuanGID; // instance id
    public uint Level;
    public byte EquipPos;
}

[Message(6604)]
public partial class CSQiYuanTiLianReq
{
    /// <summary>
    /// The count is a byte, which is enough for 64 entries but could not express the 256 allowed in
    /// the item push.
    /// </summary>
    [Count<byte>("QiYuanCnt", 64)] public List<uint> QiYuanGIDList; // instance ids
}

[Message(6605)]
public partial class CSQiYuanTiLianRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(6606)]
public partial class CSWearQiYuanReq { public uint QiYuanGID; public byte EquipPos; }

[Message(6607)]
public partial class CSWearQiYuanRes { public ProtoResult Result; }

[Message(6608)]
public partial class CSUnWearQiYuanReq { public uint QiYuanGID; }

[Message(6609)]
public partial class CSUnWearQiYuanRes { public ProtoResult Result; }

[Message(6610)]
public partial class CSQiYuanUpLevelReq { public uint QiYuanGID, Times; }

[Message(6611)]
public partial class CSQiYuanUpLevelRes { public ProtoResult Result; }
