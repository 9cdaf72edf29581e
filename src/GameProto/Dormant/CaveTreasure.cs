namespace net;

/// <summary>Cells to open, round by round, until the final prize is found.</summary>
[Message(10283)]
public partial class CSNotifyCaveTreasureCfg
{
    public uint ItemID, ItemCnt;
    public uint PoolCfgCnt;
    [Count(nameof(PoolCfgCnt), 32)] public CSCaveTreasurePoolCfgEntry[] PoolCfgList;
    public uint FinalPrizeCfgCnt;
    [Count(nameof(FinalPrizeCfgCnt), 32)] public CSCaveTreasurePoolCfgEntry[] FinalPrizeCfgList;
    public uint GiftCfgCnt;
    [Count(nameof(GiftCfgCnt), 10)] public CSCaveTreasureGiftCfgEntry[] GiftCfgList;
    public uint TaskCfgCnt;
    [Count(nameof(TaskCfgCnt), 16)] public CSCaveTreasureTaskCfgEntry[] TaskCfgList;
    public uint OpenCntCfgCnt;
    [Count(nameof(OpenCntCfgCnt), 10)] public CSCaveTreasureOpenCntCfgEntry[] OpenCntCfgList;
}

[Record]
public partial class CSCaveTreasurePoolCfgEntry
{
    public uint PoolID, Round;
    public CSBootyAwardList BootyAwardList;
    [Text(1024)] public string Probability; // the pool's odds as a text
}

[Record]
public partial class CSCaveTreasureGiftCfgEntry
{
    public uint GiftID;
    [Text(1024)] public string GiftName;
    public CSBootyAwardList BootyAwardList;
    public uint SalePrice, LimitCnt;
}

[Record]
public partial class CSCaveTreasureTaskCfgEntry
{
    public uint TaskID;
    [Text(1024)] public string TaskDesc;
    public CSBootyAwardList BootyAwardList;
    public uint BuyCurType, BuyCurCnt, BuyLimitCnt, MaxProgress;
}

[Record]
public partial class CSCaveTreasureOpenCntCfgEntry { public uint OpenCnt; public CSBootyAwardList BootyList; }

[Message(10284)]
public partial class CSNotifyCaveTreasureData
{
    public uint Round, OpenCnt, FinalPoolID;
    public uint ItemCnt; // items held
    public uint PoolDataCnt;
    [Count(nameof(PoolDataCnt), 32)] public CSCaveTreasurePoolDataEntry[] PoolDataList;
    public uint GiftDataCnt;
    [Count(nameof(GiftDataCnt), 10)] public CSCaveTreasureGiftDataEntry[] GiftDataList;
    public uint TaskDataCnt;
    [Count(nameof(TaskDataCnt), 16)] public CSCaveTreasureTaskDataEntry[] TaskDataList;
    public uint OpenCntDataCnt;
    [Count(nameof(OpenCntDataCnt), 10)] public uint[] OpenCntDataList; // open counts whose rewards are taken
}

[Record]
public partial class CSCaveTreasurePoolDataEntry { public uint CellID, PoolID; public byte IsFianlPrize; }

[Record]
public partial class CSCaveTreasureGiftDataEntry { public uint GiftID, BuyCnt; }

[Record]
public partial class CSCaveTreasureTaskDataEntry
{
    public uint TaskID;
    public int Progress;
    public uint CompleteTime;
    public byte HaveDrawn;
    public uint BuyCnt;
}

[Message(10285)]
public partial class CSCaveTreasureOpenPrizeReq { public uint CellID; }

[Message(10286)]
public partial class CSCaveTreasureOpenPrizeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10287)]
public partial class CSCaveTreasureEnterNextRoundReq { public byte Reserve; }

[Message(10288)]
public partial class CSCaveTreasureEnterNextRoundRes { public ProtoResult Result; }

[Message(10289)]
public partial class CSCaveTreasureSelectFinalReq { public uint PoolID; }

[Message(10290)]
public partial class CSCaveTreasureSelectFinalRes { public ProtoResult Result; }

[Message(10291)]
public partial class CSCaveTreasureBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10292)]
public partial class CSCaveTreasureTaskFinishReq { public uint TaskID; }

[Message(10293)]
public partial class CSCaveTreasureTaskFinishRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10294)]
public partial class CSCaveTreasureOpenCntAwardReq { public byte IsAllAward; public uint OpenCnt; }

[Message(10295)]
public partial class CSCaveTreasureOpenCntAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
