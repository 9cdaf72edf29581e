namespace net;

public enum AwardPoolType { Treasure = 1, HighClass = 2, Base = 3 }

[Message(10417)]
public partial class CSNotifyTimeLuckActCfg
{
    public uint FreeTimeInerval; // seconds between free draws
    public uint BaseCfgCnt;
    [Count(nameof(BaseCfgCnt), 50)] public CSTimeLuckActBaseCfgEntry[] BaseCfgList;
    public uint AwardPoolCfgCnt;
    [Count(nameof(AwardPoolCfgCnt), 10)] public CSTimeLuckActAwardPoolCfgEntry[] AwardPoolCfgList;
    public uint ProgressAwardCfgCnt;
    [Count(nameof(ProgressAwardCfgCnt), 10)] public CSTimeLuckProgressCfgEntry[] ProgressAwardCfgList;
    public uint LotteryTypeCfgCnt;
    [Count(nameof(LotteryTypeCfgCnt), 2)] public CSTimeLuckLotteryTypeCfgEntry[] LotteryTypeCfgList;
}

/// <summary>A cell of the board; the first is its centre.</summary>
[Record]
public partial class CSTimeLuckActBaseCfgEntry
{
    public uint GridID;
    public uint AwardType; // `AwardPoolType`
    public uint AwardPoolID;
    [Text(256)] public string ShowRate; // displayed probability
}

[Record]
public partial class CSTimeLuckActAwardPoolCfgEntry
{
    public uint AwardPoolID;
    public uint BootyAwardCfgCnt;
    [Count(nameof(BootyAwardCfgCnt), 16)] public CSTimeLuckActBootyAwardEntry[] BootyAwardCfgList;
}

[Record]
public partial class CSTimeLuckActBootyAwardEntry { public uint BootyID; public CSBootyAwardList BootyAwardList; }

/// <summary>The award for a number of draws.</summary>
[Record]
public partial class CSTimeLuckProgressCfgEntry { public uint LotteryCnt; public CSBootyAwardList BootyAwardList; }

/// <summary>A draw button.</summary>
[Record]
public partial class CSTimeLuckLotteryTypeCfgEntry
{
    public uint LotteryCnt; // number of draws that the button makes at once
    public int MoneyType, MoneyCnt, ItemID, ItemCnt; // price: currency or items
}

[Message(10418)]
public partial class CSNotifyTimeLuckActData
{
    public byte IsTotal; // 1: the lists are the whole state, 0: only what changed
    public uint AllLotteryCnt; // draws made
    public uint CurLotteryCnt;
    public uint LuckValue; // grows with the draws; when it is full, the centre is won
    public uint BaseDataCnt;
    [Count(nameof(BaseDataCnt), 50)] public CSTimeLuckActBaseDataEntry[] BaseDataList;
    public uint ProgressAwardDataCnt;
    [Count(nameof(ProgressAwardDataCnt), 10)] public CSTimeLuckProgressEntry[] ProgressAwardDataList;
    public uint LastFreeTime; // server seconds
    public byte IsClick; // 1: the start page was confirmed
}

/// <summary>The prize chosen for a cell.</summary>
[Record]
public partial class CSTimeLuckActBaseDataEntry { public uint GridID, BootyID; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSTimeLuckProgressEntry
{
    public uint LotteryCnt;
    public uint CompleteTime; // 0: not reached
    public byte HaveReceive;
}

/// <summary>The latest winners.</summary>
[Message(10424)]
public partial class CSNotifyGlobalTimeLuckActData
{
    public uint GlobalDataCnt;
    [Count(nameof(GlobalDataCnt), 20)] public CSGlobalTimeLuckActDataEntry[] GlobalDataList;
}

[Record]
public partial class CSGlobalTimeLuckActDataEntry { [Text(64)] public string Name; public CSBootyAwardList AwardList; }

[Message(10337)]
public partial class CSTimeLuckActChooseAwardReq
{
    public uint ChooseDataCnt;
    [Count(nameof(ChooseDataCnt), 15)] public CSTimeLuckActChooseGridDataList[] ChooseDataList;
}

[Record]
public partial class CSTimeLuckActChooseGridDataList { public uint GridID, BootyID; }

[Message(10419)]
public partial class CSTimeLuckActChooseAwardRes { public ProtoResult Result; }

[Message(10420)]
public partial class CSTimeLuckActLotteryReq { public uint LotteryCnt; }

[Message(10421)]
public partial class CSTimeLuckActLotteryRes
{
    public ProtoResult Result;
    public CSTimeLuckActHitGridDataList HitGridData;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSTimeLuckActHitGridDataList
{
    public uint HitGridCnt;
    [Count(nameof(HitGridCnt), 32)] public uint[] HitGridList;
}

[Message(10422)]
public partial class CSTimeLuckActRecvAwardReq { public uint LotteryCnt; }

[Message(10423)]
public partial class CSTimeLuckActRecvAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10425)]
public partial class CSTimeLuckActClickReq { public byte Reserve; }

[Message(10426)]
public partial class CSTimeLuckActClickRes { public ProtoResult Result; }
