namespace net;

[Message(6500)]
public partial class CSNotifyZhenFaData
{
    public byte IsAll; // 1: the list is the whole state
    public int ZhenFaCnt;
    [Count(nameof(ZhenFaCnt), 10)] public CSZhenFaEntry[] ZhenFaList;
}

[Record]
public partial class CSZhenFaEntry
{
    public uint ZhenFaID, StarLevel, EnhanceLevel, WakeUpLevel, FightVal;
    public int InsetCnt;
    [Count(nameof(InsetCnt), 6)] public CSInsetEntry[] InsetList;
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
    public int VolumeCnt;
    [Count(nameof(VolumeCnt), 50)] public CSVolumeEntry[] VolumeList;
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
    public int DecomposeCnt;
    [Count(nameof(DecomposeCnt), 50)] public CSDecomposeEntry[] DecomposeList;
}

[Record]
public partial class CSDecomposeEntry { public uint VolumeID; public int VolumeNum; }

[Message(6516)]
public partial class CSZhenFaDecomposeRes { public ProtoResult Result; }
