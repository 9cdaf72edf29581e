/*
 * Carries the formations, the volumes set into their slots and the requests that work on them.
 * CSNotifyZhenFaData holds the formations with their filled slots, while CSNotifyVolumeData and
 * CSNotifyVolumeChipData bring the amounts of volumes and chips. The answers hold just a
 * ProtoResult, so the outcome in detail has to come from those notify messages.
 */
namespace net;

[Message(6500)]
public partial class CSNotifyZhenFaData
{
    public byte IsAll; // 1: the list is the whole state
    [Count<int>("ZhenFaCnt", 10)] public List<CSZhenFaEntry> ZhenFaList;
}

[Record]
public partial class CSZhenFaEntry
{
    /// <summary>
    /// The requests below spell this id ZhanFaID, so a search for one name misses the other.
    /// </summary>
    public uint ZhenFaID, StarLevel, EnhanceLevel, WakeUpLevel, FightVal;
    /// <summary>
    /// With 6 entries at most and slots counted from 0, the slots run from 0 to 5. Find one by the
    /// entry's Slot, not by its position in the list.
    /// </summary>
    [Count<int>("InsetCnt", 6)] public List<CSInsetEntry> InsetList;
}

[Record]
public partial class CSInsetEntry
{
    public int Slot; // from 0
    public uint VolumeID;
}

[Message(6501)]
public partial class CSNotifyVolumeData
{
    [Count<int>("VolumeCnt", 50)] public List<CSVolumeEntry> VolumeList;
}

/// <summary>A volume is a book that fills a slot of a formation.</summary>
[Record]
public partial class CSVolumeEntry { public uint VolumeID, VolumeNum; }

[Message(6502)]
public partial class CSNotifyVolumeChipData { public uint VolumeChip; }

[Message(6503)]
public partial class CSZhenFaActivateReq { public uint ZhanFaID; }

[Message(6504)]
public partial class CSZhenFaActivateRes { public ProtoResult Result; }

[Message(6505)]
public partial class CSZhenFaInsetReq { public uint ZhanFaID; public int Slot; }

[Message(6506)]
public partial class CSZhenFaInsetRes { public ProtoResult Result; }

[Message(6507)]
public partial class CSZhenFaEnhanceReq { public uint ZhanFaID; }

[Message(6508)]
public partial class CSZhenFaEnhanceRes { public ProtoResult Result; }

[Message(6509)]
public partial class CSZhenFaAutoInsetReq { public uint ZhanFaID; }

[Message(6510)]
public partial class CSZhenFaAutoInsetRes { public ProtoResult Result; }

[Message(6511)]
public partial class CSZhenFaWakeUpReq { public uint ZhanFaID; }

[Message(6512)]
public partial class CSZhenFaWakeUpRes { public ProtoResult Result; }

[Message(6513)]
public partial class CSZhenFaComposeReq { public uint ZhanFaID, VolumeID; public int Slot; }

[Message(6514)]
public partial class CSZhenFaComposeRes { public ProtoResult Result; }

[Message(6515)]
public partial class CSZhenFaDecomposeReq
{
    /// <summary>
    /// VolumeNum is an int in these entries but a uint in CSVolumeEntry, so copying an owned amount
    /// needs a cast.
    /// </summary>
    [Count<int>("DecomposeCnt", 50)] public List<CSDecomposeEntry> DecomposeList;
}

[Record]
public partial class CSDecomposeEntry { public uint VolumeID; public int VolumeNum; }

[Message(6516)]
public partial class CSZhenFaDecomposeRes { public ProtoResult Result; }
