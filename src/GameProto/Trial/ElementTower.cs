namespace net;

[Message(5630)]
public partial class CSNotifyElementTowerActData
{
    public int TodayCanDrawBootyCnt, TodayBuyBootyCnt; // rewards left, and rewards bought
    [Count<int>("ElementTowerCnt", 4)] public List<CSElementTowerEntry> ElementTowerList;
    [Count<int>("ZhanLingCnt", 10)] public List<CSElementTowerZhanLingEntry> ZhanLingList;
}

[Record]
public partial class CSElementTowerEntry
{
    public uint ActOpenTime, ActEndTime; // server seconds
    public int ElementType; // `ElementTowerType`
    public uint MaxFloorID; // highest floor passed; 0: none
    public int TodayUpFloors; // floors climbed today
}

/// <summary>Progress in a ZhanLing pass.</summary>
[Record]
public partial class CSElementTowerZhanLingEntry
{
    public uint ZhanLingID;
    public uint BuyZhanlingTime; // 0: not bought
    [Count<int>("AwardCnt", 30)] public List<CSElementTowerZlAwardEntry> AwardList;
}

[Record]
public partial class CSElementTowerZlAwardEntry { public int Level; public byte IsGetFreeAward, IsGetExtraAward; }

[Message(5631)]
public partial class CSBuyElementTowerBootyCntReq { public int BuyCnt; }

[Message(5632)]
public partial class CSBuyElementTowerBootyCntRes { public ProtoResult Result; }

[Message(5633)]
public partial class CSElementTowerSaoDangReq { public uint LevelID, FloorID; }

[Message(5634)]
public partial class CSElementTowerSaoDangRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

/// <summary>The skills to take into a floor's battle.</summary>
[Message(5635)]
public partial class CSElementTowerSelectSKillReq
{
    [Count<int>("SkillCnt", 20)] public List<CSElementTowerSkillEntry> SkillList;
    public uint LevelID, FloorID;
}

[Record]
public partial class CSElementTowerSkillEntry
{
    public int SkillType; // `ElementTowerSkillType`
    public uint SkillID;
    public int SkillLevel;
}

[Message(5636)]
public partial class CSElementTowerSelectSKillRes { public ProtoResult Result; public uint LevelID, FloorID; }

/// <summary>The ZhanLing passes on offer.</summary>
[Message(5638)]
public partial class CSNotifyElementTowerBaseCfg
{
    [Count<int>("CfgCnt", 10)] public List<CSElementTowerBaseCfgEntry> CfgList;
}

[Record]
public partial class CSElementTowerBaseCfgEntry
{
    public uint ZhanLingID;
    [Text(256)] public string ZhanLingName;
    [Text(1024)] public string ZhanLingDesc;
    public int Rebate; // worth of the rewards in percent of the price
    public uint GoodID; // id of the product that is sold for money
    public int SortID; // order of the passes
}

[Message(5639)]
public partial class CSElementTowerDrawBootyReq
{
    public int ZhanLingID;
    public byte IsDrawAllBooty; // 1: claims all rewards; Level and AwardType are then 0
    public int Level;
    public int AwardType; // `ElementTowerAwardType`
}

[Message(5640)]
public partial class CSElementTowerDrawBootyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
