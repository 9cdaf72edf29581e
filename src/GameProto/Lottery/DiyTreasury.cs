namespace net;

public enum AwardPoolType { Treasure = 1, HighClass = 2, Base = 3 }

[Message(10417)]
public partial class CSNotifyTimeLuckActCfg
{
    public uint FreeTimeInerval; // seconds between free draws
    [Count<uint>("BaseCfgCnt", 50)] public List<CSTimeLuckActBaseCfgEntry> BaseCfgList;
    [Count<uint>("AwardPoolCfgCnt", 10)] public List<CSTimeLuckActAwardPoolCfgEntry> AwardPoolCfgList;
    [Count<uint>("ProgressAwardCfgCnt", 10)] public List<CSTimeLuckProgressCfgEntry> ProgressAwardCfgList;
    [Count<uint>("LotteryTypeCfgCnt", 2)] public List<CSTimeLuckLotteryTypeCfgEntry> LotteryTypeCfgList;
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
    [Count<uint>("BootyAwardCfgCnt", 16)] public List<CSTimeLuckActBootyAwardEntry> BootyAwardCfgList;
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
    [Count<uint>("BaseDataCnt", 50)] public List<CSTimeLuckActBaseDataEntry> BaseDataList;
    [Count<uint>("ProgressAwardDataCnt", 10)] public List<CSTimeLuckProgressEntry> ProgressAwardDataList;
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
    [Count<uint>("GlobalDataCnt", 20)] public List<CSGlobalTimeLuckActDataEntry> GlobalDataList;
}

[Record]
public partial class CSGlobalTimeLuckActDataEntry { [Text(64)] public string Name; public CSBootyAwardList AwardList; }

[Message(10337)]
public partial class CSTimeLuckActChooseAwardReq
{
    [Count<uint>("ChooseDataCnt", 15)] public List<CSTimeLuckActChooseGridDataList> ChooseDataList;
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
    [Count<uint>("HitGridCnt", 32)] public List<uint> HitGridList;
}

[Message(10422)]
public partial class CSTimeLuckActRecvAwardReq { public uint LotteryCnt; }

[Message(10423)]
public partial class CSTimeLuckActRecvAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10425)]
public partial class CSTimeLuckActClickReq { public byte Reserve; }

[Message(10426)]
public partial class CSTimeLuckActClickRes { public ProtoResult Result; }
