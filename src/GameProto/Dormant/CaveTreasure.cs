/*
 * Splits the activity into its configuration (10283) and the player's state (10284), which are
 * joined by PoolID, GiftID, TaskID and OpenCnt. The requests select a final prize, open a cell,
 * enter the next round, finish a task or claim an open-count reward, and each is answered with a
 * ProtoResult. The types hold only data, so nothing here enforces the order of these steps.
 */
namespace net;

/// <summary>Cells to open, round by round, until the final prize is found.</summary>
[Message(10283)]
public partial class CSNotifyCaveTreasureCfg
{
    public uint ItemID, ItemCnt;
    [Count<uint>("PoolCfgCnt", 32)] public List<CSCaveTreasurePoolCfgEntry> PoolCfgList;
    /// <summary>
    /// Shares its entry type with PoolCfgList, so an entry alone does not tell whether it is a
    /// final prize; the list that holds it does.
    /// </summary>
    [Count<uint>("FinalPrizeCfgCnt", 32)] public List<CSCaveTreasurePoolCfgEntry> FinalPrizeCfgList;
    [Count<uint>("GiftCfgCnt", 10)] public List<CSCaveTreasureGiftCfgEntry> GiftCfgList;
    [Count<uint>("TaskCfgCnt", 16)] public List<CSCaveTreasureTaskCfgEntry> TaskCfgList;
    [Count<uint>("OpenCntCfgCnt", 10)] public List<CSCaveTreasureOpenCntCfgEntry> OpenCntCfgList;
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
    /// <summary>
    /// MaxProgress is the goal for Progress in the task data: with 5 and 3, two steps remain.
    /// Progress is signed and MaxProgress is not, so C# widens both to long when they are compared
    /// or subtracted.
    /// </summary>
    public uint BuyCurType, BuyCurCnt, BuyLimitCnt, MaxProgress;
}

[Record]
public partial class CSCaveTreasureOpenCntCfgEntry { public uint OpenCnt; public CSBootyAwardList BootyList; }

[Message(10284)]
public partial class CSNotifyCaveTreasureData
{
    public uint Round, OpenCnt, FinalPoolID;
    public uint ItemCnt; // items held
    /// <summary>
    /// An entry maps a CellID to a PoolID and carries no awards, so the prize of a cell has to be
    /// looked up in the configuration by PoolID.
    /// </summary>
    [Count<uint>("PoolDataCnt", 32)] public List<CSCaveTreasurePoolDataEntry> PoolDataList;
    [Count<uint>("GiftDataCnt", 10)] public List<CSCaveTreasureGiftDataEntry> GiftDataList;
    [Count<uint>("TaskDataCnt", 16)] public List<CSCaveTreasureTaskDataEntry> TaskDataList;
    /// <summary>
    /// A reward has no id of its own and is known by its OpenCnt. With tiers at 5, 10 and 20, an
    /// OpenCnt of 12 and only 5 in this list, the tier at 10 is reached but not yet taken.
    /// </summary>
    [Count<uint>("OpenCntDataCnt", 10)] public List<uint> OpenCntDataList; // open counts whose rewards are taken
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
    /// <summary>
    /// Stored apart from CompleteTime, so that a task that is complete can be told from one whose
    /// reward has also been drawn.
    /// </summary>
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
