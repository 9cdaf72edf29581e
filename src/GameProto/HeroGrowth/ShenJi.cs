/*
 * Carries the player's machines, the refits they can wear and the fetters, which are bonuses for
 * owning certain refits. One notification holds all three lists, and the requests change a single
 * machine, refit or fetter by its id. Their answers return only a result, so the changed levels
 * and stars have to come from the notification's data.
 */
namespace net;

[Message(9160)]
public partial class CSNotifyShenJiData
{
    public uint FightVal;
    [Count<int>("ShenJiCnt", 4)] public List<CsShenJiEntry> ShenJiList;
    [Count<int>("RefitCnt", 32)] public List<CsShenJiRefitEntry> RefitList;
    [Count<int>("FetterCnt", 16)] public List<CsShenJiFetterEntry> FetterList;
}

[Record]
public partial class CsShenJiEntry
{
    public uint ShenJiID, Level, StarLevel;
    /// <summary>
    /// Points to an entry of RefitList by its RefitID, so rule out 0 before the lookup. The wearing
    /// is stated twice, here and by IsWear of the refit; code that changes one side locally has to
    /// change the other, too.
    /// </summary>
    public uint RefitID; // 0: none
}

[Record]
public partial class CsShenJiRefitEntry { public uint RefitID; public byte StarLevel, IsWear; }

[Record]
public partial class CsShenJiFetterEntry { public uint FetterID; public byte Level; }

[Message(9161)]
public partial class CSShenJiUpLvReq { public uint ShenJiID; }

[Message(9162)]
public partial class CSShenJiUpLvRes { public ProtoResult Result; }

[Message(9163)]
public partial class CSShenJiUpStarReq { public uint ShenJiID; }

[Message(9164)]
public partial class CSShenJiUpStarRes { public ProtoResult Result; }

[Message(9165)]
public partial class CSShenJiActiveRefitReq { public uint RefitID; }

[Message(9166)]
public partial class CSShenJiActiveRefitRes { public ProtoResult Result; }

[Message(9167)]
public partial class CSShenJiWearRefitReq { public uint ShenJiID, RefitID; }

[Message(9168)]
public partial class CSShenJiWearRefitRes { public ProtoResult Result; }

[Message(9169)]
public partial class CSShenJiUnwearRefitReq { public uint ShenJiID; }

[Message(9170)]
public partial class CSShenJiUnwearRefitRes { public ProtoResult Result; }

[Message(9171)]
public partial class CSShenJiRefitUpStarReq { public uint RefitID; }

[Message(9172)]
public partial class CSShenJiRefitUpStarRes { public ProtoResult Result; }

[Message(9173)]
public partial class CSShenJiFetterUpLvReq { public uint FetterID; }

[Message(9174)]
public partial class CSShenJiFetterUpLvRes { public ProtoResult Result; }

/// <summary>The refits another player shows.</summary>
[Record]
public partial class CSShenJiShowData
{
    /// <summary>
    /// These entries are leaner than those of the player's own RefitList: they have no StarLevel,
    /// and IsWear is a uint instead of a byte, so the two types cannot stand in for each other.
    /// </summary>
    [Count<int>("ShenJiRefitCount", 32)] public List<CSShenJiRefitShowEntry> ShenJiRefitList;
}

[Record]
public partial class CSShenJiRefitShowEntry { public uint RefitID, IsWear; }
