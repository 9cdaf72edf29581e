namespace net;

/// <summary>A board whose cells fill as the player charges.</summary>
[Message(10431)]
public partial class CSNotifyRiceFullActCfg
{
    [Count<uint>("BaseCfgCnt", 16)] public List<CSRiceFullBaseCfgEntry> BaseCfgList;
    [Count<uint>("CumuCellCfgCnt", 8)] public List<CSRiceFullCumuCellCfgEntry> CumuCellCfgList;
}

[Record]
public partial class CSRiceFullBaseCfgEntry
{
    public uint Day; // 0: the big award
    public uint CellID, ColPos, RowPos;
    public uint NeedCharge; // recharge that fills it: of its day, or of all days for the big award
    public CSBootyAwardList BootyList;
}

/// <summary>The box of a full row or column.</summary>
[Record]
public partial class CSRiceFullCumuCellCfgEntry
{
    public uint NOID, ColPos, RowPos;
    public CSBootyAwardList BootyList;
    [Text(128)] public string BoxIcon;
}

[Message(10432)]
public partial class CSNotifyRiceFullActData
{
    public uint Day; // today, from 1
    public uint TotalCharge, TotalFinCell; // recharged in all, and cells filled
    public byte IsGetBigAward;
    [Count<uint>("DayDataCnt", 3)] public List<CSRiceFullDayDataEntry> DayDataList;
    [Count<uint>("CumuBoxDataCnt", 8)] public List<CSRiceFullCumuBoxDataEntry> CumuBoxDataList;
}

[Record]
public partial class CSRiceFullDayDataEntry
{
    public uint DayID;
    public uint DayCharge; // recharged on the day
    [Count<uint>("RewardCnt", 3)] public List<uint> RewardList; // CellID of the claimed cells
}

[Record]
public partial class CSRiceFullCumuBoxDataEntry { public uint NOID, Progress; public byte IsReward; }

[Message(10433)]
public partial class CSRiceFullActCellReq { public uint CellID; }

[Message(10434)]
public partial class CSRiceFullActCellRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10435)]
public partial class CSRiceFullActCumuBoxReq { public uint NOID; }

[Message(10436)]
public partial class CSRiceFullActCumuBoxRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
