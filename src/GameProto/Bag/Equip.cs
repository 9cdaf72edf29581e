/*
 * Defines the messages for composing, decomposing, reading, wearing and improving items and
 * equipment. They come in pairs: a request ends in Req, and its answer ends in Res and has the
 * next higher number, such as 4200 and 4201. Each answer starts with a Result, and many repeat the
 * ItemGID of the request, so that the receiver knows which item is meant. ItemGID is an int in the
 * messages below 4200 and a uint from there on, so passing it between the two groups needs a cast.
 */
namespace net;

[Message(4027)]
public partial class CSItemComposeReq { public uint ItemID; public int ItemCnt; }

[Message(4028)]
public partial class CSItemComposeRes { public ProtoResult Result; public int SuccCnt; }

[Message(4035)]
public partial class CSItemDecomposeReq { public int ItemGID, StackCnt; }

[Message(4036)]
public partial class CSItemDecomposeRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4038)]
public partial class CSEquipItemReadReq { public int ItemGID; }

[Message(4039)]
public partial class CSEquipItemReadRes { public ProtoResult Result; }

[Message(4041)]
public partial class CSEquipItemAllReadReq { public byte Reserved; }

[Message(4042)]
public partial class CSEquipItemAllReadRes { public ProtoResult Result; }

[Message(4043)]
public partial class CSClickBoxItemReq { public uint ItemID; public byte Reserved; }

[Message(4044)]
public partial class CSClickBoxItemRes
{
    public ProtoResult Result;
    public uint ItemID;
    /// <summary>
    /// ShowRate in the entries is text, so it has to be parsed before anything can be calculated
    /// with it.
    /// </summary>
    [Count<uint>("ItemShowRateCnt", 20)] public List<CSItemShowRateEntry> ItemShowRateList;
}

/// <summary>An item that a random box can contain, and its probability.</summary>
[Record]
public partial class CSItemShowRateEntry { public uint BootyType, BootyID; [Text(256)] public string ShowRate; }

[Message(4200)]
public partial class CSWearEquipReq { public uint ItemGID; }

[Message(4201)]
public partial class CSWearEquipRes
{
    public ProtoResult Result;
    public uint ItemGID;
    /// <summary>
    /// Tells only that stones were moved, not which ones or how many.
    /// </summary>
    public byte StoneRmvToBag; // non-zero: stones went back to the bag
}

[Message(4202)]
public partial class CSUnWearEquipReq { public uint ItemGID; }

[Message(4203)]
public partial class CSUnWearEquipRes { public ProtoResult Result; public uint ItemGID; }

[Message(4204)]
public partial class CSUpEquipLevelReq
{
    public uint ItemGID;
    /// <summary>
    /// The answer has no level or count, so the number of levels gained can't be read from it.
    /// </summary>
    public byte IsTen; // 1: up to ten levels
}

[Message(4205)]
public partial class CSUpEquipLevelRes { public ProtoResult Result; public uint ItemGID; }

[Message(4208)]
public partial class CSEquipReforgeReq { public uint ItemGID; }

[Message(4209)]
public partial class CSEquipReforgeRes { public ProtoResult Result; public uint ItemGID; }

[Message(4210)]
public partial class CSEquipInlayReq
{
    /// <summary>
    /// The answer returns StoneGID under the name InlayStoneGID.
    /// </summary>
    public uint ItemGID, StoneGID;
    /// <summary>
    /// The first hole is 1, so an index into a zero-based list needs 1 added. This is a uint, but
    /// EquipHoleID in CSEquipRemoveStoneReq is a byte.
    /// </summary>
    public uint HoleID; // from 1
}

[Message(4211)]
public partial class CSEquipInlayRes { public ProtoResult Result; public uint ItemGID, InlayStoneGID; }

[Message(4212)]
public partial class CSEquipRemoveStoneReq
{
    public uint ItemGID;
    public byte EquipHoleID; // from 1
}

[Message(4213)]
public partial class CSEquipRemoveStoneRes { public ProtoResult Result; public uint ItemGID; }

[Message(4214)]
public partial class CSEquipDecomposeReq { [Count<int>("EquipCnt", 64)] public List<uint> EquipList; }

[Message(4215)]
public partial class CSEquipDecomposeRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
    public int EquipCnt;
    /// <summary>
    /// The array has 64 places however many are used. With an EquipCnt of 3, only indexes 0 to 2
    /// are valid, so loops must stop at EquipCnt and not at the array's length.
    /// </summary>
    [Fixed(64)] public uint[] EquipList; // the first EquipCnt were decomposed
}

[Message(4217)]
public partial class CSEquipLockReq { public uint ItemGID; }

[Message(4218)]
public partial class CSEquipLockRes { public ProtoResult Result; }

[Message(4219)]
public partial class CSEquipUnLockReq { public uint ItemGID; }

[Message(4220)]
public partial class CSEquipUnLockRes { public ProtoResult Result; }

[Message(4221)]
public partial class CSEquipXilianReq { public uint ItemGID; }

[Message(4222)]
public partial class CSEquipXilianRes { public ProtoResult Result; public uint ItemGID; }

[Message(4223)]
public partial class CSDealXilianResultReq
{
    public uint ItemGID;
    /// <summary>
    /// Second step after CSEquipXilianReq, whose answer carries no attributes, only the result and
    /// the ItemGID.
    /// </summary>
    public byte Agree; // 1: keep the new attributes, 0: the old ones
}

[Message(4224)]
public partial class CSDealXilianResultRes { public ProtoResult Result; public uint ItemGID; }

[Message(4225)]
public partial class CSEquipUpStarLvReq
{
    /// <summary>
    /// The answer gives OldStarLv but not the new level.
    /// </summary>
    public uint ItemGID;
    public uint UseItemID; // selected material
    public byte IsAuto;
}

[Message(4226)]
public partial class CSEquipUpStarLvRes { public ProtoResult Result; public uint ItemGID, OldStarLv; }
