/*
 * Carries the star maps, the beads in their slots and the player's bead list, with the requests
 * that change them. Slots are addressed by star map ID and Slot, single beads by GID. A re-roll
 * takes two steps: one request rolls and returns the bead, a second one saves the outcome.
 */
namespace net;

[Message(12301)]
public partial class CSNotifyPlayerStarMapData
{
    public uint FightVal;
    public CSStarMapData StarMapData;
    public CSStarMapBeadData BeadData;
}

[Record]
public partial class CSStarMapData
{
    [Count<int>("StarMapCount", 4)] public List<CSStarMapEntry> StarMapList;
}

[Record]
public partial class CSStarMapEntry
{
    public int ID, Level;
    [Count<int>("SlotCount", 8)] public List<CSStarMapSlotEntry> SlotList;
    public uint FightVal;
}

[Record]
public partial class CSStarMapSlotEntry
{
    public int Slot;
    /// <summary>
    /// An empty slot can still have an entry, so check the GID here and not merely whether the
    /// entry exists.
    /// </summary>
    public CSStarMapBeadEntry BeadData; // GID 0: the slot is empty
}

[Record]
public partial class CSStarMapBeadEntry
{
    public int ID;
    /// <summary>
    /// Tells single beads apart, while ID is shared by beads of the same kind: two beads with equal
    /// ID still have different GIDs. Requests that pick a bead therefore send the GID.
    /// </summary>
    public int GID; // 0: no bead
    public int Level, XiLianLevel, Exp;
    public uint FightVal;
    [Count<int>("BaseAttrCnt", 5)] public List<CSStarMapBeadAttrItem> BaseAttrList;
    /// <summary>
    /// Filled entries mean that a roll is waiting for CSPlayerStarMapXiLianSaveReq, so they should
    /// not be counted as attributes in force.
    /// </summary>
    [Count<int>("RandomAttrCnt", 10)] public List<CSStarMapBeadAttrItem> RandomAttrList; // the pending re-roll; empty: none
    [Count<int>("ExtraAttrCnt", 10)] public List<CSStarMapBeadAttrItem> ExtraAttrList;
}

[Record]
public partial class CSStarMapBeadAttrItem
{
    public int AttrID; // `ActorAttrDataType`
    /// <summary>
    /// Decides how AttrValue is to be read, so values of the same AttrID with different AddType
    /// must not simply be summed.
    /// </summary>
    public byte AddType; // `ActorAttrAddType`
    public float AttrValue;
}

[Record]
public partial class CSStarMapBeadData
{
    [Count<int>("BeadCount", 256)] public List<CSStarMapBeadEntry> BeadList;
}

[Message(12302)]
public partial class CSPlayerStarMapUpLevelReq { public int ID; }

[Message(12303)]
public partial class CSPlayerStarMapUpLevelRes { public ProtoResult Result; public int ID; }

[Message(12304)]
public partial class CSPlayerStarMapWearBeadReq { public int ID, Slot, GID; }

[Message(12305)]
public partial class CSPlayerStarMapWearBeadRes { public ProtoResult Result; }

[Message(12306)]
public partial class CSPlayerStarMapUnWearBeadReq { public int ID, Slot; }

[Message(12307)]
public partial class CSPlayerStarMapUnWearBeadRes { public ProtoResult Result; }

/// <summary>Feeds beads to the bead in a slot.</summary>
[Message(12308)]
public partial class CSPlayerStarMapUpLevelBeadReq
{
    public int ID, Slot;
    /// <summary>
    /// Names the beads to consume, whereas the bead that gains the experience is given by ID and
    /// Slot and so has to be inlaid. The limit of 60 is below the 256 of the bead list, so feeding
    /// more takes several requests.
    /// </summary>
    [Count<int>("BeadCount", 60)] public List<int> BeadList; // GIDs
}

[Message(12309)]
public partial class CSPlayerStarMapUpLevelBeadRes { public ProtoResult Result; }

[Message(12310)]
public partial class CSPlayerStarMapBeadXiLianReq { public int GID; }

[Message(12311)]
public partial class CSPlayerStarMapBeadXiLianRes { public ProtoResult Result; public CSStarMapBeadEntry BeadData; }

[Message(12312, Member = "PlayerStarMapBeadXiLianSaveReq")]
public partial class CSPlayerStarMapXiLianSaveReq { public int GID; }

[Message(12313, Member = "PlayerStarMapBeadXiLianSaveRes")]
public partial class CSPlayerStarMapXiLianSaveRes { public ProtoResult Result; }
