/*
 * Reports how far each soul has been used and lets the player use items on one soul or on a whole
 * type at once.
 */
namespace net;

[Message(6201)]
public partial class CSNotifySoulData
{
    public byte IsTotal; // 1: the list is the whole state
    [Count<int>("SoulCnt", 128)] public List<CSSoulEntry> SoulList;
}

[Record]
public partial class CSSoulEntry
{
    public int SoulID;
    public byte SoulType; // `ResSoulType`
    public uint Level;
    /// <summary>
    /// Multiplies SoulBaseConfig.SoulAttrList, which is granted per item: 3 used items give three
    /// times its values.
    /// </summary>
    public int UsedItemCnt; // items used so far
}

[Message(6202)]
public partial class CSSoulUseItemReq { public int SoulID, ItemCnt; }

[Message(6203)]
public partial class CSSoulUseItemRes { public ProtoResult Result; }

[Message(6204)]
public partial class CSSoulUseAllReq
{
    public int SoulType; // `ResSoulType`
}

[Message(6205)]
public partial class CSSoulUseAllRes { public ProtoResult Result; }
